import QtQuick
import Armourer

// A place that something else moves, with nothing drawn there: the free end of a coil, as a rule.
Driven {
    required property vector3d at
    required property vector3d goes // so far
    position: at; slidesTo: at.plus(goes)
}
