import QtQuick
import Armourer

// A place that something else moves, with nothing drawn there: the free end of a coil, as a rule.
Driven {
    required property vector3d at
    property vector3d goes // so far
    position: at; slidesTo: goes.length() > 0 ? at.plus(goes) : Qt.vector3d(NaN, 0, 0)
}
