import Armourer

// 1140 mm from the muzzles (x -3.63) to the butt plate. Two barrels over each other: the breech lies at x 0, the middle
// between the bores at z 0.
ModelScene {
    cartridge: "12/70"
    Condition { id: tipped; when: handguard.On && !barrels.On }
    RootDetail {
        id: receiver
        Node {
            id: action
            Loft { widths: [0.210, 0.210, 0.204]; oval: [0.6, 0.5, 0.45]; widest: 0.45; round: 0.1; bevel: 0.006
                top: [0.003,0.142, 0.08,0.134, 0.26,0.094, 0.44,0.048]; bottom: [0.003,-0.208, 0.25,-0.218, 0.44,-0.200] }
            Moulded { // between these walls the barrels turn; their ends are the knuckle
                hollow: -1; thickness: 0.034; round: 0.05; bevel: 0.003; whole: true
                outline: [0.309,-0.212, 0.405,-0.198, 0.425,-0.201, 0.426,0.016, 0.418,0.014, 0.365,0.03, 0.20,0.056, 0.095,0.064, 0.023,0.055, -0.035,0.030,
                    -0.089,0.009, -0.15,0.003, -0.340,0, -0.362,-0.020, -0.376,-0.045, -0.387,-0.062, -0.413,-0.095, -0.424,-0.130,
                    -0.418,-0.165, -0.393,-0.208]
                fields: [{ y: 0.105, edge: 0.010 }, { outline: [-0.5,0.075, -0.5,-0.212, 0.5,-0.212, 0.5,0.075],
                        y: [0.1020, 0.1048, 0.1062, 0.1066, 0.1060, 0.1038, 0.0985], edge: 0.010, soft: 0.004 },
                    { outline: [-0.5,-0.150, -0.5,-0.4, 0.5,-0.4, 0.5,-0.150], y: 0.1040, edge: 0.036, soft: 0.010 }]
            }
            Block { width: 0.15; bevel: 0.004; round: 0.01; corners: [-0.378,-0.207, 0.02,-0.192] }
            Pin { x: -0.34; z: -0.13; radius: 0.026; length: 0.214 } // the hinge
            Pin { x: 0.115; z: -0.150; radius: 0.013; length: 0.222; count: 2; step: "0.125,0,0.010" } // on which the triggers' levers turn
            // the border of its engraving
            Pressed { y: 0.107; bothSides: true; width: 0.0035; out: -0.0016; soft: 0.0015
                line: [-0.30,-0.185, 0.395,-0.180, 0.405,0.002, 0.355,0.012, 0.20,0.036, 0.095,0.044, 0.030,0.036, -0.03,0.012, -0.09,-0.010, -0.15,-0.018,
                    -0.28,-0.020] }
            Marking { angles: "-90,0,0"; text: "№ 9124067"; x: -0.18; z: 0; y: 0.2078; height: 0.026 }
            Marking { text: "ИЖ-27"; x: 0.18; z: -0.042; y: 0.1072; height: 0.028 }
            Marking { text: "12×70"; x: 0.19; z: -0.092; y: 0.1072; height: 0.016 }
        }
        // tang
        Extrusion { width: 0.07; bevel: 0.01; round: 0.02; outline: [0.36,0.045, 0.36,0.068, 0.60,0.037, 0.68,0.023, 0.730,0.010, 0.765,-0.006, 0.70,-0.010] }
        Node {
            id: stock; material: "wood"
            Loft { // a full pistol grip under a wrist that dips before the comb
                oval: [0.5, 0.95, 0.95, 0.9, 0.85]; widths: [0.206, 0.170, 0.165, 0.178, 0.19, 0.20, 0.205]; round: 0.06
                top: [0.42,0.045, 0.74,-0.003, 0.98,-0.042, 1.15,-0.042, 2.04,-0.178]
                bottom: [0.41,-0.204, 0.60,-0.213, 0.76,-0.275, 0.866,-0.435, 0.902,-0.445, 1.030,-0.420, 1.12,-0.404, 1.30,-0.453, 2.00,-0.755]
            }
            // the grip's cap, oval as that
            Loft { material: "polymer"; widths: [0.040, 0.104, 0.132, 0.142, 0.142, 0.132, 0.104, 0.040]; oval: [0.4]; round: 0; bevel: 0.005
                top: [0.868,-0.425, 1.036,-0.402]; bottom: [0.872,-0.454, 1.036,-0.432] }
            Pressed { checkered: true; y: 0.085; bothSides: true; out: 0.003; soft: 0.006; round: 0.03
                outline: [0.670,-0.125, 0.77,-0.140, 0.86,-0.175, 0.94,-0.240, 0.995,-0.320, 1.000,-0.372,
                    0.885,-0.390, 0.835,-0.325, 0.785,-0.270, 0.730,-0.225] }
            Loft { material: "rubber"; oval: [0.85]; widths: [0.205]; top: [2.03,-0.177, 2.10,-0.185]; bottom: [1.99,-0.753, 2.06,-0.760] }
        }
        Extrusion { // a broad bow, whose tail lies in the wood
            width: 0.058; bevel: 0.012; round: 0.10
            outline: [-0.01,-0.196, 0.030,-0.220, 0.042,-0.300, 0.085,-0.372, 0.180,-0.404, 0.290,-0.404, 0.390,-0.380, 0.455,-0.320, 0.500,-0.262,
                0.525,-0.222,
                0.550,-0.195, 0.50,-0.190, 0.20,-0.190]
            holes: [0.064,-0.205, 0.068,-0.295, 0.105,-0.350, 0.185,-0.378, 0.285,-0.378, 0.370,-0.356, 0.430,-0.305, 0.465,-0.245, 0.470,-0.205, 0.25,-0.215]
        }
        // and lies in the wood as a slender tail
        Loft { widths: [0.060, 0.056, 0.050, 0.040, 0.016]; oval: [1]; bevel: 0.002; top: [0.48,-0.190, 0.60,-0.195, 0.75,-0.250]
            bottom: [0.48,-0.216, 0.58,-0.219, 0.64,-0.234, 0.75,-0.276] }
        Flash { id: flashUp; soundDefault: "shotShotgun"; bare: Particles { position: "-3.63,0,0.06"; angles: "0,180,0"; size: 1.2 } }
        Flash { id: flashDown; soundDefault: "shotShotgun"
            bare: Particles { position: "-3.63,0,-0.06"; angles: "0,180,0"; size: 1.2 } }

        Release { // pushed aside it draws the bolt out of the barrels' lump; while they are open it stays there
            id: barrelsLock
            position: "0.20,0,0.10"; homeAngles: "0,0,0"; endAngles: "0,0,-26"
            lockedWhen: barrels.held && barrels.Open && barrels.out < 0.11 // pushed shut, they take it out of the hand
            soundPressed: "latchLight"; staysInWhen: !barrels.On
            // lies in the receiver's curve
            Loft { widths: [0.052, 0.050, 0.040, 0.040, 0.060, 0.058]; oval: [0.5]; bevel: 0.010
                top: [0.13,0.131, 0.20,0.117, 0.28,0.099, 0.36,0.081, 0.42,0.074, 0.46,0.079]
                bottom: [0.13,0.098, 0.20,0.085, 0.28,0.066, 0.36,0.046, 0.42,0.036, 0.452,0.043] }
            Loft { checkered: true; widths: [0.050, 0.061, 0.056]; oval: [0.5]; bevel: 0.004; top: [0.385,0.079, 0.42,0.0765, 0.452,0.0805]
                bottom: [0.385,0.060, 0.42,0.055, 0.448,0.058] }
            TouchBox { position: "0.37,0,0.12"; size: "0.32,0.16,0.13" }
        }
        DrivenPlate {
            id: lock; by: barrelsLock.held || !barrels.On; at: "0.05,0,-0.15"; slidesBy: "0.07,0,0"; width: 0.07; corners: [-0.06,-0.175, 0.12,-0.145]
            Node { id: lockEnd; position: "0.12,0,-0.16" }
        }
        Spring { from: 0.12; to: 0.26; axis: -0.16; radius: 0.012; wire: 0.004; turns: 9; pressedBy: lockEnd }
        Toggle { // the lever pushes it on
            id: safety
            position: "0.62,0,0.04"; slidesFrom: "0.62,0,0.032"; slidesTo: "0.56,0,0.040"
            Notch { name: "Safe"; at: 0 }
            Notch { name: "Fire"; at: 1; when: barrels.On }
            soundToggle: "soundOnPosition"
            Extrusion { width: 0.040; bevel: 0.006; round: 0.010; outline: [0.585,0.020, 0.585,0.049, 0.655,0.041, 0.655,0.012] }
            Block { width: 0.042; bevel: 0.001; corners: [0.600,0.042, 0.605,0.0515]; count: 4; step: "0.012,0,-0.0018" }
            TouchBox { position: "0.62,0,0.045"; size: "0.13,0.08,0.07" }
        }
        component Blade: Trigger {
            id: blade
            required property real x
            required property real y
            blockedFraction: 0.11
            position: Qt.vector3d(x, y, -0.18); swings: [100,82]
            Extrusion { material: "blued"; width: 0.020; middle: blade.y; bevel: 0.006; round: 0.05
                outline: [-0.026,-0.19, 0.024,-0.19, 0.021,-0.25, 0.007,-0.296, -0.026,-0.343, -0.045,-0.346, -0.049,-0.334,
                    -0.024,-0.292, -0.014,-0.25].map((v, i) => i % 2 ? v : v + blade.x) }
        }
        Blade { id: frontTrigger; x: 0.19; y: -0.022; blockedWhen: safety.Safe && rightHammer.Cocked } // the front one is for the lower barrel
        Blade { id: rearTrigger; x: 0.31; y: 0.022; blockedWhen: safety.Safe && leftHammer.Cocked }
        Hammer { // the rods in the fore-end cock both as the barrels open. Fallen, they rebound off their firing pins
            id: rightHammer
            touchable: false; startsCocked: true; firingCocked: true; apart: Hammer.Cocked
            position: "0.20,-0.045,-0.15"; swings: [20,66]; angles: "0,20,0"
            fires: barrelDown; strikesWhen: barrels.On
            leverPressed: barrels.out && tipped; leverLifts: 0.87; loweredWhen: !barrels.On
            Sear { state: Hammer.Cocked; at: 56; when: !frontTrigger.trips; part: rightSear; drawnBy: frontTrigger }
            Sear { state: Hammer.HalfCocked; at: 27; when: !frontTrigger.trips || rightHammer.HalfCocked; lifts: true; sound: "" }
            Extrusion { material: "steel"; width: 0.035; middle: -0.045; round: 0.012
                outline: [0.161,-0.153, 0.210,-0.188, 0.240,-0.154, 0.220,-0.072, 0.131,-0.007, 0.148,0.017, 0.200,-0.014, 0.243,-0.057, 0.268,-0.125] }
        }
        Hammer {
            id: leftHammer
            touchable: false; startsCocked: true; firingCocked: true; apart: Hammer.Cocked
            position: "0.20,0.045,-0.15"; swings: [20,66]; angles: "0,20,0"
            fires: barrelUp; strikesWhen: barrels.On
            leverPressed: barrels.out && tipped; leverLifts: 0.87; loweredWhen: !barrels.On
            Sear { state: Hammer.Cocked; at: 56; when: !rearTrigger.trips; part: leftSear; drawnBy: rearTrigger }
            Sear { state: Hammer.HalfCocked; at: 27; when: !rearTrigger.trips || leftHammer.HalfCocked; lifts: true; sound: "" }
            Extrusion { material: "steel"; width: 0.035; middle: 0.045; round: 0.012
                outline: [0.161,-0.153, 0.210,-0.188, 0.240,-0.154, 0.284,-0.001, 0.198,0.074, 0.212,0.088, 0.262,0.060, 0.315,0.008, 0.276,-0.131] }
        }
        component Striker: Driven {
            id: striker
            required property vector3d at
            led: [0,0, 0.15,1]
            position: at; slidesTo: at.plus(Qt.vector3d(0.016, 0, 0))
            Lathe { material: "steel"; axis: striker.at.z; middle: striker.at.y; profile: [-0.010,0, -0.010,0.008, 0.05,0.008, 0.05,0.026, 0.18,0.026, 0.18,0] }
        }
        Striker { by: rightHammer.back; at: "0,-0.018,-0.055" }
        Striker { by: leftHammer.back; at: "0,0.018,0.06" }
        component SpringEnd: Driven { // of a mainspring, which its hammer presses back
            id: end
            required property real y
            position: Qt.vector3d(0.28, y, -0.075); slidesTo: Qt.vector3d(0.34, y, -0.075)
            Lathe { material: "steel"; axis: -0.075; middle: end.y; profile: [0.27,0, 0.27,0.018, 0.28,0.018, 0.28,0.007, 0.375,0.007, 0.375,0] }
        }
        SpringEnd { id: rightSpringEnd; by: rightHammer.back; y: -0.045 }
        SpringEnd { id: leftSpringEnd; by: leftHammer.back; y: 0.045 }
        Spring { from: 0.28; to: 0.43; axis: -0.075; middle: -0.045; radius: 0.014; wire: 0.005; turns: 12; pressedBy: rightSpringEnd }
        Spring { from: 0.28; to: 0.43; axis: -0.075; middle: 0.045; radius: 0.014; wire: 0.005; turns: 12; pressedBy: leftSpringEnd }
        // from trigger to sear
        DrivenPlate { by: frontTrigger.pulled; at: "0.2,-0.022,-0.2"; slidesBy: "0,0,0.015"; width: 0.012
            outline: [0.20,-0.19, 0.30,-0.14, 0.36,-0.135, 0.36,-0.148, 0.305,-0.152, 0.21,-0.20] }
        DrivenPlate { by: rearTrigger.pulled; at: "0.32,0.022,-0.2"; slidesBy: "0,0,0.015"; width: 0.012
            outline: [0.31,-0.19, 0.33,-0.14, 0.38,-0.135, 0.38,-0.148, 0.34,-0.152, 0.32,-0.20] }
        // the safety's rod, which stands over the sears
        DrivenPlate { by: safety.Fire; at: "0.5,0,0"; slidesBy: "-0.035,0,0"; width: 0.020
            outline: [0.585,0.030, 0.610,0.030, 0.610,-0.035, 0.42,-0.075, 0.42,-0.090, 0.600,-0.052, 0.585,-0.03] }
        component Catch: Piece {
            id: sear
            required property real y
            position: Qt.vector3d(0.42, y, -0.11); swings: [20,12]; angles: "0,12,0"
            Extrusion { material: "steel"; width: 0.03; middle: sear.y; bevel: 0.004; outline: [0.27,-0.145, 0.27,-0.115, 0.43,-0.095, 0.43,-0.125] }
        }
        Catch { id: rightSear; y: -0.045 }
        Catch { id: leftSear; y: 0.045 }
    }

    SlidingPart { // the lever lets them go, and the hand opens them
        id: barrels
        mass: 1.4; allAngles: "0,60,0"
        fittedAt: "-0.34,0,-0.13"; seatRadius: 0.8
        Stretch { name: "Open"; turnsTo: "0,23,0"; fingerWay: "0,0,-0.2"; time: 0.35; returnsWhen: !barrelUp.throwing && !barrelDown.throwing
                && (barrels.out > 0.5 || (barrelUp.roundOut < 0.325 && barrelDown.roundOut < 0.425)) } // shells that stand out keep them open
        Stretch { to: "-0.54,0,-0.23"; turnsTo: "0,23,0"; when: handguard.Off; letGo: Stretch.Onward; staysWhen: barrels.out < 0.5 } // let go further out, it comes off
        lockedWhen: barrels.On && !barrels.held; pushedOutWhen: barrelsLock.held
        closesWhen: !barrelsLock.held
        sounds: "latchHeavy"; soundOut: "rodOut"; soundIn: "rodIn"
        Lathe { axis: 0.062; profile: [0.0,0.050, 0.0,0.066, -0.10,0.068, -0.60,0.060, -3.63,0.053, -3.63,0.046] }
        Lathe { axis: -0.062; profile: [0.0,0.050, 0.0,0.066, -0.10,0.068, -0.60,0.060, -3.63,0.053, -3.63,0.046] }
        Block { width: 0.070; bevel: 0.003; corners: [-3.62,-0.030, -0.60,0.030] } // ribs close the gap between them
        Extrusion { width: 0.050; bevel: 0.004; outline: [0.0,0.120, 0.0,0.150, -3.62,0.148, -3.62,0.138, -0.10,0.138] } // ventilated rib on its posts
        // no light falls through its narrow vents
        Extrusion { material: "engraved"; width: 0.010; bevel: 0; outline: [-1.30,0.11, -1.30,0.142, -3.60,0.142, -3.60,0.11] }
        Block { material: "polymer"; width: 0.024; bevel: 0.003; corners: [-0.36,0.11, -0.30,0.14]; count: 17; step: "-0.20,0,0" }
        Extrusion { material: "engraved"; width: 0.046; bevel: 0; outline: [-0.02,0.1495, -0.02,0.1508, -3.60,0.1488, -3.60,0.1475] }
        Pin { material: "brass"; x: -3.56; z: 0.158; radius: 0.012; length: 0.024 } // bead
        // lumps
        Extrusion { material: "steel"; width: 0.110; bevel: 0.008; round: 0.015
            outline: [-0.005,-0.11, -0.005,-0.195, -0.05,-0.195, -0.055,-0.165, -0.11,-0.165, -0.115,-0.195, -0.28,-0.190, -0.30,-0.14, -0.38,-0.135,
                -0.42,-0.09] }
        DrivenPlate { id: leftEjector; by: barrelUp.ejectorOut; at: "0,0.053,0.06"; slidesBy: "0.085,0,0"; material: "blued"; width: 0.014
            outline: [-0.30,0.045, -0.30,0.065, 0.0,0.065, 0.0,0.020, -0.012,0.020, -0.012,0.045] }
        DrivenPlate { id: rightEjector; by: barrelDown.ejectorOut; at: "0,0.053,-0.06"; slidesBy: "0.085,0,0"; material: "blued"; width: 0.014
            outline: [-0.30,-0.065, -0.30,-0.045, -0.012,-0.045, -0.012,-0.020, 0.0,-0.020, 0.0,-0.065] }
        DrivenPlate { // the ejectors' sears, which the wide open barrels trip
            by: barrelUp.ejectorOut; led: [0,0, 0.05,1]; at: "-0.4,0.046,0.03"; swings: [10,18]
            material: "blued"; width: 0.012; outline: [-0.41,0.022, -0.41,0.034, -0.315,0.046, -0.305,0.036, -0.33,0.028]
        }
        DrivenPlate { by: barrelDown.ejectorOut; led: [0,0, 0.05,1]; at: "-0.4,0.046,-0.03"; swings: [18,10]; material: "blued"; width: 0.012
            outline: [-0.41,-0.022, -0.41,-0.034, -0.315,-0.046, -0.305,-0.036, -0.33,-0.028] }
        Driven { // as far as the hand needs
            id: extractor
            by: barrels.out; led: [0.2,0, 0.9,1]; ledBack: [0.2,0, 0.9,1]; soundBack: "latchHeavy" // the barrels knock, wide open
            position: "0,0,0"; slidesTo: "0.045,0,0"
            Node { id: star; position: "0,0,0" }
        }
        component EjectorScrew: Dial { // turned across, that ejector only lifts its shell
            id: disc
            required property real z
            settings: 2; turns: 90; toAndFro: true; about: "0,1,0"
            lockedWhen: !(handguard.Off || barrels.out > 0.5); onlyForFiring: true
            position: Qt.vector3d(-0.16, 0.060, z); homeAngles: "0,20,0"; endAngles: "0,380,0"; angles: "0,80,0"; soundToggle: "screwClick"
            Pin { x: -0.16; z: disc.z; radius: 0.024; from: 0.060; to: 0.072 }
            Block { material: "engraved"; width: 0.003; middle: 0.0715; bevel: 0; corners: [-0.182,disc.z - 0.003, -0.138,disc.z + 0.003] }
            TouchBox { position: Qt.vector3d(-0.16, 0, disc.z); size: "0.08,0.18,0.08" } // also from the other side
        }
        EjectorScrew { id: leftEjectorScrew; z: 0.062 }
        EjectorScrew { id: rightEjectorScrew; z: -0.062 }
        Chambers {
            id: rounds
            position: "0,0,0"
            count: 2; radius: 0.062; travel: 0.33; startsLoaded: [0, 1]
            passWhen: barrels.Off || (!barrels.On && barrels.out > 0.5); inLineWhen: barrels.On; star: star
            breechOpen: barrels.out; renewsWhen: !barrels.On; renewsAll: true; sparesAt: "1.6,-0.10,-1.3"; sparesStep: "0,0,-0.2"; seatRadius: 0.3
            bullet: bulletUp; muzzleSpeed: 500; dropsLive: 2.6; dropsFired: 5.5 // thrown by the ejectors
        }
    }

    SlidingPart { // the fore-end: it holds the barrels on their hinge, and its rods cock the hammers
        id: handguard
        fittedTo: barrels
        mass: 0.25; allAngles: "0,60,0"
        fittedAt: "-0.42,0,-0.10"; seatRadius: 0.5
        Stretch { name: "Open"; turnsTo: "0,28,0"; fingerWay: "0,0,-0.05" }
        Stretch { to: "-0.43,0,-0.15"; turnsTo: "0,28,0"; letGo: Stretch.Onward }
        lockedWhen: handguardLock.Holding && handguard.On && barrels.On; handsTo: barrels; handsWhen: handguard.On && !barrels.On
        fitsWhen: barrels.On; closesWhen: barrels.On
        soundUnlock: "soundUnlock"; soundFallDown: "fallWood"
        Node {
            id: foreEnd; material: "wood"
            Loft { oval: [0.45, 0.7, 0.7]; widths: [0.212, 0.212, 0.175]; widest: 0.75; bevel: 0.03; top: [-0.455,0.018, -1.55,0.008]
                bottom: [-0.455,-0.214, -0.95,-0.210, -1.30,-0.195, -1.55,-0.145] }
            Pressed { checkered: true; y: 0.10; bothSides: true; out: 0.003; soft: 0.006; round: 0.01
                outline: [-0.60,-0.040, -1.32,-0.040, -1.40,-0.090, -1.32,-0.145, -0.95,-0.170, -0.60,-0.175, -0.66,-0.108] }
        }
        // turns on the knuckle
        Extrusion { width: 0.206; bevel: 0.008; round: 0.02
            outline: [-0.346,0, -0.367,-0.020, -0.380,-0.045, -0.392,-0.064, -0.414,-0.092, -0.423,-0.125, -0.418,-0.160, -0.400,-0.190, -0.378,-0.211,
                -0.465,-0.215, -0.465,0] }
        // the latch lies in a plate, let into the wood
        Loft { material: "blued"; widths: [0.050, 0.066, 0.070, 0.070, 0.070, 0.066, 0.050]; oval: [1]; bevel: 0.002; top: [-0.85,-0.185, -1.19,-0.172]
            bottom: [-0.85,-0.2135, -0.95,-0.2125, -1.19,-0.2035] }
        // pushed back against the hammers' feet
        DrivenRod { id: hammerPushers; by: barrels.out; led: [0,0, 0.5,1]; at: "-0.42,0,-0.165"; slidesBy: "0.06,0,0"; middle: 0.045; bothSides: true; from: -0.85
            to: -0.40; radius: 0.012 }
        Release {
            id: handguardLock; handsTo: handguard
            lockedWhen: !handguard.On || !barrels.On
            position: "-0.92,0,-0.205"; swings: [20,34]; angles: "0,140,0"
            soundPressed: "latchLight"
            Loft { material: "blued"; widths: [0.030, 0.034, 0.030, 0.036, 0.034]; oval: [0.6]; bevel: 0.006; top: [-0.90,-0.195, -1.12,-0.186]
                bottom: [-0.90,-0.219, -1.00,-0.217, -1.09,-0.221, -1.12,-0.214] }
            TouchBox { position: "-1.02,0,-0.19"; size: "0.60,0.23,0.14" }
        }
    }

    Projectile {
        id: bulletUp
        barrelWay: Way { from: "-0.35,0,0.062"; to: "-3.63,0,0.06" }
        flash: flashUp
        Pin { material: "steel"; x: 0; z: 0; count: 9; step: "-0.012,0,0.004"; radius: 0.010; length: 0.024 } // shot
    }
    Projectile {
        id: bulletDown
        barrelWay: Way { from: "-0.35,0,-0.062"; to: "-3.63,0,-0.06" }
        flash: flashDown
        Pin { material: "steel"; x: 0; z: 0; count: 9; step: "-0.012,0,0.004"; radius: 0.010; length: 0.024 }
    }
    Izh27Barrel { id: barrelUp; chamber: 0; bullet: bulletUp; ejectsWhen: tipped && barrels.out > 0.9; setsWhen: leftEjectorScrew.notch < 1 }
    Izh27Barrel { id: barrelDown; chamber: 1; bullet: bulletDown; ejectsWhen: tipped && barrels.out > 0.9; setsWhen: rightEjectorScrew.notch < 1 }

    GameController {
        TakeApart {
            still: rounds.Empty
            Step { name: "unloaded"; reaches: rounds.Empty; still: !barrels.Off; shows: [barrelsLock, barrels, rounds] }
            Step { brings: handguard.Off; shows: [barrels, handguardLock, handguard]; through: [foreEnd, handguard] }
            Step { brings: barrels.Off; shows: [barrelsLock, barrels] }
        }
        PutTogether {
            still: rounds.Empty
            Step { brings: barrels.On }
            Step { brings: handguard.On && barrels.On; shows: [handguard, handguardLock] }
        }
        SeeThrough { level: 1; glass: [receiver, stock, foreEnd, action]; edges: handguard }
        SeeThrough { level: 2; glass: [handguard, barrels]; edges: [rightHammer, leftHammer, safety] }
    }
}
