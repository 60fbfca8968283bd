import Armourer

// What fires from an open bolt cannot lie there with a round in its chamber.
MagazineGun { waitsLoaded: false }
