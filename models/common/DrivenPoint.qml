import QtQuick
import Armourer

// A point that another part moves, with nothing drawn there. Usually the free end of a coil spring.
Driven {
    required property vector3d at
    property vector3d goes // by how much it slides; zero if it turns
    position: at; slidesTo: goes.length() > 0 ? at.plus(goes) : Qt.vector3d(NaN, 0, 0)
}
