import QtQuick
import Armourer

// 675 mm from the muzzle (x -1.015) to the butt plate. The VSS cut short: a stock that folds to the left, a grip that folds
// back under the handguard, and only whoever fires may fit the silencer.
Vss {
    rate: 900; capacity: 30
    muzzle: -0.95; silencedMuzzle: -2.34

    fixed: [
        Marking { text: "СР-3М   Н 0316"; x: 0.12; y: 0.0965; z: -0.04 },
        KalashnikovGrip { x: -0.03; z: 0.04 },
        Block { width: 0.13; bevel: 0.006; corners: [0.98,-0.09, 1.05,0.06] },
        Block { width: 0.05; middle: 0.09; bevel: 0.006; round: 0.012; corners: [0.99,0.02, 1.11,0.045]; count: 2; step: "0,0,-0.13" }, // the stock's hinge
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.62,0.05, -0.62,0.040, -0.90,0.040, -0.90,0.056, -1.005,0.056, -1.015,0.050, -1.015,0.030, -0.95,0.030, -0.95,0.0235] }
            Pin { material: "engraved"; x: -0.972; z: 0.02; radius: 0.012; length: 0.113; bothSides: true } // flash hider
            Extrusion { width: 0.09; bevel: 0.01; round: 0.015; outline: [-0.56,-0.02, -0.56,0.19, -0.66,0.19, -0.68,0.17, -0.68,-0.02] } // gas block
            // front sight, on a casting that closes the handguard in front
            Extrusion { material: "nitrided"; width: 0.122; bevel: 0.016; round: 0.015; outline: [-0.925,-0.035, -0.925,0.09, -0.895,0.180, -0.785,0.180, -0.779,0.09, -0.779,-0.035] }
            EaredSight { x: -0.840; low: 0.165; foot: 0.185; top: 0.255; wide: 0.04 }
        },
        // rear sight, on a bridge over the breech
        Extrusion { width: 0.13; bevel: 0.008; round: 0.012; outline: [-0.255,0.08, -0.268,0.210, -0.262,0.228, -0.205,0.228, -0.203,0.08] },
        Extrusion { width: 0.014; middle: 0.05; bothSides: true; bevel: 0.004; round: 0.010; outline: [-0.300,0.205, -0.292,0.228, -0.268,0.262, -0.252,0.270, -0.222,0.270, -0.207,0.262, -0.196,0.228, -0.196,0.205] }, // between its ears
        Pin { material: "steel"; x: -0.240; z: 0.242; bevel: 0.003; radius: 0.010; length: 0.12 },
        Block { width: 0.07; bevel: 0.003; round: 0.004; corners: [-0.249,0.22, -0.231,0.284] }, // a leaf is flipped up
        HeldButton { x: 0.90; z: 0.055; radius: 0.016; from: 0.06; to: 0.099; by: stock.held || stock.Folded }, // keeps the stock unfolded
        DrivenPlate { // and folded: it gives way to the butt plate's edge, and snaps behind that
            by: stock.folded; led: [0.9,0, 0.98,1, 1,0]; at: "-0.215,0.085,-0.03"; fromAngle: "0,0,10"; toAngle: "0,0,40"
            material: ""; width: 0.04; middle: 0.105; bevel: 0.005; corners: [-0.235,-0.05, -0.215,-0.01]
        },
        DetailPlate { id: guardCatch; at: "-0.28,0,-0.1"; goes: "0.03,0,0"; width: 0.04; corners: [-0.30,-0.115, -0.24,-0.09] }
    ]

    SlidingPart {
        id: handguard; material: "polymer"
        position: "2.85,-0.06,1.3"; mass: 0.15
        home: "-0.50,0,0.03"
        Stretch { name: "Forward"; to: "-0.55,0,0.03"; letGo: Stretch.Home; time: 0.1 }
        Stretch { to: "-0.55,0,-0.55"; letGo: Stretch.Stays } // open above, it comes off downward past the front sight
        latches: [guardCatch]
        givesWay: 0.6; sounds: "metal"
        Loft { oval: [0.35]; widest: 0.7; widths: [0.176, 0.190, 0.186]; bevel: 0.016; round: 0.03; top: [-0.252,0.088, -0.765,0.088]; bottom: [-0.252,-0.096, -0.40,-0.101, -0.765,-0.096] } // the fore-end,
        Block { material: "engraved"; width: 0.146; bevel: 0; corners: [-0.755,0.080, -0.275,0.106] }                                          // a seam,
        Loft { oval: [0.45]; widest: 0; widths: [0.174, 0.174, 0.164]; bevel: 0.008; round: 0.02; top: [-0.269,0.207, -0.56,0.203, -0.70,0.196, -0.765,0.176]; bottom: [-0.269,0.094, -0.765,0.094] } // and what covers the gas tube
        Pressed { y: 0.092; bothSides: true; line: [-0.715,-0.060, -0.310,-0.060]; width: 0.021; out: -0.009; soft: 0.007; count: 4; step: "0,0,0.036" } // grooves for the hand
        Pressed { y: 0.085; bothSides: true; round: 0.03; outline: [-0.300,0.118, -0.300,0.165, -0.690,0.160, -0.720,0.118]; out: -0.005; soft: 0.008 } // a shallow field above them
        Block { width: 0.12; bevel: 0.010; round: 0.015; corners: [-0.76,-0.145, -0.60,-0.085] } // the grip's hinge
        DrivenPlate { // its latch also keeps the handguard where it is
            id: gripLatch; by: grip.held || handguard.Forward; at: "-0.6,0,-0.1"; goes: "0,0,0.015"
            material: ""; width: 0.04; outline: [-0.615,-0.125, -0.615,-0.09, -0.555,-0.09, -0.555,-0.115]
        }
        Block { visible: false; width: 0.19; corners: [-0.765,-0.56, -0.252,0.207] } // what lies on the table
        FoldingPart {
            id: grip; material: "polymer"
            onlyForFiring: true
            startsOpen: true; openApart: true
            position: "-0.68,0,-0.125"; swings: [276,360]; sounds: "latchHeavy"
            Loft { oval: [0.8]; widths: [0.11, 0.145, 0.14]; round: 0.05; top: [-0.61,-0.125, -0.585,-0.32, -0.595,-0.56]; bottom: [-0.745,-0.125, -0.760,-0.32, -0.755,-0.56] }
            Loft { oval: [0.8]; widths: [0.153]; bevel: 0.006; top: [-0.583,-0.30, -0.584,-0.33]; bottom: [-0.764,-0.30, -0.764,-0.33]; count: 5; step: "0,0,-0.046" } // ribs for the fingers
        }
    }

    LeftFoldingStock {
        id: stock
        blocked: !receiver.flipped || !optics.Off
        position: "1.05,0.09,0"
        Block { width: 0.045; middle: 0.09; bevel: 0.006; round: 0.012; corners: [1.03,-0.08, 1.15,0.015] }
        Block { width: 0.12; bevel: 0.012; round: 0.01; corners: [1.055,-0.085, 1.15,0.04] }
        Extrusion { width: 0.05; bevel: 0.02; outline: [1.13,0.032, 2.32,0.022, 2.32,-0.022, 1.13,-0.012] } // tubes
        Extrusion { width: 0.05; bevel: 0.02; round: 0.10; outline: [1.13,-0.043, 1.425,-0.064, 2.328,-0.420, 2.312,-0.460, 1.415,-0.106, 1.13,-0.087] }
        Extrusion { width: 0.11; bevel: 0.01; round: 0.025; outline: [2.295,0.045, 2.330,0.045, 2.345,-0.10, 2.345,-0.30, 2.365,-0.475, 2.325,-0.485, 2.300,-0.30, 2.300,-0.10] }
    }

    Silencer {
        id: silencer
        from: -0.928; to: -2.34; axis: 0.02; radius: 0.10
        locked: silencer.Sliding && carrier.thrownBack
        position: "1.9,-0.03,-1.0"; mounted: true
        Stretch { to: "-1.75,0,0.02"; letGo: Stretch.Stays }
        blownOffWhen: silencer.Sliding // half off, a shot blows it away
    }

    SideScope { id: optics; mounted: true; height: 0.395; fitsWhen: stock.Open; position: "-2.2,-0.084,1.2" }

    MagazineGun {
        knownEquipped: true
        TakeApart {
            Step { name: "magazine out"; brings: magazine.Off }
            Step { name: "chamber checked"; now: feed.Empty && carrier.Closed && hammer.Fallen; still: bullet.Unfired; handles: [safety, carrier, trigger] }
            Step { name: "cover off"; brings: cover.Off }
            Step { name: "return spring out"; brings: spring.Off }
            Step { name: "firing spring out"; brings: fireSpring.Off; through: walls }
            Step { name: "hammer out"; brings: striker.Off; through: walls }
            Step { name: "carrier out"; brings: carrier.Off }
            Step { name: "bolt out"; brings: bolt.Off }
            Step { name: "handguard off"; brings: handguard.Off }
            Step { name: "gas tube out"; brings: gasTube.Off }
        }
        PutTogether {
            Step { name: "gas tube in"; brings: gasTube.On }
            Step { name: "handguard on"; brings: handguard.On }
            Step { name: "bolt in"; brings: bolt.On }
            Step { name: "carrier in"; brings: carrier.In }
            Step { name: "hammer in"; brings: striker.On; through: walls }
            Step { name: "firing spring in"; brings: fireSpring.On; through: walls }
            Step { name: "return spring in"; brings: spring.On }
            Step { name: "cover on"; brings: cover.On }
            Step { name: "magazine in"; brings: magazine.On }
        }
        SeeThrough { when: cover.Off && spring.Off && !(fireSpring.Off && striker.Off); glass: walls } // in whichever order
        SeeThrough { level: 1; glass: [receiver, walls, cover, handguard, silencer]; edges: [breech] }
        SeeThrough { level: 2; glass: [receiver, walls, cover, handguard, silencer, magazine, gasTube, breech]; edges: [barrel, baffles, carrier, bolt, safety] }
    }
}
