import QtQuick
import Armourer

// 280 mm from muzzle (x -1.29) to butt; 1 unit is 118 mm, so that what breaks open is as in the Webley Mk IV. The bore
// lies at z 0. The whole upper half slides on the grip frame. It lies on its right side.
ModelScene {
    reach: 2.8

    RootDetail {
        id: frame
        position: "-0.05,0.08,0.35"
        fromAngle: "0,0,0"; toAngle: "0,0,180"
        // the long rail on which the upper half runs, the lock between its walls, the grip
        Extrusion { width: 0.115; bevel: 0.015; round: 0.03; outline: [-0.34,-0.485, -0.34,-0.425, 0.46,-0.425, 0.46,-0.52, 0.05,-0.515, -0.25,-0.505] }
        Extrusion { width: 0.07; bevel: 0.012; round: 0.03; outline: [0.44,-0.43, 0.50,-0.30, 0.66,-0.20, 0.77,-0.21, 0.83,-0.27, 0.82,-0.36, 0.78,-0.50, 0.60,-0.54, 0.44,-0.52] }
        Strip { width: 0.085; thickness: 0.026; round: 0.14; path: [0.08,-0.505, 0.11,-0.70, 0.30,-0.79, 0.50,-0.74, 0.575,-0.53] } // trigger guard
        Extrusion {
            width: 0.09; bevel: 0.02; round: 0.04
            outline: [0.54,-0.46, 0.72,-0.25, 0.82,-0.26, 0.855,-0.36, 0.89,-0.50, 0.96,-0.68, 1.06,-0.87, 1.16,-1.03, 1.18,-1.10, 0.86,-1.17, 0.80,-1.04, 0.70,-0.86, 0.62,-0.70, 0.575,-0.56]
        }
        Lathe { axis: -1.14; profile: [0.99,0, 0.99,0.028, 1.05,0.028, 1.05,0] } // lanyard ring
        Strip { width: 0.018; thickness: 0.018; round: 0.07; path: [1.02,-1.16, 0.95,-1.21, 0.96,-1.32, 1.09,-1.32, 1.10,-1.21, 1.02,-1.16] }
        Pin { x: 0.33; z: -0.475; bevel: 0.003; profile: [-0.062,0, -0.062,0.020, 0.062,0.020, 0.062,0] }
        PinHole { id: frontHole; position: "0.50,0.10,-0.47"; ready: plateL.On && plateR.On }
        PinHole { id: rearHole; position: "0.76,0.10,-0.29"; ready: plateL.On && plateR.On }
        Driven { // the mainspring
            by: hammer.pushed
            position: "0.92,0,-1.0"; fromAngle: "0,10,0"; toAngle: "0,15,0"
            Strip { material: "spring"; width: 0.05; thickness: 0.016; round: 0.12; path: [0.95,-1.01, 0.90,-0.92, 0.80,-0.66, 0.71,-0.43, 0.665,-0.40] }
        }
        Driven { // the recoil spring's lever: its top pushes the upper half forward
            id: slideLever
            by: slide.back
            position: "0.715,0,-0.79"; fromAngle: "0,10,0"; toAngle: "0,24,0"
            Extrusion { material: "steel"; width: 0.022; bevel: 0.003; round: 0.01; outline: [0.70,-0.81, 0.595,-0.47, 0.62,-0.46, 0.735,-0.79] }
        }
        Driven { // the sear, and the disconnector that parts it from the trigger
            id: sear
            by: trigger.pulled
            position: "0.50,0,-0.46"; fromAngle: "0,10,0"; toAngle: "0,0,0"
            Extrusion { material: "steel"; width: 0.035; bevel: 0.003; outline: [0.42,-0.485, 0.42,-0.455, 0.55,-0.43, 0.585,-0.45, 0.55,-0.475] }
        }
        WebleyfosberyStud { // in the rail, below the cylinder
            id: stud
            slide: slide
            layer: 0
            Pin { material: "steel"; x: 0.05; z: -0.41; bevel: 0.002; profile: [-0.012,0, -0.012,0.020, 0.012,0.020, 0.012,0] }
        }
    }

    // --- side plates and grips ---

    component SidePlate: SlidingPart {
        id: plate
        property real side: 1
        mass: 0.05; seat: 0.25; soundOut: "coverOff"; soundIn: "coverOn"; soundFallDown: "fallSteelLight"
        home: Qt.vector3d(0.62, 0.08 * side, -0.38)
        Stretch { name: "Lifting"; to: Qt.vector3d(0.62, 0.32 * side, -0.38); byItself: true; time: 0.25 }
        leavesWhen: screw1.Off && screw2.Off && !slide.thrownBack; fitsWhen: slide.In || slide.Off
        Extrusion {
            width: 0.030; middle: 0.064 * plate.side; bevel: 0.010; round: 0.04
            outline: [0.43,-0.525, 0.43,-0.415, 0.50,-0.405, 0.58,-0.30, 0.66,-0.235, 0.77,-0.23, 0.835,-0.28, 0.83,-0.36, 0.76,-0.47, 0.62,-0.545]
        }
    }
    SidePlate { id: plateL; position: "1.9,-0.08,-0.35" }
    SidePlate { id: plateR; side: -1; position: "1.9,-0.08,-1.0"; angles: "180,0,0"; toAngle: "0,0,0" }
    component PlateScrew: PushPin {
        holes: [frontHole, rearHole]; angles: "90,0,0"; toAngle: "90,0,0"; mass: 0.01; seat: 0.09
        soundOut: "screwOut"; soundIn: "screwIn"; soundFallDown: "fallSteelLight"
    }
    PlateScrew {
        id: screw1; hole: frontHole; position: "-0.25,0,1.1"
        home: "0.50,0.10,-0.47"; Stretch { name: "Unscrewing"; to: "0.50,0.30,-0.47"; turnsTo: "0,720,0"; byItself: true; time: 0.4 }
        TouchBox { position: "0.50,0,-0.47"; size: "0.09,0.24,0.09" }
        ScrewHead { x: 0.50; z: -0.47; wall: 0.078; r: 0.026; shank: 0.14 }
    }
    PlateScrew {
        id: screw2; hole: rearHole; position: "0.05,0,1.1"
        home: "0.76,0.10,-0.29"; Stretch { name: "Unscrewing"; to: "0.76,0.30,-0.29"; turnsTo: "0,720,0"; byItself: true; time: 0.4 }
        TouchBox { position: "0.76,0,-0.29"; size: "0.09,0.24,0.09" }
        ScrewHead { x: 0.76; z: -0.29; wall: 0.078; r: 0.026; shank: 0.14 }
    }
    component Panel: GripPanel {
        id: panel
        home: Qt.vector3d(0.87, 0.07 * side, -0.70)
        TouchBox { position: panel.side > 0 ? "0.755,0,-0.93" : "1.085,0,-0.93"; size: "0.07,0.28,0.09" } // an edge of it can be reached from the other side
        Loft {
            material: "wood"; checkered: true; position: Qt.vector3d(0, 0.07 * panel.side, 0)
            widths: [0.05, 0.11, 0.13, 0.14, 0.14, 0.12]; oval: [0.6, 0.8, 0.9, 0.9, 0.9, 0.8]; round: 0.4
            top: [0.815,-0.40, 0.865,-0.50, 0.935,-0.68, 1.04,-0.87, 1.145,-1.05]; bottom: [0.64,-0.555, 0.64,-0.69, 0.72,-0.86, 0.80,-1.01, 0.875,-1.14]
        }
    }
    SlidingPart {
        id: gripScrew
        position: "-0.55,0,1.1"; angles: "90,0,0"; toAngle: "90,0,0"; mass: 0.01; seat: 0.2
        home: "0.85,0.14,-0.76"
        Stretch { name: "Unscrewing"; to: "0.85,0.34,-0.76"; turnsTo: "0,1080,0"; byItself: true; time: 0.5 }
        fitsWhen: leftGrip.On && rightGrip.On
        soundOut: "screwOut"; soundIn: "screwIn"; soundFallDown: "fallSteelLight"
        TouchBox { position: "0.85,0,-0.76"; size: "0.12,0.33,0.12" }
        ScrewHead { x: 0.85; z: -0.76; wall: 0.135; shank: 0.20 }
    }
    Panel { id: leftGrip; position: "-2.0,0,0.85" }
    Panel { id: rightGrip; side: -1; position: "-1.35,0,0.85"; angles: "180,0,0"; toAngle: "0,0,0" }

    // --- the upper half ---

    Toggle { // up, it holds the upper half
        id: safety
        position: "0.62,0.09,-0.34"; soundToggle: "latchLight"
        locked: plateL.Off || slide.thrownBack
        Notch { name: "Fire"; at: 90 }
        Notch { name: "Safe"; at: 118; when: slide.Closed && plateL.On }
        Extrusion { width: 0.022; middle: 0.094; bevel: 0.006; round: 0.014; outline: [0.595,-0.36, 0.595,-0.32, 0.64,-0.32, 0.74,-0.345, 0.755,-0.375, 0.73,-0.385, 0.64,-0.365] }
        Pin { x: 0.62; z: -0.34; bevel: 0.004; profile: [0.07,0, 0.07,0.026, 0.11,0.026, 0.11,0] }
    }
    Carrier {
        id: slide
        position: "-1.15,0.05,-0.25"; mass: 0.7; rate: 300
        stroke: Segment { from: "0,0,-0.40"; to: "0.24,0,-0.40" }
        leaves: Segment { from: "0,0,-0.40"; to: "-0.75,0,-0.40" }
        open: plateL.Off && plateR.Off; fits: plateL.Off && plateR.Off
        sprung: plateL.On || plateR.On
        locked: slide.thrownBack || trigger.held
        RearStop { at: 0; when: safety.Safe || (plateL.Off && plateR.Off) } // without them its lever does not give way
        soundBack: "slideLightBack"; soundFront: "slideLightFront"; soundFallDown: "fallSteelHeavy"
        Loft { widths: [0.10, 0.13, 0.14]; oval: [0.45]; widest: 0.7; top: [-0.15,-0.335, 0.10,-0.335, 0.50,-0.335]; bottom: [-0.15,-0.420, 0.10,-0.422, 0.50,-0.422] }
        Lathe { position: "-0.10,0,-0.36"; angles: "0,0,90"; profile: [0.075,0, 0.075,0.045, -0.075,0.045, -0.075,0] } // the hinge's knuckle
        Extrusion { width: 0.145; bevel: 0.028; round: 0.03; outline: [0.385,0.060, 0.47,0.060, 0.495,0.02, 0.51,-0.10, 0.56,-0.24, 0.54,-0.33, 0.50,-0.415, 0.385,-0.42] } // the breech
        Detail { // the shield: by itself, so that the slide lies flat
            layer: 0; position: "0.42,0,-0.13"
            Lathe { axis: -0.13; bevel: 0.010; profile: [0.388,0, 0.388,0.175, 0.42,0.178, 0.45,0.155, 0.475,0.10, 0.48,0] }
        }
        Lathe { material: "steel"; bevel: 0.002; profile: [0.52,0, 0.52,0.014, 0.40,0.012, 0.385,0.006, 0.385,0] } // the firing pin
        Marking { text: "WEBLEY-FOSBERY"; x: 0.18; z: -0.378; y: 0.0685; height: 0.024; material: "engraved" }

        Lever { // a stirrup over the breech holds the strap; its thumb piece is on the left
            id: barrelLock
            position: "0.455,0,-0.06"; fromAngle: "0,0,0"; toAngle: "0,32,0"
            locked: trigger.held || hammer.held || slide.thrownBack || slide.Off
            soundDrawn: "latchLight"
            Extrusion { width: 0.03; middle: 0.088; bevel: 0.010; round: 0.03; outline: [0.43,-0.085, 0.425,-0.02, 0.45,0.06, 0.46,0.125, 0.485,0.125, 0.49,0.05, 0.485,-0.02, 0.53,-0.075, 0.57,-0.095, 0.585,-0.135, 0.55,-0.145, 0.47,-0.10] }
            Extrusion { width: 0.028; middle: -0.088; bevel: 0.010; round: 0.03; outline: [0.43,-0.085, 0.425,-0.02, 0.45,0.06, 0.46,0.125, 0.485,0.125, 0.49,0.05, 0.485,-0.04, 0.475,-0.085] }
            Extrusion { width: 0.19; bevel: 0.010; round: 0.01; outline: [0.455,0.118, 0.455,0.150, 0.49,0.150, 0.49,0.118] }
            TouchBox { position: "0.54,0,-0.115"; size: "0.12,0.30,0.10" }
        }
    }
    TopBreak {
        id: top
        on: slide; recoils: slide
        bullet: bullet; muzzleSpeed: 180; caliber: 0.049
        opens: barrelLock.drawn > 0.9
        barrelLeaves: !slide.thrownBack // closed, it only draws the upper half
        closes: !cylinder.Sliding
        hand: stud.turned
        turns: false
        cylinderLocked: (cylinder.Fitted && !cylinder.held && barrel.Open) || slide.thrownBack
        leavesWhen: barrel.Open && barrel.out > 0.8; fitsWhen: barrel.Open && barrel.out > 0.8
        onCylinder: [
            Lathe { axis: -0.13; bevel: 0.006; profile: [0.004,0.030, 0.004,0.186, 0.014,0.195, 0.345,0.195, 0.354,0.188, 0.354,0.030] },
            Groove {}, Groove { angles: "60,0,0" }, Groove { angles: "120,0,0" }, Groove { angles: "180,0,0" }, Groove { angles: "240,0,0" }, Groove { angles: "300,0,0" }
        ]
        onBarrel: [
            Lathe { profile: [-0.004,0.050, -0.004,0.078, -0.14,0.088, -0.24,0.080, -1.27,0.066, -1.29,0.060, -1.29,0.050] },
            Extrusion { width: 0.075; bevel: 0.012; round: 0.02; outline: [-0.20,0.03, -0.20,0.112, -1.22,0.090, -1.27,0.072, -1.27,0.03] }, // its flat rib
            Extrusion { width: 0.025; bevel: 0.006; round: 0.05; outline: [-1.23,0.08, -1.20,0.155, -1.15,0.170, -1.08,0.150, -1.00,0.09] }, // front sight
            Loft { widths: [0.12, 0.13, 0.13]; oval: [0.5]; widest: 0.2; top: [-0.22,0.112, 0.10,0.118, 0.475,0.128]; bottom: [-0.22,0.040, 0.10,0.075, 0.475,0.080] }, // the strap that the latch holds
            Extrusion { width: 0.10; bevel: 0.01; round: 0.02; outline: [0.39,0.10, 0.40,0.155, 0.45,0.165, 0.45,0.10] }, // rear sight
            Extrusion { material: "engraved"; width: 0.026; bevel: 0.001; outline: [0.39,0.140, 0.39,0.1665, 0.453,0.1665, 0.453,0.140] },
            Extrusion { width: 0.13; bevel: 0.035; round: 0.04; outline: [-0.012,0.02, -0.20,0.02, -0.25,-0.06, -0.22,-0.24, -0.165,-0.39, -0.06,-0.40, -0.035,-0.33, -0.012,-0.32] }, // down to the hinge
            Release { // the catch that keeps the cylinder on its axle
                id: cylinderLock
                frees: top.cylinder
                locked: !cylinder.Fitted || barrel.Fitted || barrel.out < 0.8
                position: "-0.06,0.075,-0.20"; fromAngle: "0,90,0"; toAngle: "0,112,0"
                soundPressed: "latchLight"
                Extrusion { width: 0.022; middle: 0.078; bevel: 0.006; round: 0.016; outline: [-0.08,-0.225, -0.075,-0.18, -0.03,-0.175, -0.02,-0.20, -0.05,-0.225, -0.07,-0.31, -0.105,-0.315, -0.10,-0.26] }
                TouchBox { position: "-0.07,0,-0.24"; size: "0.12,0.24,0.17" }
            },
            Marking { text: ".455 CORDITE"; x: -0.65; z: 0.045; y: 0.0385; height: 0.024; material: "engraved" }
        ]
    }
    component Groove: Node { // one to turn it as it recoils, one as it returns
        position: "0,0,-0.13"
        Extrusion { material: "engraved"; width: 0.006; middle: 0.1945; bevel: 0.001; outline: [0.06,-0.055, 0.095,-0.055, 0.315,0.055, 0.28,0.055] }
        Node {
            angles: "30,0,0"
            Extrusion { material: "engraved"; width: 0.006; middle: 0.1945; bevel: 0.001; outline: [0.28,-0.055, 0.315,-0.055, 0.095,0.055, 0.06,0.055] }
        }
    }

    // --- lockwork ---

    Trigger {
        id: trigger
        position: "0.33,0,-0.475"; fromAngle: "0,100,0"; toAngle: "0,78,0"
        blocked: safety.Safe || hammer.HalfCocked; blockedAngle: "0,96,0"
        disconnected: !slide.Closed
        locked: cylinder.held || barrel.held || slide.held
        Extrusion { width: 0.055; bevel: 0.016; round: 0.02; outline: [0.30,-0.45, 0.365,-0.44, 0.395,-0.51, 0.355,-0.60, 0.365,-0.69, 0.34,-0.71, 0.31,-0.63, 0.30,-0.53] }
    }
    Hammer { // drawn by a thumb for the first shot, then by each recoil
        id: hammer
        position: "0.64,0,-0.34"; fromAngle: "0,20,0"; toAngle: "0,72,0"
        carrier: slide; fires: top.rounds; cam: [0,20, 1,70]; meets: slide.In
        locked: slide.thrownBack || slide.held || barrel.held || barrelLock.held || slide.Off
        Sear { state: Hammer.HalfCocked; at: 30; when: !trigger.pulls; sound: "latchLight" }
        Sear { state: Hammer.Cocked; at: 62; when: !trigger.pulls }
        Extrusion { width: 0.06; bevel: 0.012; round: 0.02
            outline: [0.585,-0.39, 0.69,-0.37, 0.70,-0.26, 0.64,-0.10, 0.625,0.01, 0.655,0.08, 0.715,0.105, 0.78,0.085, 0.795,0.105, 0.735,0.15, 0.65,0.15, 0.585,0.11, 0.555,0.03, 0.56,-0.09, 0.585,-0.22] }
        Extrusion { width: 0.07; bevel: 0.003; outline: [0.685,0.140, 0.69,0.158, 0.70,0.157, 0.70,0.140]; count: 4; step: "0.016,0,-0.007" }
        Lathe { material: "steel"; position: "0.56,0,0"; bevel: 0.002; profile: [0,0.018, -0.05,0.012, -0.055,0] }
    }

    FlameEmmiter { id: flame; soundDefault: "shotRevolver"; psDefault: Particles { size: 0.9 } }
    BulletFired {
        id: bullet
        barrel: Segment { from: "-0.05,0,0"; to: "-1.29,0,0" }
        flame: flame
        Lathe { material: "copper"; profile: [0.05,0.049, -0.04,0.049, -0.08,0.028, -0.09,0] }
    }

    GameController {
        round: Component { Cartridge { unit: 118; caseLength: 19.6; length: 31.2; head: 12.2; neck: 12.1; caliber: 11.5; rimmed: true } }
        TakeApart {
            Step { name: "cylinder off"; brings: rounds.Empty && cylinder.Off; handles: [barrelLock, barrel, cylinderLock, cylinder] }
            Step { name: "grips off"; brings: gripScrew.Off && leftGrip.Off && rightGrip.Off }
            Step { name: "slide off"; brings: screw1.Off && screw2.Off && plateL.Off && plateR.Off && slide.Off }
        }
        PutTogether {
            Step { name: "slide on"; brings: slide.In && plateL.On && plateR.On && screw1.On && screw2.On }
            Step { name: "grips on"; brings: leftGrip.On && rightGrip.On && gripScrew.On }
            Step { name: "cylinder on"; brings: cylinder.On && barrel.Fitted }
        }
        SeeThrough { level: 1; glass: [frame, leftGrip, rightGrip, plateL, plateR, barrel] }
        SeeThrough { level: 2; glass: [frame, leftGrip, rightGrip, plateL, plateR, barrel]; edges: [slide, safety, cylinder, trigger] }
    }
}
