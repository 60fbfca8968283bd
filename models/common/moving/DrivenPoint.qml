import Armourer

// A point that another part moves, with nothing to see there. Usually the free end of a coil spring.
Driven {
    required property vector3d at
    position: at
}
