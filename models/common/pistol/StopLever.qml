import QtQuick
import Armourer

// A slide stop that never comes off. Whoever holds the slide back moves the finger up to set it.
BoltCatch { swings: [40,32]; underCarrier: 0.2 }
