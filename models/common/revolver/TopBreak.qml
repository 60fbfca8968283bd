import Armourer

// A revolver that breaks open: the barrel swings down about a hinge in front of the cylinder, which sits on an axle of
// the barrel, and the extractor throws the rounds out. The rear end of the barrel is at x 0, the cylinder's axis at z
// -0.13. The scene must have a `barrelLock`, a `hammer` and a `trigger`.
Node {
    id: top
    property Carrier on: null         // the part that carries barrel and cylinder, and that a finger on the closed barrel takes; default: the frame
    property real caliber: 0.046      // the radius of the bullet
    property real muzzle: -1.27
    property alias barrelShapes: barrel.data
    property alias cylinderShapes: cylinder.data
    property alias barrel: barrel     // so that parts fitted to it can refer to it
    property alias cylinder: cylinder
    property alias rounds: rounds
    property alias muzzleSpeed: rounds.muzzleSpeed

    SlidingPart {
        id: barrel
        fittedTo: top.on; captive: true; apart: "Open"; mass: 0.4
        fittedAt: "-0.10,0,-0.36"
        Stretch { name: "Open"; turnsTo: "0,-72,0"; letGo: Stretch.OuterEnd; time: 0.35
            staysWhen: barrel.out > 0.15 && extractor.moved < 0.01 // once that has snapped home, no spring opens it any more
            returnsWhen: barrel.out > 0.6 || !cylinder.Sliding || cylinder.out < 0.5 } // one drawn further off its axle stands in the way
        leavesWhen: false; closesWhen: !cylinder.Sliding; pushedOutWhen: barrelLock.pressed
        handsTo: top.on; handsWhen: barrel.On
        sounds: "latchHeavy"
        // Barrel and rib are one piece, down to the hinge. The front sight is pinned to the rib.
        Lathe { profile: [-0.002,top.caliber, -0.002,0.087, -0.45,0.079, -0.90,0.071, top.muzzle + 0.02,0.066, top.muzzle + 0.02,top.caliber] }
        Loft { widths: [0.140, 0.126, 0.112, 0.102, 0.095, 0.089, 0.084]; oval: [0.12]; bevel: 0.004
            top: [0.004,0.124, -0.20,0.114, -0.45,0.107, -0.90,0.099, top.muzzle + 0.025,0.090]; bottom: [0.004,0, top.muzzle + 0.025,0] }
        Lathe { profile: [top.muzzle + 0.03,top.caliber, top.muzzle + 0.03,0.062, top.muzzle + 0.008,0.062, top.muzzle,0.056, top.muzzle,top.caliber] }
        Extrusion { material: "nitrided"; width: 0.022; round: 0.04
            outline: [top.muzzle + 0.065,0.08, top.muzzle + 0.075,0.140, top.muzzle + 0.100,0.168, top.muzzle + 0.135,0.176, top.muzzle + 0.175,0.166,
                top.muzzle + 0.270,0.105, top.muzzle + 0.280,0.08] }
        Loft { // the lug, which widens smoothly from the barrel down to the hinge
            widths: [0.148, 0.146, 0.145, 0.144, 0.144, 0.144]; oval: [0.6]; widest: 1; round: 0.3; bevel: 0.004
            top: [-0.002,0.005, -0.002,-0.050, -0.002,-0.110, -0.002,-0.190, -0.002,-0.260, -0.002,-0.325, -0.030,-0.335, -0.060,-0.402]
            bottom: [-0.500,0.005, -0.430,-0.060, -0.360,-0.092, -0.300,-0.140, -0.262,-0.205, -0.232,-0.275, -0.195,-0.350, -0.125,-0.402]
        }
        // The strap over the cylinder continues the rib, and carries the rear sight.
        Extrusion { width: 0.060; bevel: 0.014; round: 0.01; outline: [top.muzzle + 0.03,0.07, top.muzzle + 0.03,0.106, -0.10,0.120, 0.02,0.126, 0.02,0.07] }
        Loft { widths: [0.137, 0.14, 0.14, 0.14, 0.135]; oval: [0.2]; widest: 0.3; round: 0.3
            top: [-0.03,0.120, 0.02,0.1245, 0.15,0.132, barrelLock.at + 0.02,0.140]; bottom: [-0.03,0.064, 0.0,0.068, barrelLock.at + 0.02,0.070] }
        Extrusion { width: 0.10; round: 0.006
            outline: [barrelLock.at - 0.07,0.10, barrelLock.at - 0.06,0.155, barrelLock.at - 0.022,0.165, barrelLock.at - 0.022,0.10] }
        Extrusion { material: "engraved"; width: 0.026; bevel: 0.001
            outline: [barrelLock.at - 0.036,0.140, barrelLock.at - 0.036,0.1620, barrelLock.at - 0.0212,0.1655, barrelLock.at - 0.0212,0.140] }
        Lathe { material: "steel"; axis: -0.13; bevel: 0.003; profile: [0.345,0, 0.345,0.026, -0.01,0.028, -0.01,0] } // the cylinder's axle
        // the extractor: the opening barrel pushes it out. Near the end it slips off and snaps home. When the barrel is nearly closed, it is engaged again
        DrivenRod {
            id: extractor; by: barrel.out; led: [0.13,0, 0.88,1, 0.93,1]; ledBack: [0.13,0]; returnsIn: 0.03; soundBack: "rodHome"; at: "0.37,0,-0.13"
            slidesBy: "0.26,0,0"
            profile: [0.05,0, 0.05,0.014, 0.36,0.014, 0.36,0]
            Node { id: star; position: "0.370,0,-0.13" }
            Node { id: rodCollar; position: "0.055,0,-0.13" }
        }
        // around the extractor's rod, inside the axle
        Spring { axis: -0.13; from: 0.055; to: 0.345; radius: 0.019; wire: 0.003; turns: 9; pressedBy: rodCollar }
    }
    Cylinder {
        id: cylinder
        fittedTo: barrel; chambers: rounds; grip: 0.195; mass: 0.25
        seatRadius: 0.22
        fittedAt: "0,0,-0.13"; Stretch { to: "0.34,0,-0.13" } // as far as its axle reaches
        pushedHomeWhen: barrel.held && barrel.out < 0.8 && cylinder.out < 0.5 // the breech pushes the cylinder home when the barrel closes
        lockedWhen: barrel.On && (trigger.held || hammer.held)
        handsTo: top.on; handsWhen: barrel.On && cylinder.On
        DrivenRod { // the extractor's head, which is wider than the axle's hole
            follows: star; followsWhen: cylinder.On; at: "0.37,0,-0.13"; slidesBy: "0.26,0,0"
            flutes: 6; depth: 0.03; bevel: 0.002; profile: [0.352,0, 0.352,0.10, 0.3685,0.10, 0.3685,0.05, 0.374,0.05, 0.374,0]
        }
        soundOut: "soundOut2"; soundIn: "soundIn1"; soundFallDown: "fallSteelHeavy"
        Chambers {
            id: rounds
            position: "0.370,0,-0.13"
            count: 6; radius: 0.13; travel: 0.25; startsLoaded: [1]
            passWhen: barrel.out > 0.3 || cylinder.Off; star: star; inLineWhen: barrel.On && cylinder.On
            breechOpen: barrel.out; sparesAt: "1.95,-0.05,-0.2"; sparesStep: "0,0,-0.15"; seatRadius: 0.2
            bore: Component { Node { Lathe { // its end lies just below the base of a round
                material: "engraved"; bevel: 0
                profile: [-0.3712,0, -0.3712,top.caliber, -0.0115,top.caliber + 0.006, -0.0115,0]
            } } }
        }
    }
}
