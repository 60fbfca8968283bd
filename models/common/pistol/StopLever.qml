import Armourer

// A slide stop that never comes off. With `drawnByCarrier: true` a finger that holds the slide back can set it by moving up.
BoltCatch { swings: [40,32]; underCarrier: 0.2 }
