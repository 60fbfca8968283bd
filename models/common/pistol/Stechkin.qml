import Armourer

// The Stechkin pistol, with all that its models share. Each model's own scene adds its steps and its special parts.
// It is 225 mm long from muzzle to tang, at 100 mm to a unit. The bore is at z 0, the closed slide's breech face at x
// 0, the muzzle at x -1.41. The grip leans back by 0.2 for each unit down.
ModelScene {
    id: stechkin; cartridge: "9x18"; mmPerUnit: 100
    property Node neededOnBarrel: recoil // before recoil spring and slide can go on; `recoil` itself: nothing is
    readonly property bool bare: neededOnBarrel == recoil
    property string stamp: "ДС 1952 г."
    property alias slideBarred: slide.barred
    property alias ammoAt: ammoBox.position

    RootDetail {
        id: frame
        position: "0.35,0,0.4" // it lies with its left side up, where selector and slide stop are
        Moulded { // milled from one forging, including front and back of the grip. Its lower edges are rounded in front of the trigger
            round: 0.04
            outline: [
                -0.604,-0.165, 0.640,-0.165, 0.684,-0.167, 0.708,-0.176, 0.717,-0.192, 0.710,-0.214, 0.688,-0.234, 0.660,-0.256, 0.634,-0.290, 0.617,-0.340,
                0.609,-0.420, 0.618,-0.540, 0.645,-0.700, 0.668,-0.860, 0.685,-1.020, 0.699,-1.170, 0.711,-1.310,
                0.294,-1.310, 0.216,-0.920, 0.122,-0.420, 0.106,-0.335, 0.092,-0.290, 0.068,-0.265, 0.032,-0.2535, -0.020,-0.250, -0.210,-0.250, -0.340,-0.244,
                -0.440,-0.226, -0.530,-0.198, -0.596,-0.176, -0.604,-0.169]
            fields: [
                { y: [0.113, 0.113, 0.106, 0.104, 0.104, 0.104, 0.104], edge: 0.010 },
                { y: 0.113, edge: 0.014, soft: 0.200, outline: [-1.1,0, -1.1,-0.34, -0.25,-0.34, -0.25,0] }, // rounded below the barrel
                // the rail for the stock on its back
                { y: 0.084, edge: 0.012, soft: 0.024, outline: [0.594,-0.330, 0.588,-0.420, 0.598,-0.540, 0.625,-0.700, 0.648,-0.860, 0.665,-1.020,
                        0.679,-1.170,
                        0.691,-1.50, 1.0,-1.50, 1.0,-0.330] },
                // the recess for the slide stop
                { only: "left", out: -0.003, soft: 0.009, round: 0.016, outline: [0.108,-0.227, 0.108,-0.120, 0.410,-0.120, 0.410,-0.216, 0.250,-0.216,
                        0.232,-0.227] } ]
        }
        Strip { width: 0.03; thickness: 0.016; round: 0.03; path: [0.643,-1.28, 0.653,-1.352, 0.710,-1.352, 0.710,-1.28] } // lanyard loop
        // the barrel is fixed to the frame
        Lathe {
            id: barrel; material: "steel"; profile: [-1.41,0.046, -1.41,0.058, -1.40,0.063, -0.015,0.063, -0.015,0.05]
            // its muzzle is visible in front of the slide
            Lathe { visible: stechkin.bare; material: "blued"; profile: [-1.405,0.046, -1.445,0.046, -1.445,0.053, -1.435,0.060, -1.405,0.0615] }
        }
        BarrelSeat { foot: -0.165 }
        Ejector { tip: "0.36,-0.035" }
        Pin { x: 0.62; z: -0.20; radius: 0.014; length: 0.232 }
        Marking { text: stechkin.stamp.slice(0, 2) + " 1374"; x: -0.06; z: -0.196; y: 0.1135; height: 0.019 }
        MouldedPanels {
            id: grips
            material: "bakelite"; halves: [0.134, 0.144, 0.150, 0.152, 0.152, 0.150, 0.147]; round: 0.02
            back: [0.632,-0.232, 0.600,-0.272, 0.580,-0.33, 0.572,-0.41, 0.581,-0.54, 0.608,-0.70, 0.631,-0.86, 0.648,-1.02, 0.662,-1.17, 0.674,-1.312]
            front: [0.160,-0.258, 0.143,-0.264, 0.139,-0.285, 0.158,-0.40, 0.188,-0.56, 0.228,-0.78, 0.264,-1.00, 0.290,-1.18, 0.304,-1.314]
            first: -0.395; grooves: 30; spacing: 0.0292; wide: 0.020; border: -0.05
        }
        PanelScrew { at: "0.430,-0.82"; out: 0.158; r: 0.030 }
        Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly out along its z axis

        MagazineCatch { // at the lower end of the grip; it is pressed back
            id: magazineCatch
            position: "0.66,0,-1.08"; swings: [40,33]
            Extrusion { width: 0.10; bevel: 0.006; round: 0.01; outline: [0.635,-1.28, 0.655,-1.26, 0.708,-1.28, 0.722,-1.345, 0.665,-1.352, 0.640,-1.32] }
            Block { width: 0.105; bevel: 0.002; corners: [0.674,-1.357, 0.681,-1.35]; count: 3; step: "0.013,0,0" }
            TouchBox { position: "0.693,0,-1.325"; size: "0.11,0.24,0.09" }
        }
        Toggle { // limits the slide's travel. Drawn down and aside, it lets the slide come off
            id: guard
            apart: "Open"
            position: "0.14,0,-0.44"
            soundToggle: "latchHeavy"
            freeWhen: hammer.Cocked || hammer.UntilLocked || guard.Open // the strut of a lowered hammer blocks the guard
            Notch { name: "Closed"; at: 60 }
            Notch { name: "Open"; at: 45 }
            GuardBow { width: 0.104; thickness: 0.040; bevel: 0.016; roots: [0.052, 0.095]
                line: [0.172,-0.425, 0.090,-0.483, -0.010,-0.520, -0.120,-0.531, -0.225,-0.511, -0.312,-0.458, -0.368,-0.382, -0.394,-0.300, -0.400,-0.235,
                    -0.400,-0.17] }
            // holds the guard in both positions
            DrivenRod { id: guardPlunger; by: guard.Open; at: "0.11,0,-0.435"; slidesBy: "0.02,0,0.005"
                profile: [0.13,0, 0.13,0.014, 0.215,0.014, 0.23,0.007, 0.23,0] }
        }
        Driven { // the guard holds the trigger up; when the guard is open, the trigger hangs lower
            id: triggerHinge
            by: guard.Open
            position: "0,0,-0.20"; slidesTo: "-0.01,0,-0.23"
            Trigger {
                id: trigger
                position: "0.03,0,-0.12"; swings: [70,51]; blockedFraction: 0.11; pushedFraction: 0.47
                pullsFromThere: true; pushedBack: hammer.Cocked // a cocked hammer keeps the trigger half-way back
                blockedWhen: guard.Open || selector.Safe; disconnectsWhen: !slide.Closed && !slide.Off && !selector.Auto // one shot for each pull
                TriggerBlade { root: "0.022,-0.16"; tip: "-0.06,-0.402"; thickness: "0.09,0.052"; bend: 0.025; widths: [0.065] }
            }
        }
        Driven { // an open slide presses it down, off the sear, until the trigger is let go
            id: disconnector
            by: !trigger.connected || (!slide.Closed && !slide.Off)
            position: "0.02,0,-0.22"; swings: [40,42]
            DrivenPlate { // the trigger bar with the cocking lever at its end
                id: triggerBar; by: trigger.pulled; at: "0,-0.08,-0.2"; slidesBy: "0.06,0,0.01"
                width: 0.014; outline: [0.02,-0.235, 0.02,-0.205, 0.42,-0.215, 0.50,-0.17, 0.52,-0.20, 0.44,-0.245]
            }
        }
        BoltCatch {
            id: stopLever
            position: "0.02,0,-0.195"; swings: [40,32]; underCarrier: 0.2; staysUp: true
            ForgedLever {
                wall: 0.113; flat: 0.008; high: 0.030; pad: [0.228, 0.119]; groove: [0.131, 0.131]; grooves: 6; spacing: 0.0125
                top: [0.119,-0.179, 0.126,-0.1715, 0.212,-0.1715, 0.392,-0.178, 0.400,-0.186]
                bottom: [0.119,-0.214, 0.126,-0.2215, 0.212,-0.2215, 0.236,-0.219, 0.392,-0.209, 0.400,-0.201]
            }
            TouchBox { position: "0.18,0.13,-0.20"; size: "0.15,0.05,0.068" }
        }
        RidingSear {
            id: sear; at: "0.53,0,-0.235"; led: [0.15,0, 0.3,0.7, 0.7,1, 0.75,0]
            outline: [0.49,-0.24, 0.50,-0.21, 0.565,-0.175, 0.58,-0.19, 0.555,-0.245, 0.52,-0.26]
        }
        Hammer {
            id: hammer
            blocked: selector.Safe
            position: "0.62,0,-0.20"; swings: [40,100]; raisedBy: trigger
            loweredWhen: selector.Safe
            cam: [0,40, 0.35,100]
            // the mainspring draws the hammer back off the firing pin
            Sear { state: Hammer.HalfCocked; at: 47; when: !trigger.trips || (hammer.back < 0.15 && !selector.Auto); lifts: true; part: sear; sound: "" }
            // in automatic fire it holds the hammer until the slide is closed and the retarder is up
            Sear { state: Hammer.UntilLocked; at: 87; when: selector.Auto && slide.On && (!slide.Closed || retarder.moved > 0) }
            Sear { state: Hammer.Cocked; at: 85; when: !trigger.trips && !selector.Safe }
            soundMisFire: "soundDryFire"
            Extrusion { width: 0.07; bevel: 0.008; round: 0.02
                outline: [0.597,-0.225, 0.624,-0.12, 0.629,-0.03, 0.631,0.030, 0.644,0.054, 0.668,0.064, 0.698,0.061, 0.722,0.045, 0.732,0.020,
                    0.726,-0.006, 0.706,-0.032, 0.690,-0.070, 0.680,-0.225] }
            Block { width: 0.075; bevel: 0.002; corners: [0.688,0.052, 0.695,0.067]; count: 4; step: "0.0105,0,-0.006" }
            Pin { material: "steel"; x: 0.6495; z: -0.1948; radius: 0.009; from: -0.065; to: 0.038 }
            DrivenStrip { // the strut, which hangs on the hammer behind its axis, and so drives it forward
                id: strut; follows: strutFoot; at: "0.6495,-0.055,-0.1948"; angles: "0,199.5,0"
                material: "steel"; width: 0.016; thickness: 0.02; round: 0.2; path: [0.6495,-0.1948, 0.598,-0.307, 0.57,-0.42]
            }
        }
        Driven { // the strut presses it down against its spring, beside that of the retarder, when the hammer goes back
            id: strutCollar
            by: hammer.back; led: [0,0, 0.25,0.25, 0.5,0.51, 0.75,0.77, 1,1]
            position: "0,0,-0.5154"; slidesTo: "0.0055,0,-0.5486" // level with the coil's end
            Node { id: strutFoot; position: "0.57,-0.055,-0.42"; angles: "0,80.5,0"
                Lathe { material: "steel"; profile: [-0.015,0, -0.015,0.012, -0.006,0.022, 0.004,0.022, 0.004,0] } }
        }
        Node { position: "0.57,-0.055,-0.42"; angles: "0,80.5,0"; Spring { from: 0; to: 0.5; radius: 0.02; wire: 0.009; turns: 19; pressedBy: strutCollar } }
        // the retarder: the slide strikes it down into the grip as it starts to move. Its spring brings it up again, in automatic fire a little
        // higher once the slide is closed, where it releases the sear
        DrivenPlate {
            id: retarder; by: slide.back; led: [0.01,[0.15, 0.15, 0][selector.notch], 0.2,1]; ledBack: [0.01,0.15]; returnsIn: 0.06
            at: "0,0,-0.627"; slidesBy: "0.03,0,-0.15" // level with the coil's end
            width: 0.04; bevel: 0.006; round: 0; outline: [0.495,-0.35, 0.495,-0.27, 0.53,-0.27, 0.57,-0.52, 0.535,-0.52]
        }
        DrivenPlate { // passes the slide's blow on to the retarder
            id: retarderLever; by: retarder.moved; led: [0,0, 1,1]; at: "0.4,0.03,-0.2"; swings: [40,54]
            width: 0.014; outline: [0.385,-0.215, 0.39,-0.185, 0.44,-0.19, 0.53,-0.245, 0.525,-0.268, 0.44,-0.225]
        }
        Node { position: "0.55,0,-0.52"; angles: "0,79,0"; Spring { from: 0; to: 0.55; radius: 0.03; wire: 0.012; turns: 17; pressedBy: retarder } }
    }

    BarrelSpring {
        id: recoil; front: -1.62; pressed: -0.75; turns: 30
        freeWhen: slide.Off && (stechkin.bare || neededOnBarrel.On)
    }

    GuardedSlide {
        id: slide
        mass: 0.4; rate: 750; away: "-1.65,0,0.4"; letGo: Stretch.Onward
        pushedHomeWhen: recoil.On && slide.Leaving && slide.out < 0.4 // let go only a little lifted, it turns down again
        RearStop { at: -0.3; when: selector.Safe }
        fitsWhen: !recoil.Sliding && hammer.Cocked // it would else meet the hammer
            && (stechkin.bare || neededOnBarrel.On)
        Milled { // its round top is a little narrower than the flat sides, along the whole length
            section: [0.093,-0.166, 0.103,-0.1625, 0.110,-0.155, 0.113,-0.144, 0.113,0.024, 0.1055,0.034, 0.1015,0.046, 0.0955,0.058, 0.0875,0.069,
                0.0775,0.079,
                0.0655,0.087, 0.0515,0.0935, 0.0355,0.098, 0.018,0.1005, 0,0.101]; round: 0.002; thickness: 0.026
            outline: [-1.415,0.101, 0.585,0.101, 0.601,0.098, 0.613,0.090, 0.62,0.076, 0.62,-0.166, -1.335,-0.166, -1.360,-0.160, -1.382,-0.149, -1.400,-0.131,
                -1.411,-0.109, -1.415,-0.084]; corners: 0.004
            port: [-0.225,-0.03, -0.01]; cuts: [].concat(...Array.from({length: 9}, (_, i) => { // its front end is rounded
                const turn = 0.08 * (i + 1), x = -1.365 - 0.075 * Math.sin(turn), y = 0.038 + 0.075 * Math.cos(turn)
                return [x,y,0, x,y,1, x - 0.05 * Math.cos(turn),y - 0.05 * Math.sin(turn),0]
            }))
            grooves: [].concat(...Array.from({length: 12}, (_, i) => [0.150 + 0.0165 * i,-0.14, 0.150 + 0.0165 * i,0.02, 0.012])); depth: 0.005
        }
        Lathe { profile: [-1.415,0.066, -1.415,0.086, -1.405,0.094, -1.36,0.094, -1.36,0.066] } // its front end slides on the barrel
        Block { material: "steel"; width: 0.165; bevel: 0.004; corners: [0,-0.07, 0.60,0.066] } // breech
        // closed below, except where it would meet the barrel's block
        Extrusion { width: 0.20; bevel: 0.004; outline: [-1.36,-0.12, -1.34,-0.163, -0.608,-0.163, -0.608,-0.145, -1.32,-0.145] }
        // solid below the muzzle
        Extrusion { width: 0.206; bevel: 0.003
            outline: [-1.4145,-0.068, -1.4145,-0.085, -1.4105,-0.109, -1.3995,-0.1305, -1.3815,-0.1485, -1.359,-0.1595, -1.33,-0.1625, -1.33,-0.120,
                -1.36,-0.110, -1.36,-0.068] }
        // sights: the rear one turns on a drum from 25 to 200 metres
        Extrusion { material: "nitrided"; width: 0.030; bevel: 0.004
            outline: [-1.342,0.088, -1.330,0.110, -1.314,0.127, -1.296,0.137, -1.274,0.139, -1.252,0.131, -1.195,0.088] }
        Extrusion { width: 0.13; bevel: 0.008; round: 0.01
            outline: [0.255,0.082, 0.270,0.108, 0.292,0.124, 0.320,0.133, 0.47,0.143, 0.485,0.120, 0.488,0.082] }
        Pin { flutes: 26; depth: 0.0025; x: 0.36; z: 0.125; radius: 0.028; length: 0.16 }
        Extrusion { width: 0.05; middle: 0.03; bothSides: true; bevel: 0.004; outline: [0.418,0.132, 0.436,0.162, 0.468,0.162, 0.474,0.132] }
        Node { id: springSeat; position: "-1.36,0,0" }
        Marking { text: stechkin.stamp; x: -0.12; z: -0.075; y: 0.1135; height: 0.022 }
        Marking { text: "ПР"; x: 0.358; z: -0.126; y: 0.1135; height: 0.015 }
        Marking { text: "ОД"; x: 0.365; z: -0.008; y: 0.1135; height: 0.015 }
        Marking { text: "АВТ"; x: 0.464; z: -0.008; y: 0.1135; height: 0.015 }
        Toggle { // on safe it lets the hammer down without a shot, and locks hammer, trigger and slide
            id: selector
            lockedWhen: !slide.Closed || slide.fliesBack
            apart: "Single"
            position: "0.545,0,-0.02"
            Notch { name: "Safe"; at: 40 }
            Notch { name: "Single"; at: 80 }
            Notch { name: "Auto"; at: 120 }
            TouchBox { position: "0.47,0.15,-0.03"; size: "0.28,0.08,0.20" }
            Pin { x: 0.545; z: -0.02; radius: 0.03; from: -0.118; to: 0.122 }
            ForgedLever { // round above its axle
                position: "0.545,0.113,-0.02"; angles: "0,-24,0"
                wall: 0.113; flat: 0.016; high: 0.032; pad: [-0.112, -0.186]; groove: [-0.174, -0.174]; grooves: 5; spacing: 0.0122
                top: [-0.186,0.026, -0.178,0.034, -0.116,0.037, -0.094,0.034, -0.052,0.034, -0.032,0.041, -0.008,0.042, 0.012,0.041, 0.031,0.031,
                    0.042,0.010]
                bottom: [-0.186,-0.016, -0.178,-0.024, -0.116,-0.031, -0.094,-0.031, -0.052,-0.034, -0.032,-0.039, -0.008,-0.042, 0.012,-0.041,
                    0.031,-0.031, 0.042,-0.010]
            }
        }
        Driven { // on safe the selector's axle moves the firing pin out of the hammer's reach
            id: pinLock
            by: selector.Safe
            position: "0.635,0,0"; slidesTo: "0.622,0,0"
            FiringPin { // the firing pin has three flat sides and no spring
                id: firingPin; when: !slide.Off; at: "0.635,0,0"; slidesBy: "-0.015,0,0"
                flutes: 3; depth: 0.005; profile: [0.625,0, 0.625,0.014, 0.55,0.014, 0.55,0.02, 0.10,0.02, 0.08,0.007, 0.012,0.007, 0.012,0]
            }
        }
        SideExtractor { id: extractor; pivot: "0.15,-0.109,0"; slideAngles: "0,90,0" }
    }

    PistolMagazine {
        id: magazine
        length: 0.25; lips: "0.36,0,-0.11"; capacity: 20; slope: 0.2; bottom: -1.32
        // floor plate
        Loft { widths: [0.196, 0.228, 0.232, 0.232, 0.226]; oval: [0.4, 0.2]; round: 0.03; bevel: 0.006; top: [0.270,-1.314, 0.634,-1.314]
            bottom: [0.262,-1.337, 0.290,-1.349, 0.639,-1.349] }
        Node { // the stud that holds the floor plate, visible in its hole
            position: "0.47,0,-1.349"; angles: "0,90,0"
            Lathe { material: "engraved"; bevel: 0; profile: [-0.0008,0, -0.0008,0.030, 0.0008,0.030, 0.0008,0] }
            Lathe { bevel: 0.003; profile: [-0.004,0, -0.004,0.024, 0.004,0.024, 0.004,0] }
        }
    }

    Flash {
        id: flash
        soundDefault: "shotPistol"
        bare: Particles { size: 0.6 }
        silenced: Particles { position: "-3.72,0,0"; angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    PistolCases { id: cases }
    FlyingBullet { id: bullet; from: "-0.15,0,0"; to: "-1.41,0,0" }
    Feed {
        id: feed; recoilDriven: true; reachesRoundsWhen: slide.On
        ramp: "0.24,0,-0.07"; ejectsAt: 0.29; rampAngle: "0,11,0"
        muzzleSpeed: 300
    }

    AmmoBox { id: ammoBox; position: "2.4,-0.07,-2.3" }
}
