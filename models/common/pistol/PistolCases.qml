import Armourer

// Drawn at twice the scale of a rifle, they would fly off the screen: so they come to rest where they can be seen.
Cases { flyOutForce: 2.4; maxRandomForce: 0.6 }
