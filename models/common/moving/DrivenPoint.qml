import Armourer

// A point that moves as its `by` or `follows` says, with nothing to see there. Usually the free end of a coil spring.
Driven {
    required property vector3d at
    position: at
}
