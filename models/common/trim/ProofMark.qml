import Armourer

// An eagle with spread wings over a letter or number, as German proof houses and inspectors stamp it.
Marking {
    id: mark
    required property vector3d at // its middle, on the metal's surface
    property real tall: 0.05
    property string under: "N"
    function stroke(way) { return way.map((v, i) => i % 2 ? at.z + v * tall : at.x + v * tall) }
    component Cut: Marking { material: "engraved"; thickness: 0.07 * mark.tall; y: mark.at.y }
    y: at.y; material: "engraved"; thickness: 0.07 * tall
    line: stroke([-0.55,0.30, -0.45,0.48, -0.12,0.38, 0,0.50, 0.12,0.38, 0.45,0.48, 0.55,0.30]) // the upper edge of the wings, and the head
    Cut { line: mark.stroke([-0.50,0.27, -0.13,0.20, 0.13,0.20, 0.50,0.27]) }
    Cut { line: mark.stroke([-0.36,0.14, -0.10,0.10, 0.10,0.10, 0.36,0.14]) }
    Cut { line: mark.stroke([0,0.46, 0,0.00]); thickness: 0.13 * mark.tall }
    Cut { line: mark.stroke([-0.14,-0.04, 0,0.06, 0.14,-0.04]) } // tail
    Cut { text: mark.under; x: mark.at.x; z: mark.at.z - 0.30 * mark.tall; height: 0.34 * mark.tall }
}
