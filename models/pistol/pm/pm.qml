import Armourer

// 161 mm from muzzle to tang, at 100 mm to a unit. The bore lies at z 0, the closed slide's breech face at x 0, the muzzle
// at x -0.95. The grip leans back by 0.2 for each unit down.
ModelScene {
    cartridge: "9x18"; mmPerUnit: 100; material: "rustblue"
    RootDetail {
        id: frame
        position: "0.2,0,0.4" // its left side up: there are safety and slide stop
        Node { id: heldOpen; position: "0.08,0,0" } // where the slide stop catches the slide
        MakarovFrame {
            id: body
            Marking { material: "engraved"; text: "ЛТ 4715"; x: -0.20; z: -0.190; y: 0.1045; height: 0.020 }
            Marking { material: "engraved"; text: "1965"; x: 0.01; z: -0.190; y: 0.1045; height: 0.020 }
            // the works' mark: an arrow in a triangle
            Marking { material: "engraved"; line: [-0.088,-0.201, -0.074,-0.177, -0.060,-0.201, -0.088,-0.201]; y: 0.1045; thickness: 0.0025 }
            Marking { material: "engraved"; line: [-0.074,-0.201, -0.074,-0.185]; y: 0.1045; thickness: 0.0025 }
        }
        MagazineCatch { // at the heel: pressed back
            id: magazineCatch
            position: "0.64,0,-0.90"; swings: [40,33]
            Extrusion { width: 0.10; bevel: 0.006; round: 0.01
                outline: [0.625,-1.060, 0.645,-1.040, 0.688,-1.060, 0.705,-1.086, 0.715,-1.110, 0.708,-1.127, 0.66,-1.134, 0.63,-1.100] }
            Block { width: 0.105; bevel: 0.002; corners: [0.664,-1.137, 0.671,-1.125]; count: 3; step: "0.013,0,0.001" }
        }
        Lathe { id: barrel; material: "steel"; profile: [-0.960,0.040, -0.966,0.047, -0.976,0.052, -0.976,0.057, -0.968,0.063, -0.015,0.063,
                -0.015,0.05] }
        MakarovGrip {
            id: grips
            readonly property list<real> star: Array.from({length: 20}, (_, i) => {
                const far = (i >> 1) % 2 ? 0.0255 : 0.0640, at = (i >> 1) * Math.PI / 5
                return i % 2 ? -0.66 + far * Math.cos(at) : 0.395 + far * Math.sin(at)
            })
            readonly property list<real> ring: Array.from({length: 66}, (_,
                    i) => i % 2 ? -0.66 + 0.078 * Math.sin((i >> 1) * Math.PI / 16) : 0.395 + 0.078 * Math.cos((i >> 1) * Math.PI / 16))
            // a star with ridged points, in a ring
            Pressed { material: "russet"; y: 0.145; bothSides: true; outline: grips.ring; round: 0; out: 0.0030; soft: 0.004 }
            Pressed { material: "russet"; y: 0.145; bothSides: true; line: grips.ring; round: 0; width: 0.011; out: 0.009; soft: 0.005 }
            Pressed { material: "russet"; y: 0.145; bothSides: true; outline: grips.star; round: 0; out: 0.026; soft: 0.036 }
        }
    }

    BarrelSpring { id: recoil; front: -1.12; pressed: -0.42 }

    GuardedSlide {
        id: slide; letGo: Stretch.Onward; fitsWhen: !recoil.Sliding && hammer.Cocked // it would else meet the hammer
        pushedHomeWhen: slide.Leaving && slide.out < 0.2 // let go hardly lifted, it turns down
        RearStop { at: -0.3; when: safety.Safe }
        RearStop { on: heldOpen; when: guard.held && recoil.Off && !slide.held } // a hand on the guard pushes a slide without its spring forward
        Milled { // its round top stands back a little behind the flat sides
            section: [0.088,-0.158, 0.098,-0.1545, 0.1045,-0.147, 0.107,-0.137, 0.107,0.018, 0.1022,0.0227, 0.0994,0.0337, 0.0955,0.0443, 0.0905,0.0545,
                0.0845,0.0641, 0.0777,0.0729, 0.0699,0.0810, 0.0614,0.0882, 0.0523,0.0944, 0.0425,0.0996, 0.0323,0.1037, 0.0217,0.1066, 0.0109,0.1084, 0,0.109]
            round: 0.002; thickness: 0.026
            outline: [-0.955,0.109, 0.590,0.109, 0.606,0.106, 0.618,0.098, 0.625,0.084, 0.625,-0.158, -0.875,-0.158, -0.900,-0.154, -0.922,-0.143,
                -0.940,-0.125,
                -0.951,-0.103, -0.955,-0.078]; corners: 0.004
            port: [-0.225,-0.03, -0.01]; cuts: [].concat(...Array.from({length: 8}, (_, i) => { // its nose is rounded off
                const turn = 0.1 * (i + 1), x = -0.930 - 0.030 * Math.sin(turn), y = 0.077 + 0.030 * Math.cos(turn)
                return [x,y,0, x,y,1, x - 0.05 * Math.cos(turn),y - 0.05 * Math.sin(turn),0]
            }))
            grooves: breech.grooves.map((v, i) => i % 5 == 4 ? 0.0105 : v); depth: 0.005
        }
        Marking { text: "ЛТ 4715"; x: 0.16; z: -0.125; y: 0.1075; height: 0.019 }
        Lathe { profile: [-0.955,0.066, -0.955,0.088, -0.945,0.096, -0.90,0.096, -0.90,0.066] } // its front runs on the barrel
        // closed below, as far as it does not meet the barrel's foot
        Extrusion { width: 0.19; bevel: 0.004; outline: [-0.90,-0.12, -0.88,-0.155, -0.566,-0.155, -0.566,-0.137, -0.86,-0.137] }
        // solid below its mouth
        Extrusion { width: 0.194; bevel: 0.003
            outline: [-0.9545,-0.068, -0.9545,-0.079, -0.9505,-0.103, -0.9395,-0.1245, -0.9215,-0.1425, -0.899,-0.1535, -0.87,-0.1545, -0.87,-0.120,
                -0.90,-0.110, -0.90,-0.068] }
        MakarovBreech { id: breech; startsSafe: true }
        // sights on a matt rib
        Block { material: "nitrided"; width: 0.045; bevel: 0.002; corners: [-0.948,0.100, 0.59,0.1125] }
        Extrusion { material: "nitrided"; width: 0.030; bevel: 0.004; round: 0.02
            outline: [-0.905,0.104, -0.893,0.122, -0.878,0.135, -0.860,0.142, -0.842,0.141, -0.815,0.130, -0.770,0.104] }
        Extrusion { width: 0.11; round: 0.008; outline: [0.428,0.088, 0.440,0.116, 0.456,0.132, 0.478,0.142, 0.520,0.142, 0.526,0.088] }
        Node { id: springSeat; position: "-0.90,0,0" }
    }

    PistolMagazine {
        id: magazine
        clear: -1.25
        single: true; slot: 0.09; wide: 0.125; length: 0.25
        lips: "0.36,0,-0.11"; capacity: 8; slope: 0.2; bottom: -1.09
        Loft { // floor plate, which runs on forward: a rest for the little finger
            widths: [0.12, 0.170, 0.178, 0.180, 0.180, 0.180]; oval: [0.5, 0.3]; round: 0.03; bevel: 0.008
            top: [0.168,-1.082, 0.200,-1.085, 0.240,-1.089, 0.62,-1.088]; bottom: [0.168,-1.096, 0.186,-1.112, 0.220,-1.121, 0.62,-1.120]
        }
        Node { // held by a stud that shows in it
            position: "0.44,0,-1.1205"; angles: "0,90,0"
            Lathe { material: "engraved"; bevel: 0; profile: [-0.0008,0, -0.0008,0.026, 0.0008,0.026, 0.0008,0] }
            Lathe { bevel: 0.003; profile: [-0.003,0, -0.003,0.021, 0.003,0.021, 0.003,0] }
        }
    }

    PistolCases { port: body.port }
    Shot { sound: "shotPistol"; flash: 0.6; from: "-0.15,0,0"; muzzle: "-0.95,0,0" }
    Feed {
        id: feed; recoilDriven: true; reachesRoundsWhen: slide.On
        ramp: "0.24,0,-0.07"; ejectsAt: 0.29; rampAngle: "0,11,0"; muzzleSpeed: 300
    }

    AmmoBox { position: "2.4,-0.07,-2.3" }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired && safety.Safe }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired; shows: [safety, slide] }
            Step { name: "guard open"; reaches: guard.Open }
            Step { brings: slide.Off; reaches: guard.Closed }
            Step { brings: recoil.Off; still: guard.Closed }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: recoil.On; ignores: guard }
            Step { brings: slide.On && guard.Closed; shows: [guard, slide] }
            Step { brings: safety.Safe }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [grips, slide, breech]; edges: safety }
        SeeThrough { level: 2; glass: [frame, body]; edges: [barrel, stopLever, magazine] }
    }
}
