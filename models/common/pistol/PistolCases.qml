import Armourer

// The cases that a pistol throws out. Pistols are shown at twice the scale of rifles, so their
// cases are thrown with less force, and stay on the screen.
Cases { flyOutForce: 2.4; maxRandomForce: 0.6 }
