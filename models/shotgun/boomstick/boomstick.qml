import Armourer

// 460 mm of what was a double-barrelled shotgun: sawn off at x -1.50 and behind the grip. The breech lies at x 0, the bores
// beside each other at z 0. It leans a little, so that both barrels are seen.
ModelScene {
    cartridge: "12/70"
    RootDetail {
        id: receiver
        homeAngles: "-18,0,0"; endAngles: "-18,0,180"
        Node {
            id: action; material: "casehardened"
            Loft { widths: [0.246, 0.252, 0.256, 0.257, 0.257, 0.257]; oval: [0.75, 0.7, 0.55, 0.45]; round: 0.1; bevel: 0.006
                top: [0.003,0.048, 0.05,0.056, 0.10,0.056, 0.16,0.047, 0.24,0.025, 0.325,-0.013]; bottom: [0.003,-0.180, 0.14,-0.184, 0.268,-0.185] }
            // the bar, open above for the barrels' lump; its end is the knuckle
            Block { width: 0.050; middle: 0.071; bothSides: true; bevel: 0.010; round: 0.055; corners: [-0.296,-0.184, 0.03,-0.071] }
            // the fences behind the barrels swell out of it
            Lathe { middle: 0.063; bothSides: true; bevel: 0.002
                profile: [0.003,0, 0.003,0.0668, 0.050,0.0660, 0.074,0.0630, 0.092,0.0565, 0.105,0.0460, 0.113,0.0320, 0.116,0.0160, 0.116,0] }
            Moulded { // flat sides of a boxlock, from the round knuckle to the wood; below they bend into its belly
                hollow: -1; thickness: 0.030; whole: true; round: 0.01; bevel: 0.003
                outline: [-0.012,-0.036, -0.290,-0.036, -0.298,-0.039, -0.302,-0.046, -0.305,-0.120, -0.303,-0.140, -0.297,-0.157, -0.286,-0.171, -0.271,-0.181,
                    -0.252,-0.186, -0.230,-0.187, 0.226,-0.187, 0.242,-0.184, 0.257,-0.176, 0.270,-0.163, 0.281,-0.146, 0.290,-0.127, 0.297,-0.107,
                    0.302,-0.086,
                    0.304,-0.066, 0.304,-0.050, 0.300,-0.038, 0.250,-0.028, 0.190,-0.019, 0.140,-0.014, 0.100,-0.012, 0.070,-0.013, 0.045,-0.016, 0.020,-0.024,
                    0.004,-0.032]
                fields: [{ y: 0.1295, edge: 0.006 }, { outline: [-0.5,-0.125, -0.5,-0.4, 0.5,-0.4, 0.5,-0.125], y: 0.1295, edge: 0.050, soft: 0.010 }]
            }
            Pin { material: "steel"; x: -0.24; z: -0.13; radius: 0.014; length: 0.25 } // the hinge
            ScrewHead { material: "blued"; x: -0.24; z: -0.13; wall: 0.124; r: 0.021; shank: 0.02 }
            ScrewHead { material: "blued"; x: -0.24; z: -0.13; wall: -0.124; r: 0.021; shank: 0.02 }
            Extrusion { width: 0.13; bevel: 0.002
                outline: [0.02,-0.183, -0.25,-0.183, -0.272,-0.177, -0.285,-0.165, -0.291,-0.150, -0.27,-0.150, -0.25,-0.168, 0.02,-0.168] }
            // the border that an engraver gave it
            Pressed { y: 0.1295; bothSides: true; width: 0.004; out: -0.002; soft: 0.0015
                line: [0.26,-0.060, 0.190,-0.040, 0.110,-0.032, 0.03,-0.038, -0.02,-0.054, -0.275,-0.054, -0.285,-0.120,
                    -0.262,-0.166, 0.220,-0.168, 0.262,-0.130, 0.278,-0.080] }
            Marking { text: "12 GA"; x: -0.10; z: -0.128; y: 0.1298; height: 0.02; material: "engraved" }
        }
        // tang, let into the wood
        Extrusion { width: 0.060; bevel: 0.008; round: 0.02
            outline: [0.22,0.0, 0.22,0.028, 0.33,-0.004, 0.42,-0.029, 0.50,-0.051, 0.56,-0.078, 0.618,-0.114, 0.600,-0.120, 0.42,-0.055] }
        ScrewHead { x: 0.13; z: -0.130; wall: 0.124; r: 0.016; shank: 0.05 }
        ScrewHead { x: 0.225; z: -0.105; wall: 0.118; r: 0.016; shank: 0.05 }
        Node { // the butt, sawn off behind the hand
            id: stock; material: "wood"
            Loft { oval: [0.45, 0.9, 0.95, 0.9]; widths: [0.254, 0.212, 0.186, 0.186, 0.195]; round: 0.25; bevel: 0.022
                top: [0.315,-0.010, 0.50,-0.055, 0.70,-0.165, 0.895,-0.395]; bottom: [0.250,-0.184, 0.40,-0.19, 0.52,-0.26, 0.735,-0.540] }
            Pressed { checkered: true; y: 0.092; bothSides: true; out: 0.005; soft: 0.004; round: 0.008
                outline: [0.500,-0.150, 0.610,-0.150, 0.705,-0.222, 0.790,-0.315, 0.842,-0.392, 0.790,-0.425, 0.768,-0.485, 0.690,-0.395, 0.610,-0.290,
                    0.552,-0.225] }
        }
        // the plate through which the triggers reach
        Extrusion { width: 0.076; bevel: 0.004; outline: [0.02,-0.172, 0.02,-0.189, 0.27,-0.189, 0.33,-0.190, 0.38,-0.184, 0.30,-0.172] }
        GuardBow { width: 0.066; thickness: 0.016; roots: [0.040, 0.018]
            line: [0.030,-0.176, 0.046,-0.230, 0.084,-0.296, 0.145,-0.335, 0.225,-0.345, 0.305,-0.335, 0.370,-0.300, 0.410,-0.255, 0.440,-0.222, 0.470,-0.200] }
        // its tail lies in the wood
        Loft { widths: [0.076, 0.066, 0.054, 0.040, 0.018]; oval: [0.5]; bevel: 0.002; top: [0.33,-0.178, 0.50,-0.220, 0.62,-0.355]
            bottom: [0.33,-0.190, 0.38,-0.1965, 0.42,-0.212, 0.45,-0.228, 0.50,-0.256, 0.62,-0.400] }
        Flash { id: rightFlash; soundDefault: "shotShotgun"
            bare: Particles { position: "-1.50,-0.064,0"; angles: "0,180,0"; size: 1.3 } }
        Flash { id: leftFlash; soundDefault: "shotShotgun"
            bare: Particles { position: "-1.50,0.064,0"; angles: "0,180,0"; size: 1.3 } }

        Release { // pushed aside it draws the bolt out of the barrels' lump
            id: barrelsLock
            position: "0.15,0,0.065"; homeAngles: "0,0,0"; endAngles: "0,0,-24"
            lockedWhen: barrels.held && barrels.Open && barrels.out < 0.11 // pushed shut, they take it out of the hand
            soundPressed: "latchLight"
            // lies in the tang's curve, and ends in a round thumb piece
            Loft { widths: [0.036, 0.046, 0.040, 0.034, 0.036, 0.054, 0.060, 0.052]; oval: [0.6]; round: 0.05
                top: [0.118,0.064, 0.15,0.064, 0.19,0.055, 0.23,0.042, 0.27,0.028, 0.30,0.021, 0.327,0.018, 0.345,0.014]
                bottom: [0.118,0.036, 0.15,0.036, 0.19,0.026, 0.23,0.012, 0.27,-0.004, 0.30,-0.014, 0.327,-0.020, 0.345,-0.020] }
        }
        // the bolt
        DrivenPlate { id: lockSlide; by: barrelsLock.held || !barrels.On; at: "0.05,0,-0.12"; slidesBy: "0.06,0,0"; width: 0.06
            corners: [-0.05,-0.145, 0.10,-0.115] }
        Toggle { // the lever pushes it on
            id: safety
            starts: "Fire"
            position: "0.44,0,0.0"; slidesFrom: "0.49,0,-0.020"; slidesTo: "0.44,0,0.0"
            Notch { name: "Safe"; at: 0 }
            Notch { name: "Fire"; at: 1; when: !barrelsLock.held }
            soundToggle: "soundOnPosition"
            Extrusion { width: 0.035; bevel: 0.006; round: 0.010
                outline: [0.408,-0.040, 0.408,-0.018, 0.414,-0.012, 0.424,-0.012, 0.466,-0.025, 0.474,-0.033, 0.474,-0.055] }
            Extrusion { width: 0.037; bevel: 0.001; outline: [0.426,-0.020, 0.426,-0.0102, 0.431,-0.0118, 0.431,-0.022]; count: 4; step: "0.009,0,-0.0028" }
        }
        component Blade: Trigger {
            id: blade
            required property real x
            required property real y
            blockedWhen: safety.Safe; blockedFraction: 0.11
            position: Qt.vector3d(x, y, -0.15); swings: [100,82]
            Extrusion { material: "steel"; width: 0.022; middle: blade.y; bevel: 0.006; round: 1
                outline: [0.016,-0.167, 0.017,-0.243, -0.027,-0.299, -0.046,-0.291, -0.017,-0.247, -0.025,-0.167,
                    -0.005,-0.172].map((v, i) => i % 2 ? v : v + blade.x) }
        }
        Blade { id: frontTrigger; x: 0.19; y: -0.025 } // the front one is for the right barrel
        Blade { id: rearTrigger; x: 0.30; y: 0.025 }
        component Cock: Hammer { // opening cocks both
            id: cock
            required property real y
            touchable: false; apart: Hammer.Cocked
            position: Qt.vector3d(0.17, y, -0.12); swings: [20,66]; angles: "0,20,0"
            strikesWhen: !barrels.Open
            leverPressed: barrels.out && barrels.Open; leverLifts: 0.87; loweredWhen: barrels.Open && barrels.out > 0.9 // closing lets them down
            Extrusion { material: "steel"; width: 0.035; middle: cock.y; round: 0.012
                outline: [0.131,-0.123, 0.180,-0.158, 0.210,-0.124, 0.207,-0.017, 0.142,0.022, 0.152,0.034, 0.190,0.022, 0.227,-0.007, 0.238,-0.095] }
        }
        Cock { id: rightHammer; y: -0.06; fires: rightBarrel
            Sear { state: Hammer.Cocked; at: 56; when: !frontTrigger.trips; part: rightSear; drawnBy: frontTrigger } }
        Cock { id: leftHammer; y: 0.06; fires: leftBarrel
            Sear { state: Hammer.Cocked; at: 56; when: !rearTrigger.trips; part: leftSear; drawnBy: rearTrigger } }
        component Striker: Driven {
            id: striker
            required property real y
            led: [0,0, 0.15,1]
            position: Qt.vector3d(0, y, 0); slidesTo: Qt.vector3d(0.016, y, 0)
            Lathe { material: "steel"; middle: striker.y; profile: [-0.010,0, -0.010,0.008, 0.05,0.008, 0.05,0.020, 0.165,0.020, 0.165,0] }
        }
        Striker { by: rightHammer.back; y: -0.06 }
        Striker { by: leftHammer.back; y: 0.06 }
        component SpringEnd: Driven { // of a mainspring, which its hammer presses back
            id: end
            required property real y
            position: Qt.vector3d(0.235, y, -0.075); slidesTo: Qt.vector3d(0.275, y, -0.075)
            Lathe { material: "steel"; axis: -0.075; middle: end.y; profile: [0.225,0, 0.225,0.016, 0.235,0.016, 0.235,0.007, 0.32,0.007, 0.32,0] }
        }
        SpringEnd { id: rightSpringEnd; by: rightHammer.back; y: -0.06 }
        SpringEnd { id: leftSpringEnd; by: leftHammer.back; y: 0.06 }
        Spring { from: 0.235; to: 0.36; axis: -0.075; middle: -0.06; radius: 0.013; wire: 0.005; turns: 10; pressedBy: rightSpringEnd }
        Spring { from: 0.235; to: 0.36; axis: -0.075; middle: 0.06; radius: 0.013; wire: 0.005; turns: 10; pressedBy: leftSpringEnd }
        component Catch: Piece {
            id: sear
            required property real y
            position: Qt.vector3d(0.37, y, -0.11); swings: [20,12]; angles: "0,12,0"
            Block { material: "steel"; width: 0.03; middle: sear.y; bevel: 0.004; corners: [0.24,-0.125, 0.38,-0.095] }
        }
        Catch { id: rightSear; y: -0.06 }
        Catch { id: leftSear; y: 0.06 }
        DrivenPlate { // the levers in the bar by which the barrels cock the hammers
            id: cockingLevers; by: barrels.out; led: [0,0, 0.6,1]; at: "-0.20,0,-0.155"; swings: [20,11]
            width: 0.016; middle: 0.035; bothSides: true; round: 0; corners: [-0.27,-0.165, 0.14,-0.150]
        }
    }

    SlidingPart { // once the lever lets them go they fall open on the hinge
        id: barrels
        fittedAt: "-0.24,0,-0.13"; seatRadius: 0.35; mass: 1.0
        homeAngles: "0,60,0"; tableAngles: "11.73,62.19,21.09"
        Stretch { name: "Open"; turnsTo: "0,28,0"; fingerWay: "0,0,-0.25"; letGo: Stretch.OuterEnd; time: 0.35
            staysWhen: barrelsLock.held // the bolt pushes them open as it comes back
            returnsWhen: barrels.out > 0.5 || (rightBarrel.roundOut < 0.31 && leftBarrel.roundOut < 0.31) } // shells that stand out keep them open
        Stretch { to: "-0.46,0,-0.215"; turnsTo: "0,28,0"; when: handguard.Off }
        lockedWhen: barrels.On && !barrels.held; pushedOutWhen: barrelsLock.held
        closesWhen: !barrelsLock.held
        sounds: "latchHeavy"; soundOut: "rodOut"; soundIn: "rodIn"
        // cut with a hacksaw
        Lathe { middle: 0.064; bothSides: true
            profile: [0.0,0.050, 0.0,0.066, -0.10,0.068, -0.24,0.065, -0.50,0.058, -0.95,0.053, -1.50,0.051, -1.50,0.046, -1.20,0.046]; bevel: 0.001 }
        Extrusion { width: 0.050; bevel: 0.003; outline: [0.0,0.020, 0.0,0.056, -0.50,0.044, -1.499,0.034, -1.499,0.010] } // ribs sunk between them
        Extrusion { width: 0.040; bevel: 0.004; outline: [-0.28,-0.050, -0.28,-0.030, -1.49,-0.025, -1.49,-0.045] }
        // lumps
        Extrusion { material: "steel"; width: 0.075; bevel: 0.006; round: 0.012
            outline: [-0.005,-0.040, -0.005,-0.155, -0.05,-0.160, -0.06,-0.135, -0.10,-0.135, -0.11,-0.160, -0.20,-0.150, -0.215,-0.10, -0.27,-0.095,
                -0.32,-0.040] }
        DrivenPlate { // the extractor: the fore-end works it
            by: barrels.out && handguard.On; led: [0.2,0, 1,1]; at: "0.0,0,-0.03"; slidesBy: "0.08,0,0"
            width: 0.1; bevel: 0.002; round: 0.02; corners: [-0.012,-0.058, 0.0,0.0]
            Rod { axis: -0.045; from: -0.16; to: -0.01; radius: 0.012 }
        }
        DrivenPoint { id: star; by: barrels.out; led: [0.2,0, 1,1]; at: "0.0,0,0"; slidesBy: "0.08,0,0" } // both shells stand out in any case
        Chambers {
            id: rounds
            position: "0,0,0"; angles: "90,0,0"
            count: 2; radius: 0.064; travel: 0.29; startsLoaded: [0, 1]
            passWhen: barrels.Off || (!barrels.On && barrels.out > 0.5); inLineWhen: barrels.On; star: star
            breechOpen: barrels.out; renewsWhen: !barrels.On; renewsAll: true; sparesAt: "0.9,-0.10,0.35"; sparesStep: "0,0,-0.15"; seatRadius: 0.13
            bullet: rightBullet; muzzleSpeed: 500
        }
    }

    SlidingPart { // the fore-end: it holds the barrels on their hinge
        id: handguard
        fittedTo: barrels
        mass: 0.2; allAngles: "0,60,0"
        fittedAt: "-0.30,0,-0.10"; seatRadius: 0.2
        Stretch { name: "Open"; turnsTo: "0,30,0"; letGo: Stretch.OuterEnd }
        Stretch { to: "-0.38,0,-0.18"; turnsTo: "0,30,0"; letGo: Stretch.Home }
        lockedWhen: handguardLock.Holding && handguard.On && barrels.On; handsTo: barrels; handsWhen: handguard.On && !barrels.On
        fitsWhen: barrels.On; closesWhen: barrels.On; pushedHomeWhen: handguard.Open && handguard.out < 0.2
        soundUnlock: "soundUnlock"; soundFallDown: "fallWood"
        Node {
            id: foreEnd; material: "wood"
            Loft { oval: [0.45, 0.8, 0.9]; widths: [0.258, 0.256, 0.250, 0.236, 0.208, 0.150]; widest: 0.7; bevel: 0.02; top: [-0.320,-0.030, -0.99,-0.018]
                bottom: [-0.320,-0.186, -0.44,-0.182, -0.62,-0.162, -0.76,-0.142, -0.88,-0.126, -0.95,-0.110, -0.99,-0.085] }
            Pressed { checkered: true; y: 0.125; bothSides: true; out: 0.003; soft: 0.004; round: 0.008
                outline: [-0.40,-0.058, -0.84,-0.050, -0.88,-0.075, -0.84,-0.098, -0.62,-0.130, -0.40,-0.148, -0.43,-0.10] }
        }
        // turns on the knuckle
        Extrusion { material: "casehardened"; width: 0.258; bevel: 0.013
            outline: [-0.306,-0.037, -0.308,-0.120, -0.306,-0.141, -0.300,-0.158, -0.293,-0.170, -0.286,-0.180, -0.296,-0.186, -0.334,-0.187, -0.334,-0.037] }
        // a plate let into the wood, with its button
        Loft { material: "casehardened"; widths: [0.024, 0.058, 0.068, 0.070, 0.068, 0.058, 0.024]; oval: [1]; bevel: 0.002; top: [-0.53,-0.160, -0.75,-0.125]
            bottom: [-0.53,-0.182, -0.60,-0.175, -0.68,-0.1635, -0.75,-0.149] }
        Release {
            id: handguardLock; handsTo: handguard
            lockedWhen: !handguard.On || !barrels.On
            position: "-0.62,0,-0.165"; slidesTo: "-0.62,0,-0.150"
            soundPressed: "latchLight"
            Loft { material: "blued"; widths: [0.012, 0.032, 0.036, 0.032, 0.012]; oval: [0.9]; bevel: 0.003; top: [-0.59,-0.155, -0.69,-0.140]
                bottom: [-0.59,-0.180, -0.64,-0.176, -0.69,-0.165] }
        }
    }

    Projectile {
        id: rightBullet
        barrelWay: Way { from: "-0.35,-0.064,0"; to: "-1.50,-0.064,0" }
        flash: rightFlash
        Pin { material: "steel"; x: 0; z: 0; count: 9; step: "-0.012,0,0.004"; radius: 0.010; length: 0.024 } // shot
    }
    Projectile {
        id: leftBullet
        barrelWay: Way { from: "-0.35,0.064,0"; to: "-1.50,0.064,0" }
        flash: leftFlash
        Pin { material: "steel"; x: 0; z: 0; count: 9; step: "-0.012,0,0.004"; radius: 0.010; length: 0.024 }
    }
    Barrel { id: rightBarrel; chamber: 0; bullet: rightBullet }
    Barrel { id: leftBarrel; chamber: 1; bullet: leftBullet }

    Noise { plays: "groovy"; when: !barrels.On && rounds.renewed; onlyWhen: gun.firing && !gun.inSlowMotion; chance: 0.25; after: 0.5 }

    GameController {
        id: gun
        TakeApart {
            still: rounds.Empty
            Step { name: "unloaded"; reaches: rounds.Empty; still: !barrels.Off; shows: [barrelsLock, barrels, rounds] }
            Step { brings: handguard.Off; shows: [barrels, handguardLock, handguard]; through: foreEnd }
            Step { brings: barrels.Off; shows: [barrelsLock, barrels] }
        }
        PutTogether {
            still: rounds.Empty
            Step { brings: barrels.On || barrels.Open }
            Step { brings: handguard.On && barrels.On; shows: [barrels, handguard, handguardLock] }
        }
        SeeThrough { level: 1; glass: [stock, foreEnd] }
        SeeThrough { level: 2; glass: [receiver, action]; edges: [barrels, handguard] }
    }
}
