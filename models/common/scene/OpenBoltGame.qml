import Armourer

// A weapon that fires from an open bolt. It can't begin with a round in its chamber.
MagazineGame { startsLoaded: false }
