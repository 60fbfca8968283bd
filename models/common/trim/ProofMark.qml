import Armourer

// An eagle with spread wings over a letter or number, as German proof houses and inspectors stamp it.
Node {
    id: mark
    required property real x     // the x coordinate of its middle
    required property real z
    required property real y     // the y coordinate of the surface; below 0: on the right side
    property real tall: 0.05
    property string under: "N"
    component Cut: Marking {
        required property var way
        material: "engraved"; thickness: 0.07 * mark.tall; y: mark.y
        line: way.map((v, i) => i % 2 ? mark.z + v * mark.tall : mark.x + v * mark.tall)
    }
    Cut { way: [-0.55,0.30, -0.45,0.48, -0.12,0.38, 0,0.50, 0.12,0.38, 0.45,0.48, 0.55,0.30] } // the upper edge of the wings, and the head
    Cut { way: [-0.50,0.27, -0.13,0.20, 0.13,0.20, 0.50,0.27] }
    Cut { way: [-0.36,0.14, -0.10,0.10, 0.10,0.10, 0.36,0.14] }
    Cut { way: [0,0.46, 0,0.00]; thickness: 0.13 * mark.tall }
    Cut { way: [-0.14,-0.04, 0,0.06, 0.14,-0.04] } // tail
    Marking { material: "engraved"; text: mark.under; x: mark.x; z: mark.z - 0.30 * mark.tall; y: mark.y; height: 0.34 * mark.tall }
}
