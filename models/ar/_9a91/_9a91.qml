import Armourer

// 383 mm folded, 604 mm with the stock swung back over its top; the bore lies at z 0.02, the breech at x -0.1, the muzzle at -1.1.
// The cover is one with the stock's root: pressed there, it slides off to the rear, and takes the return spring along.
ModelScene {
    cartridge: "9x39"; material: "nitrided"
    RootDetail {
        id: receiver; material: "nitrided" // a matt enamel
        showsRightSide: true // there are handle, selector and ejection port
        Node {
            id: walls
            // pressed from sheet: bent in below, and again towards the cover; the right wall is lower where the handle runs
            component Wall: Moulded {
                whole: true; hollow: -10; thickness: 0.018; round: 0.010
                fields: [
                    { y: 0.087, edge: 0.024 },
                    { y: 0.076, edge: 0.006, soft: 0.016, outline: [-1,0.052, 2,0.052, 2,0.3, -1,0.3] },
                    { out: -0.014, soft: 0.022, round: 0.026, outline: [-0.135,-0.050, 0.415,-0.050, 0.415,0.004, -0.135,0.004] } ]
            }
            Wall { only: "left"; outline: [-0.30,-0.112, -0.30,0.09, 0.74,0.09, 0.74,-0.112] }
            Wall { only: "right"; outline: [-0.30,-0.112, -0.30,0.09, -0.12,0.09, -0.11,0.088, 0.55,0.088, 0.56,0.09, 0.74,0.09, 0.74,-0.112] }
            Pin { x: -0.255; z: 0.020; bevel: 0.005; radius: 0.014; length: 0.186; count: 2; step: "0,0,-0.086" } // rivets, which hold the breech block
            Block { width: 0.160; bevel: 0.001; corners: [-0.30,-0.1125, -0.088,-0.095] } // closed below, as far as the magazine
            Pin { x: -0.180; z: -0.023; bevel: 0.005; radius: 0.014; length: 0.186 }
            Pin { x: 0.33; z: -0.068; radius: 0.012; length: 0.190; count: 3; step: "0.15,0,0" }
            // rail for a sight
            Block { width: 0.02; middle: 0.097; round: 0.01; corners: [0.44,-0.05, 0.72,0.04]; slots: [0.52,-0.005, 0.64,-0.005, 0.03] }
            Marking { text: "9А-91   9×39   АС 0418"; x: 0.10; y: 0.0885; z: 0.028; height: 0.020 }
            Marking { material: "white"; text: "АВ"; x: 0.435; y: -0.0875; z: 0.028; height: 0.014 }
            Marking { material: "white"; text: "П"; x: 0.428; y: -0.0875; z: -0.005; height: 0.014 }
            Marking { material: "white"; text: "ОД"; x: 0.430; y: -0.0875; z: -0.064; height: 0.014 }
        }
        // the magazine's shaft
        Extrusion { width: 0.012; middle: 0.077; bothSides: true; bevel: 0.004; round: 0.012
            outline: [-0.088,-0.10, -0.080,-0.146, 0.250,-0.146, 0.258,-0.10] }
        Node {
            id: triggerHousing
            Block { width: 0.14; bevel: 0.006; corners: [0.27,-0.115, 0.74,-0.10] }
            // trigger guard
            Strip { width: 0.09; thickness: 0.018; round: 0.06; path: [0.29,-0.115, 0.315,-0.135, 0.335,-0.25, 0.50,-0.255, 0.56,-0.19, 0.575,-0.115] }
        }
        KalashnikovGrip { id: grip; x: -0.28; z: 0.02; size: 0.86; upright: 0.09 }
        Block { width: 0.13; bevel: 0.006; corners: [0.735,-0.006, 0.80,0.066] } // in which the cover's button sits
        // breech and feed ramp
        Extrusion { id: breech; width: 0.138; material: "steel"; outline: [-0.30,-0.105, -0.30,0.085, -0.105,0.085, -0.105,-0.02, -0.08,-0.045, -0.08,-0.105] }
        Node { id: port; position: "0.16,-0.05,0.08"; angles: "53,304,0" } // cases fly along its z axis
        Node {
            id: barrel
            Lathe { axis: 0.02; profile: [-0.11,0.05, -0.30,0.05, -0.32,0.040, -0.98,0.038, -0.98,0.033, -1.10,0.033, -1.10,0.0235] }
            Lathe { axis: 0.145; profile: [-0.30,0.036, -0.30,0.044, -0.78,0.044, -0.78,0.036] } // gas tube
            Extrusion { width: 0.095; bevel: 0.012; round: 0.015; outline: [-0.72,-0.03, -0.72,0.185, -0.82,0.185, -0.875,0.10, -0.875,-0.03] } // gas block
            // front sight upon it
            KalashnikovFrontSight { x: -0.775; foot: 0.13 }
            Milled { nose: 100; round: 0.016; corners: 0.008; bevel: 0.004; section: [0.084,0.085, 0.084,0.160, 0.052,0.206, 0.030,0.214]
                outline: [-0.303,0.085, -0.303,0.214, -0.205,0.214, -0.205,0.085] }
            // rear sight: two leaves between ears, on a foot that reaches back over the cover. It looks out between the folded stock's arms
            EaredSight { x: -0.228; low: 0.212; foot: 0.234; top: 0.300; wide: 0.040; half: 0.036; spread: 3 }
        }

        Piece { // magazine catch
            id: magazineCatch
            position: "0.275,0,-0.09"; swings: [100,80]; angles: "0,100,0"
            Strip { width: 0.05; thickness: 0.018; round: 0.03; path: [0.272,-0.08, 0.275,-0.14, 0.285,-0.20] }
        }
        Trigger {
            id: trigger
            position: "0.43,0,-0.08"; swings: [187,160]; blockedFraction: 0.15; resets: 0.33
            blockedWhen: selector.Safe; pushedFraction: 0.59; pushedBack: hammer.Fallen && hammer.back > 0.65 && hammer.back < 0.84
            Extrusion { width: 0.045; round: 0.02
                outline: [0.35,-0.07, 0.49,-0.07, 0.49,-0.090, 0.458,-0.12, 0.452,-0.16, 0.438,-0.20, 0.400,-0.246, 0.374,-0.237, 0.402,-0.195, 0.410,-0.155,
                    0.395,-0.11, 0.35,-0.09] }
        }
        Toggle { // up automatic fire, level safe, down single shots
            id: selector
            position: "0.60,-0.09,-0.03"
            Notch { name: "Auto"; at: 60 }
            Notch { name: "Safe"; at: 40; when: carrier.back < 0.3 || carrier.Off } // or the handle stands there
            Notch { name: "Single"; at: 20 }
            soundToggle: "latchHeavy"
            Extrusion { width: 0.014; middle: -0.102; bevel: 0.003; round: 0.012
                outline: [0.618,-0.052, 0.629,-0.030, 0.617,-0.006, 0.486,0.050, 0.474,0.029, 0.585,-0.055] }
            // bent out for the thumb
            Extrusion { width: 0.036; middle: -0.114; round: 0.009; outline: [0.520,0.037, 0.477,0.056, 0.464,0.032, 0.506,0.012] }
            Pin { x: 0.60; z: -0.03; bevel: 0.003; profile: [-0.120,0, -0.120,0.016, -0.110,0.016, -0.110,0.027, -0.07,0.027, -0.07,0] }
            TouchBox { position: "0.55,0,0.0"; size: "0.18,0.25,0.11" } // also through the walls: it may lie on this side
        }
        DrivenPlate { // holds the hammer until the carrier has come home and presses it down
            id: autoSear; by: carrier.back; led: [0.02,1, 0.12,0]; at: "0.5,0.05,-0.06"; swings: [20,8]
            width: 0.014; outline: [0.44,-0.08, 0.44,0.0, 0.46,0.0, 0.52,-0.05, 0.52,-0.08]
        }
        DrivenPlate { // goes with the trigger, and holds the hammer after a single shot
            id: backSear; by: trigger.pulled; led: [0,0, 0.65,1]; when: selector.Single; at: "0.43,0.03,-0.07"; swings: [180,165]
            width: 0.014; outline: [0.35,-0.06, 0.35,-0.04, 0.45,-0.045, 0.45,-0.085, 0.41,-0.085]
        }
        SelectiveHammer {
            id: hammer
            pinX: 0.34; pinZ: -0.07; scale: 0.85; strikesWhen: bolt.On && cover.On
            wound: false; sprungWhen: cover.On || 0.06; loweredWhen: !cover.On // nothing presses its spring then
            Node { id: hammerHook; position: "0.33,0,0.015" }
        }
        Pin { material: "steel"; x: 0.715; z: -0.02; bevel: 0.002; radius: 0.010; length: 0.15 }
        DrivenRod { // the hammer's spring on its bar, which points at the hammer wherever that is
            id: hammerBar; follows: hammerHook; at: "0.715,0,-0.02"; angles: "0,270,0"
            bevel: 0.002; profile: [0.735,0, 0.735,0.007, 0.705,0.007, 0.705,0.018, 0.698,0.018, 0.698,0.007, 0.50,0.007, 0.50,0]
            Spring { from: 0.365; to: 0.697; axis: -0.02; radius: 0.013; wire: 0.006; turns: 18; pressedBy: hammerHook }
        }
        DrivenRod { // a plunger in the selector's notches
            id: selectorPlunger; by: selector.notchesTurned; led: [0,0, 0.5,1, 1,0, 1.5,1, 2,0]; at: "0.655,-0.06,-0.03"; slidesBy: "0.02,0,0"
            bevel: 0.002; profile: [0.625,0, 0.632,0.008, 0.67,0.008, 0.67,0]
        }
        Spring { from: 0.67; to: 0.735; axis: -0.03; middle: -0.06; radius: 0.006; wire: 0.004; turns: 7; pressedBy: selectorPlunger }
    }

    KalashnikovMagazine { // pressed from sheet steel, and straight
        id: magazine; material: "nitrided"; mass: 0.2; latches: magazineCatch
        x: -0.11; rocks: 20; capacity: 20; pitch: 0.028; side: 0.025; bend: 0; room: 1.5; followerMaterial: "polymer"
        soundIn: "magazineInSteel"; soundOut: "magazineOutSteel"; soundFallDown: "fallSteelLight"
        MagazineBox { wide: 0.135; back: [0.237,-0.045, 0.237,-0.36, 0.237,-0.665]; front: [-0.065,-0.045, -0.065,-0.36, -0.065,-0.665]; ribs: [0.29, 0.71]
            rib: 0.078; out: 0.007; plain: 0.24; plate: 0 }
        Block { material: "blued"; width: 0.08; bevel: 0.004; corners: [-0.098,-0.075, -0.055,-0.045] } // carries the hook
        FloorPlate { material: "nitrided"; front: "-0.065,-0.665"; back: "0.237,-0.665"; wide: 0.142; thick: 0.025; hole: 0 }
    }

    // --- muzzle and handguards ---

    MuzzleDevice { // a nut that guards the thread, and keeps the handguards on
        id: nut; material: "nitrided"
        mass: 0.05
        fittedAt: "-1.0,0,0.02"
        Stretch { name: "OnThread"; to: "-1.08,0,0.02"; turnsTo: "720,0,0"; byItself: true; time: 0.5 }
        Stretch { to: "-1.28,0,0.02" }
        fitsWhen: silencer.Off; closesWhen: !handguardLeft.Sliding && !handguardRight.Sliding
        sounds: "screw"
        Lathe { axis: 0.02; flutes: 14; depth: 0.005; profile: [-0.93,0.034, -0.93,0.068, -0.99,0.068, -0.99,0.034] }
        Lathe { axis: 0.02; profile: [-0.99,0.034, -0.99,0.056, -1.10,0.054, -1.115,0.046, -1.115,0.026] }
    }
    Silencer {
        id: silencer
        from: -0.93; to: -2.12; axis: 0.02
        lockedWhen: silencer.Sliding && carrier.fliesBack
        Stretch { to: "-1.25,0,0.02" }
        fitsWhen: nut.Off; closesWhen: !handguardLeft.Sliding && !handguardRight.Sliding
        thrownOffWhen: bullet.leaves && silencer.Sliding // half off, a shot blows it away
    }
    component Half: SlidingPart { // one on either side of the barrel
        id: half; material: "polymer"
        property real side: 1
        mass: 0.08
        fittedAt: Qt.vector3d(-0.60, 0.05 * half.side, 0.02)
        Stretch { to: Qt.vector3d(-1.15, 0.05 * half.side, 0.02); turnsTo: Qt.vector3d(0, 0, 6 * half.side); letGo: Stretch.Onward }
        freeWhen: !nut.On && !nut.OnThread && !silencer.On && !silencer.OnThread // unscrewed, they may still be on the barrel
        Milled { // a broad shell below, in which the hand lies, and a slimmer one above, which covers the gas tube
            only: half.side > 0 ? "left" : "right"; thickness: 0.014; round: 0.010; corners: 0.012; bevel: 0.005
            section: [0.020,-0.100, 0.082,-0.098, 0.102,-0.070, 0.102,0.046, 0.087,0.060, 0.087,0.165, 0.066,0.186, 0.030,0.194]
            outline: [-0.302,-0.100, -0.302,0.194, -0.60,0.194, -0.71,0.098, -0.925,0.086, -0.925,-0.042, -0.80,-0.050, -0.70,-0.100]
        }
        Pressed { y: 0.102 * half.side; line: [-0.37,-0.040, -0.70,-0.040]; width: 0.018; out: -0.008; soft: 0.005; count: 3; step: "0,0,0.034" }
        Block { width: 0.066; middle: 0.034 * half.side; bevel: 0; corners: [-0.306,0.174, -0.606,0.183] } // its ceiling
    }
    Half { id: handguardLeft }
    Half { id: handguardRight; side: -1 }

    // --- what runs in the receiver ---

    Carrier {
        id: carrier; material: "parkerised"
        allAngles: "0,90,0"; mass: 0.35
        stroke: Way { from: "-0.10,0,0.145"; to: "0.33,0,0.145" }
        rate: 700; sprungWhen: cover.On
        RearStop { at: -0.04; when: selector.Safe }
        fittedAt: "0.33,0,0.145"; Stretch { to: "0.95,0,0.145"; letGo: Stretch.Onward } // out of the open rear end
        freeWhen: cover.Off; thrownOffWhen: carrier.hitsRear && cover.Off; fitsWhen: bolt.On && !selector.Safe
        soundFallDown: "fallSteelHeavy"
        Extrusion { width: 0.122; bevel: 0.006; round: 0.01; outline: [-0.10,0.075, -0.10,0.122, 0.30,0.122, 0.30,0.08, 0.26,0.075] }
        Extrusion { width: 0.090; bevel: 0.015; round: 0.02; outline: [-0.10,0.10, -0.10,0.175, -0.08,0.185, 0.30,0.185, 0.30,0.10] }
        Lathe { axis: 0.145; profile: [-0.09,0.028, -0.58,0.024, -0.66,0.024, -0.66,0.035, -0.69,0.035, -0.69,0.029, -0.71,0.029, -0.71,0.035, -0.75,0.035,
                -0.75,0] }
        Node { // what sticks out is no part of its body, or it would lie askew
            BoltSleeve { from: 0.10; to: 0.23 }
        }
        DrivenPlate { // folded up against it, the handle catches on nothing; a hand turns it out
            id: charger; by: carrier.held || carrier.Off; at: "0.06,-0.075,0.12"; homeAngles: "270,0,0"; endAngles: "350,0,0"
            material: ""; width: 0.038; middle: -0.113; bevel: 0.017; round: 0.01
            outline: [0.042,0.105, 0.040,0.168, 0.044,0.183, 0.052,0.191, 0.060,0.193, 0.068,0.191, 0.076,0.183, 0.080,0.168, 0.078,0.105]
            Pin { x: 0.06; z: 0.12; bevel: 0.006; profile: [-0.137,0, -0.137,0.024, -0.085,0.026, -0.085,0] }
        }
    }
    KalashnikovBolt {
        id: bolt
        rear: 0.28; struckAt: 0.30; tail: 0.30
        fittedTo: carrier; led: [0,1, 0.21,0]; turns: [0.07,1, 0.21,0]
        slidesOut.letGo: Stretch.Onward; slidesOut.staysWhen: bolt.out < 0.32 // let go further out, it comes off
        fittedAt: "-0.19,0,0.02"
        Block { width: 0.03; bevel: 0.006; round: 0.010; corners: [-0.085,-0.038, -0.035,0.078] } // four locking lugs
    }

    // --- the cover, with spring and stock ---

    Release { // at the stock's root: pressed, it lets the cover go, and the finger draws that off
        id: rootLock
        lockedWhen: !cover.On
        handsTo: cover; handsWhen: cover.On && !carrier.fliesBack && !stock.Open
        position: "0.78,0,0.03"; slidesTo: "0.75,0,0.03"
        soundPressed: "latchHeavy"
        Pin { x: 0.765; z: 0.03; radius: 0.028; length: 0.2 }
    }
    DrawnPart {
        id: cover; material: "nitrided"
        mass: 0.4
        fittedAt: "0.30,0,0.10"; drawnTo: "0.85,0,0.10"; letGo: Stretch.Onward; time: 0.3 // its spring throws it off
        leavesWhen: cover.heldThroughOther; fitsWhen: carrier.On
        givesWay: 0.05; seatRadius: 0.2; sounds: "cover"
        Sheet { from: -0.20; to: 0.74; round: 0.05; path: [-0.091,0.145, -0.091,0.165, -0.055,0.205, 0.055,0.205, 0.091,0.165, 0.091,0.095] }
        Block { width: 0.012; middle: -0.091; bevel: 0.003; corners: [-0.20,0.095, -0.12,0.165] } // between them cases fly out
        // the handle runs below the port
        Extrusion { width: 0.012; middle: -0.091; bevel: 0.003
            outline: [0.27,0.146, 0.27,0.165, 0.74,0.165, 0.74,0.066, 0.565,0.066, 0.555,0.074, 0.545,0.146] }
        Block { width: 0.004; middle: -0.080; bevel: 0; corners: [0.275,0.085, 0.56,0.15] } // a plate closes the handle's slot behind it
        Block { material: "engraved"; width: 0.004; middle: -0.066; bevel: 0; corners: [-0.13,0.128, 0.29,0.155] } // the slot above the carrier
        Node {
            id: stockRoot
            Extrusion { width: 0.17; bevel: 0.012; round: 0.02
                outline: [0.735,-0.105, 0.735,0.20, 0.795,0.197, 0.818,0.165, 0.815,0.12, 0.795,0.06, 0.795,-0.06, 0.775,-0.105] }
            Block { width: 0.11; bevel: 0.006; corners: [0.66,0.10, 0.74,0.185] } // in which the spring sits
        }
        Spring { from: 0.0; to: 0.70; axis: 0.145; radius: 0.022; wire: 0.008; turns: 28; pressedBy: springEnd }
        Node { Rod { material: "steel"; axis: 0.145; from: 0.35; to: 0.70; radius: 0.012 } } // its rod stays solid when the cover is glass
        DrivenRod { id: springEnd; follows: carrier; followsWhen: cover.On; at: "0,0,0.145"; slidesBy: "0.45,0,0"; from: 0.0; to: 0.015; radius: 0.026 }
        // holds the stock at either end of its way
        DrivenPlate { by: stock.held || rootLock.held; at: "0.79,0,0.105"; swings: [20,32]; width: 0.05
            outline: [0.775,0.095, 0.775,0.165, 0.79,0.175, 0.80,0.155, 0.80,0.095] }
        FoldingPart { // over the top, to the front
            id: stock
            lockedWhen: stock.Open && !optics.Off; blocked: !optics.Off
            handsTo: cover; handsWhen: !cover.On
            swungForPicture: true
            position: "0.78,0,0.165"; swings: [100,279]; fingerWay: "1.8,0,0.6"; sounds: "stockFold"
            Strip { width: 0.016; middle: 0.086; bothSides: true; thickness: 0.048; round: 0.04; path: [0.78,0.165, 0.72,0.200, -0.29,0.212] }
            Pressed { y: 0.094; bothSides: true; line: [0.68,0.202, -0.24,0.2115]; width: 0.020; out: -0.006; soft: 0.006 } // its arms are channels
            Pin { x: 0.78; z: 0.165; radius: 0.016; length: 0.196 }
            Pin { x: 0.12; z: 0.218; radius: 0.012; length: 0.176 }
            DrivenPlate { // lies flat upon it, and swings out as that opens
                id: stockButt; by: stock.openFraction; led: [0,0, 0.6,1]; at: "-0.28,0,0.222"; swings: [104,14]; material: ""; width: 0.15
                outline: [-0.02,0.240, -0.02,0.265, 0.065,0.259, 0.148,0.250, 0.148,0.225]
                // a frame, bent for the shoulder
                Extrusion { width: 0.020; middle: 0.065; bothSides: true; round: 0.02
                    outline: [-0.306,0.212, -0.308,0.236, -0.25,0.252, -0.17,0.261, -0.08,0.264, 0.02,0.262, 0.10,0.255, 0.150,0.247, 0.150,0.222, 0.10,0.222,
                        0.0,0.219, -0.10,0.218, -0.24,0.214] }
                Block { width: 0.15; bevel: 0.004; round: 0.004; corners: [-0.306,0.214, -0.292,0.238] }
                Pin { x: -0.28; z: 0.222; radius: 0.015; length: 0.192 }
            }
        }
    }

    SideScope { id: optics }

    Cases {}
    FlyingBullet { id: bullet; from: "-0.28,0,0.02"; to: "-1.10,0,0.02" }
    Flash {
        id: flash
        soundDefault: "shotRifle"
        bare: Particles {}
        silenced: Particles { position: "-2.12,0,0.02"; angles: "0,180,0"; size: 0.2; smoke: 0.6 }
    }
    Feed {
        id: feed; face: bolt.face
        ramp: "0.14,0,-0.02"; ejectsAt: 0.20; rampAngle: "0,7,0"; muzzleSpeed: 300
    }
    AmmoBox { position: "1.9,-0.07,-1.5" }

    GameController {
        assembledWhen: nut.On || silencer.On
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: [carrier, bolt] }
            Step { name: "handguards off"; brings: nut.Off && handguardLeft.Off && handguardRight.Off }
            Step { brings: cover.Off; shows: [rootLock, cover]; through: [stockRoot, walls] }
            Step { brings: carrier.Off && bolt.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: carrier.On && bolt.On }
            Step { brings: cover.On }
            Step { brings: handguardLeft.On && handguardRight.On && nut.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, walls, grip]; edges: [breech, magazine, handguardLeft, handguardRight, cover, stockRoot, silencer] }
        SeeThrough { level: 2; glass: [breech, magazine, handguardLeft, handguardRight, cover, stockRoot, silencer]
            edges: [barrel, triggerHousing, baffles, carrier, charger, bolt, selector, stock] }
    }
}
