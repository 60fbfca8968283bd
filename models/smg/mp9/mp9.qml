import Armourer

// 523 mm with the stock open, from muzzle (x -0.80) to butt. The bore lies at z 0, the closed bolt's face at x -0.12. The
// barrel turns out of its lugs as the bolt starts back.
ModelScene {
    cartridge: "9x19"
    RootDetail {
        id: receiver; material: "polymer"
        Node { // one shell with both grips
            id: shell
            Milled { // a straight body whose lower edges are planed off
                nose: 100; corners: 0.020; bevel: 0.008; section: [0.060,-0.146, 0.089,-0.106, 0.089,-0.004, 0.080,0.012]
                outline: [-0.70,0.008, 0.72,0.008, 0.72,-0.03, 0.66,-0.09, 0.42,-0.122, 0.30,-0.142, -0.69,-0.135, -0.705,-0.05]
                cuts: [0.44,0.068,-0.125, 0.66,0.068,-0.096, 0.54,0.089,-0.078,  -0.62,0.089,0, -0.62,0.089,0.1, -0.705,0.074,0]
            }
            Loft { // a front grip, whose foot keeps the hand from the muzzle
                widths: [0.168, 0.164, 0.158, 0.156]; oval: [0.35, 0.55, 0.6]; bevel: 0.022
                top: [-0.40,-0.09, -0.455,-0.16, -0.474,-0.24, -0.486,-0.31, -0.520,-0.40, -0.556,-0.47, -0.588,-0.545]
                bottom: [-0.698,-0.09, -0.692,-0.16, -0.689,-0.24, -0.694,-0.32, -0.712,-0.41, -0.740,-0.49, -0.785,-0.560]
            }
            Loft { // the pistol grip, which takes the magazine
                widths: [0.174, 0.176, 0.186, 0.188, 0.182]; oval: [0.2, 0.45, 0.55, 0.5]; bevel: 0.018
                top: [0.46,-0.09, 0.310,-0.140, 0.240,-0.205, 0.219,-0.28, 0.228,-0.37, 0.252,-0.48, 0.280,-0.615]
                bottom: [-0.09,-0.09, -0.055,-0.18, -0.038,-0.27, -0.020,-0.38, 0.000,-0.49, 0.030,-0.635]
            }
            Extrusion { // the guard flows into both
                width: 0.114; bevel: 0.008; round: 0.05
                outline: [-0.56,-0.115, -0.56,-0.345, -0.50,-0.352, -0.43,-0.362, -0.11,-0.362, -0.05,-0.350, 0.03,-0.30, 0.03,-0.115]
                holes: [-0.440,-0.130, -0.452,-0.185, -0.462,-0.265, -0.450,-0.305, -0.405,-0.322, -0.120,-0.322, -0.062,-0.300, -0.050,-0.245,
                    -0.068,-0.180, -0.095,-0.130]
            }
            // roughened where the hands lie
            Pressed { material: "stippled"; y: 0.092; bothSides: true; out: 0.0035; soft: 0.005; round: 0.04
                outline: [0.015,-0.225, 0.175,-0.225, 0.172,-0.30, 0.184,-0.40, 0.226,-0.585, 0.062,-0.592, 0.030,-0.40] }
            Pressed { material: "stippled"; y: 0.080; bothSides: true; out: 0.0035; soft: 0.005; round: 0.04
                outline: [-0.655,-0.190, -0.518,-0.190, -0.530,-0.320, -0.605,-0.490, -0.700,-0.495, -0.664,-0.360] }
            Block { material: "engraved"; width: 0.170; bevel: 0; corners: [-0.69,0.002, 0.715,0.018] } // the dark in the joint below the cover
            Pressed { y: 0.088; bothSides: true; line: [-0.27,-0.075, -0.19,-0.075]; width: 0.058; out: -0.010; soft: 0.006 } // in it the selector slides
            // in it lies the bolt's catch
            Pressed { y: 0.088; outline: [0.000,-0.072, 0.000,-0.012, 0.120,-0.012, 0.262,-0.024, 0.262,-0.068]; round: 0.022; out: -0.010 }
            Pin { material: "blued"; x: 0.275; z: -0.090; radius: 0.012; length: 0.182 } // the sear's axis
        }
        Marking { text: "B&T  MP9"; x: -0.42; z: -0.045; y: 0.089; height: 0.02 }
        Marking { text: "9 x 19"; x: -0.07; z: -0.045; y: 0.089; height: 0.015 }
        Node { id: port; position: "0.02,-0.09,0.06"; angles: "320,0,0" }
        Node { id: springRest; position: "0.64,0,0.0" }
        Release { // it lets the bolt run forward, out of the cover's way
            id: barrelGuideLock
            staysInWhen: bolt.Leaving && !cover.Off // the bolt keeps it pressed
            position: "-0.60,0.085,-0.02"; slidesTo: "-0.60,0.055,-0.02"
            Pin { material: "blued"; x: -0.60; z: -0.02; profile: [0.07,0, 0.07,0.024, 0.098,0.022, 0.098,0] }
            TouchBox { position: "-0.60,0.12,-0.02"; size: "0.16,0.04,0.14" }
        }
        Toggle { // a button above the trigger
            id: selector; material: "polymer"
            position: "-0.24,0.08,-0.075"; slidesFrom: "-0.27,0.08,-0.075"; slidesTo: "-0.19,0.08,-0.075"
            Notch { name: "Auto"; at: 0 }
            Notch { name: "Single"; at: 0.5 }
            Notch { name: "Safe"; at: 1 }
            Pin { x: -0.27; z: -0.075; profile: [0.07,0, 0.07,0.022, 0.096,0.02, 0.096,0] }
            Pin { x: -0.27; z: -0.075; profile: [-0.096,0, -0.096,0.02, -0.07,0.022, -0.07,0] } // on either side
            TouchBox { position: "-0.27,0.09,-0.075"; size: "0.1,0.06,0.08" }
            TouchBox { position: "-0.27,-0.09,-0.075"; size: "0.1,0.06,0.08" }
        }
        Marking { material: "white"; text: "F     1     S"; x: -0.230; z: -0.030; y: 0.0895; height: 0.016 }
        Marking { material: "white"; text: "S     1     F"; x: -0.230; z: -0.030; y: -0.0895; height: 0.016 }
        Trigger { // it slides, with a blade in its face
            id: trigger
            blockedWhen: selector.Safe; blockedFraction: 0.25
            disconnectsWhen: selector.Single && !bolt.Closed
            position: "-0.16,0,-0.22"; slidesTo: "-0.12,0,-0.22"; fingerWay: "0.1,0,0"
            Extrusion { material: "polymer"; width: 0.05; bevel: 0.010; round: 0.04
                outline: [-0.205,-0.092, -0.186,-0.20, -0.207,-0.28, -0.186,-0.292, -0.142,-0.22, -0.128,-0.092] }
            DrivenPlate { id: safetyBlade; by: trigger.held; at: "-0.18,0,-0.16"; swings: [6,0]; material: "polymer"; width: 0.018
                outline: [-0.205,-0.16, -0.198,-0.20, -0.203,-0.245, -0.185,-0.25, -0.17,-0.16] }
        }
        Spring { from: -0.13; to: -0.06; axis: -0.107; radius: 0.012; wire: 0.004; turns: 8; pressedBy: trigger }
        DrivenPlate { // once a single shot has gone it rises again, though the trigger is still back
            id: sear; by: trigger.onSear; at: "0.235,0,-0.095"; swings: [30,23]; width: 0.05; outline: [0.155,-0.11, 0.155,-0.08, 0.355,-0.075, 0.355,-0.105]
            Node { id: searNose; position: "0.17,0,-0.11" }
        }
        UprightCoil { position: "0.17,0,-0.11"; height: 0.04; pressedBy: searNose }
        DrivenPlate { // past the magazine
            id: controlLever; by: trigger.pulled; at: "0.2,0.069,-0.08"; swings: [30,24]; width: 0.014
            outline: [-0.14,-0.10, -0.14,-0.08, 0.30,-0.07, 0.30,-0.095]
            Pin { x: 0.285; z: -0.082; radius: 0.01; from: 0; to: 0.07 }
        }
        BoltCatchPlate {
            id: slideStop; at: "0.22,0.08,-0.04"; swings: [40,28]
            material: "blued"; width: 0.020; middle: 0.094; bevel: 0.006; round: 0.018
            outline: [0.018,-0.060, 0.018,-0.022, 0.110,-0.022, 0.244,-0.032, 0.244,-0.056]
        }
        SelectiveHammer { id: hammer; pinX: 0.36; pinZ: -0.09; scale: 0.9; apart: Hammer.Cocked; strikesWhen: cover.On }
        SelectiveSears { id: searAuto; pinX: 0.36; pinZ: -0.09; scale: 0.9 }
        MagazineCatchKnob { id: magazineCatch; at: "-0.035,0.07,-0.20"; slidesBy: "0,-0.015,0"; material: "polymer"; checkered: true
            profile: [0.05,0, 0.05,0.026, 0.088,0.024, 0.088,0] }
    }
    FoldingPart { // folded, it lies along the right side
        id: stock; material: "polymer"
        onlyForFiring: true; startsOpen: true
        position: "0.73,-0.085,-0.03"; homeAngles: "0,0,184"; endAngles: "0,0,0"; sounds: "stockFold"
        Extrusion { width: 0.09; bevel: 0.01; round: 0.02; outline: [0.70,-0.085, 0.70,0.022, 0.79,0.020, 0.815,0.008, 0.815,-0.045, 0.79,-0.070] }
        HeldButton { id: stockLock; by: stock.held; led: [0,0, 1,1]; ledBack: [0,0, 1,1]; soundBack: "latchLight"; x: 0.755; z: -0.03; radius: 0.026; from: 0.025; to: 0.063 }
        Extrusion { // a slender strut that forks before the butt plate; channels on its sides save weight
            width: 0.07; bevel: 0.022; round: 0.03
            outline: [0.74,-0.050, 0.74,0.014, 1.70,0.046, 1.785,0.046, 1.785,-0.40, 1.725,-0.40, 1.26,-0.042]
            holes: [1.345,-0.018, 1.718,-0.006, 1.718,-0.322]
        }
        Pressed { y: 0.035; bothSides: true; line: [0.87,-0.016, 1.68,0.018]; width: 0.014; out: -0.008; soft: 0.006 }
        Pressed { y: 0.035; bothSides: true; line: [1.345,-0.068, 1.700,-0.340]; width: 0.014; out: -0.008; soft: 0.006 }
        Block { material: "rubber"; width: 0.09; bevel: 0.01; round: 0.03; corners: [1.76,-0.39, 1.80,0.05] }
    }

    RaisedWeapon { when: stock.Folded && !receiver.turnedOver; by: 0.14 } // it then lies on the folded stock
    RaisedWeapon { when: stock.openFraction && stock.foldedFraction && !receiver.turnedOver; by: 2 } // the stock swings through below

    BoxMagazine {
        id: magazine; material: "polymer"
        tableAt: "-0.95,0,-1.08"; mass: 0.15
        lips: "0.12,0,-0.075"; capacity: 30; pitch: 0.029; side: 0.020; lean: 8; room: 1
        fittedAt: "0.10,0,-0.35"
        Stretch { to: "0.18,0,-0.90" }
        sounds: "polymerMagazine"
        // its rounds can be counted
        Extrusion { material: "smoked"; width: 0.004; middle: 0.060; bothSides: true; bevel: 0.001
            outline: [-0.033,-0.10, 0.094,-0.99, 0.263,-0.99, 0.138,-0.10] }
        Node {
            id: magazineEnds
            // dark spines before and behind its windows
            Extrusion { width: 0.127; bevel: 0.008; outline: [-0.037,-0.10, 0.090,-0.99, 0.106,-0.99, -0.021,-0.10] }
            Extrusion { width: 0.127; bevel: 0.008; outline: [0.126,-0.10, 0.251,-0.99, 0.267,-0.99, 0.142,-0.10] }
            // a rib down their middle
            Extrusion { width: 0.005; middle: 0.064; bothSides: true; bevel: 0.002; outline: [0.048,-0.10, 0.175,-0.99, 0.185,-0.99, 0.058,-0.10] }
            Extrusion { width: 0.14; bevel: 0.01; round: 0.015; outline: [0.07,-1.025, 0.075,-0.985, 0.285,-0.985, 0.28,-1.025] }
        }
    }

    DrawnPart { // the whole action hangs in it, and comes off with it
        id: cover; material: "polymer"
        tableAt: "0,0,0.95"; mass: 0.2
        fittedAt: "0,0,0.09"; drawnTo: "0,0,0.42"
        covers: true; leavesWhen: bolt.Leaving; fitsWhen: guide.On && (bolt.Leaving || bolt.On)
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundFallDown: "fallPolymer"
        Node {
            id: roof
            component Half: Milled { // upright sides under broad slanting shoulders, narrower at the muzzle
                nose: 100; corners: 0.014; bevel: 0.008; section: [0.092,0.011, 0.104,0.022, 0.104,0.066, 0.054,0.152]
                outline: [-0.70,0.011, -0.70,0.080, -0.645,0.152, 0.64,0.152, 0.68,0.130, 0.68,0.011]
                cuts: [-0.60,0.104,0, -0.60,0.104,0.1, -0.70,0.076,0]
            }
            Half { only: "left" }
            Half { only: "right"; holes: [[-0.10,0.034, -0.10,0.082, 0.10,0.082, 0.10,0.034]] } // with the port
            Pressed { y: 0.104; bothSides: true; line: [-0.56,0.044, 0.43,0.044]; width: 0.016; out: -0.007; soft: 0.006 }
            Pressed { y: 0.104; bothSides: true; line: [0.470,0.030, 0.478,0.058]; width: 0.014; out: -0.008; soft: 0.005; count: 7; step: "0.026,0,0" }
        }
        PicatinnyRail { from: -0.62; teeth: 24; top: 0.18 }
        EaredSight { x: -0.645; low: 0.145; foot: 0.172; top: 0.216; half: 0.030; wide: 0.030 }
        EaredSight { x: 0.615; low: 0.145; foot: 0.172; top: 0.216; half: 0.034; wide: 0.038 }
    }
    Condition { id: unsprung; when: guide.Off && recoil.Off }
    CockingHandle { // drawn back at the rear end, above the stock
        id: charger; material: "polymer"
        fittedTo: cover
        tableAt: "1.3,0,0.75"; mass: 0.05
        fittedAt: "0.70,0,0.08"
        Stretch { name: "Drawn"; to: "1.02,0,0.08" }
        // its rail tips down out of the cover
        Stretch { name: "Turned"; to: "1.30,0,-0.03"; turnsTo: "0,15,0"; when: unsprung }
        leavesWhen: unsprung || cover.On
        fitsWhen: unsprung && cover.Off; pushedHomeWhen: recoil.Off && (recoil.held || guide.held) // it makes room for them
        soundOut: "soundOut1"
        Block { material: "steel"; bevel: 0.003; corners: [-0.06,0.072, 0.70,0.086] }
        // a wing on either side of the shell's end
        Extrusion { width: 0.184; bevel: 0.008; round: 0.014; outline: [0.682,0.034, 0.682,0.132, 0.715,0.122, 0.765,0.096, 0.776,0.082, 0.776,0.034] }
        // ribbed for two fingers
        Pressed { y: 0.092; bothSides: true; line: [0.700,0.046, 0.700,0.100]; width: 0.007; out: -0.006; soft: 0.003; count: 5; step: "0.013,0,-0.0015" }
        Node { id: hook; position: "0.14,0,0" }
    }

    HeavyCarrier {
        id: bolt; material: "steel"
        fittedTo: cover
        lockedWhen: !bolt.Off && !cover.Off
        handsTo: guide; handsWhen: !bolt.Off && !guide.Off
        tableAt: "-1.35,0,0.45"; allAngles: "0,90,0"; mass: 0.3
        handle: charger; stroke: Way { from: "0.14,0,0"; to: "0.44,0,0" }
        rate: 900; sprungWhen: recoil.On && (!guide.Off || guide.held); thrownOffWhen: guide.Off && bolt.FarBack // only the guide keeps it in
        Catch { at: 0.41; when: slideStop.Up } // behind the lips, so that it takes a round along once it is let go
        FrontStop { on: hook; when: charger.held && cover.On }
        fittedAt: "0.14,0,0"; Stretch { to: "0.09,0,0" } Stretch { to: "0.09,0,-0.20" }
        freeWhen: barrelGuideLock.held || cover.Off || cover.Sliding || (bolt.Leaving && charger.out < 0.05) // it stays there until the handle draws it back
        fitsWhen: lockingPin.On && guide.Off; closesWhen: bolt.held || cover.On; pushedHomeWhen: bolt.AlmostOut && (guide.On || guide.held) // out of its way
        Milled { // it runs on its upper edges, and is cut away over the hammer
            nose: 100; bevel: 0.005; corners: 0.010; section: [0.044,-0.055, 0.060,-0.040, 0.060,0.016, 0.048,0.022, 0.048,0.040, 0.060,0.046, 0.060,0.060]
            outline: [-0.12,-0.055, -0.12,0.060, 0.30,0.060, 0.30,-0.015, 0.20,-0.015, 0.17,-0.055]
        }
        Block { width: 0.04; corners: [-0.115,-0.068, 0.08,-0.03] }
        BoltFiringPin { id: striker; tip: -0.10; head: 0.32; by: hammer.back || !cover.On }
        Node { id: springSeat; position: "0.20,0,0.0" } // the bottom of a hole
        TopExtractor { id: extractor; pivot: "0.02,0,0.03"; face: -0.12 }
    }
    SlidingPart { // rod and spring behind the bolt
        id: recoil
        fittedTo: cover
        tableAt: "1.0,0,-0.6"; mass: 0.05
        fittedAt: "0.5,0,0.0"; givesWay: 1
        Stretch { name: "Pressed"; to: "0.46,0,0"; letGo: Stretch.Home } // off its seat at the rear
        Stretch { to: "0.46,0,-0.32"; turnsTo: "0,15,0"; letGo: Stretch.Onward }
        freeWhen: guide.Off && cover.Off; fitsWhen: !charger.Between
        soundHome: "springIn"; soundOut: "springOut"
        Lathe { material: "steel"; profile: [0.26,0, 0.26,0.010, 0.64,0.010, 0.64,0.03, 0.66,0.03, 0.66,0] }
        DrivenPoint { id: coilEnd; follows: springSeat; followsWhen: recoil.On && !bolt.Off; at: "0.17,0,0"; slidesFrom: "0.12,0,0"; slidesTo: "0.51,0,0" }
        Spring { from: 0.17; to: 0.64; radius: 0.024; wire: 0.008; turns: 18; pressedBy: coilEnd }
    }

    SlidingPart { // it holds barrel, bolt and spring: forward, turned down, and out
        id: guide
        fittedTo: cover
        tableAt: "-1.35,0,0.85"; mass: 0.06
        fittedAt: "-0.45,0,0.05"; givesWay: 1
        Stretch { name: "Forward"; to: "-0.49,0,0.05"; letGo: Stretch.Home }
        Stretch { name: "Open"; to: "-0.49,0,0.0"; turnsTo: "0,25,0"; letGo: Stretch.Onward; staysWhen: recoil.Off }
        Stretch { to: "-0.49,0,-0.24"; letGo: Stretch.Onward; staysWhen: recoil.Off }
        freeWhen: cover.Off && bolt.Leaving; fitsWhen: barrel.On
        pushedHomeWhen: recoil.On && guide.Open && guide.out < 0.5 // by the spring, which beyond that presses it out
        soundUnlock: "soundUnlock"
        // a channel, open where the barrel's lugs turn
        Extrusion { width: 0.012; middle: 0.060; bothSides: true; bevel: 0.003; round: 0.012
            outline: [-0.62,-0.074, -0.62,0.02, -0.59,0.05, -0.30,0.05, -0.30,-0.074]; slots: [-0.55,0, -0.50,0, 0.045,  -0.42,0, -0.36,0, 0.045] }
        Block { width: 0.126; bevel: 0.003; corners: [-0.62,-0.074, -0.30,-0.062] }
        TouchBox { position: "-0.46,0.11,-0.03"; size: "0.34,0.04,0.18" }
        Block { width: 0.05; bevel: 0.004; corners: [-0.34,-0.082, -0.26,-0.066] }
    }
    Condition { id: boltOut; when: bolt.Off && guide.Off }
    SlidingPart {
        id: lockingPin
        fittedTo: cover
        tableAt: "-1.35,0,0.1"; tableAngles: "0,0,90"; mass: 0.01
        fittedAt: "-0.32,0,-0.07"; Stretch { to: "-0.32,0.28,-0.07"; byItself: true }
        freeWhen: boltOut; fitsWhen: barrel.On; sounds: "pin"
        Pin { material: "anodised"; x: -0.32; z: -0.07; profile: [-0.070,0, -0.070,0.015, 0.062,0.015, 0.064,0.022, 0.072,0.022, 0.072,0] }
        TouchBox { position: "-0.32,0,-0.07"; size: "0.10,0.16,0.08" }
        latches: pinLatch
        // a spring catch beside its head
        PiecePlate { id: pinLatch; at: "-0.295,0.068,-0.07"; slidesBy: "0.016,0,0"; material: "anodised"; width: 0.01; corners: [-0.308,-0.079, -0.268,-0.061] }
    }
    DrawnPart {
        id: barrel; material: "nitrided"
        fittedTo: cover
        tableAt: "-1.5,0,-0.3"; mass: 0.2
        fittedAt: "-0.45,0,0"; drawnTo: "-0.85,0,-0.12"
        // out of the pin's way
        freeWhen: boltOut && lockingPin.Off; leavesWhen: silencer.Off
        pushedHomeWhen: lockingPin.held
        DrivenRod { // out of its lugs, as the bolt starts
            id: turning; by: bolt.back; led: [0,0, 0.12,1]; at: "-0.45,0,0"; homeAngles: "0,0,0"; endAngles: "45,0,0"
            profile: [-0.13,0.024, -0.13,0.05, -0.30,0.05, -0.31,0.04, -0.78,0.036, -0.80,0.03, -0.80,0.023]
            Lathe { material: "steel"; flutes: 4; depth: 0.014; profile: [-0.16,0.045, -0.16,0.062, -0.24,0.062, -0.24,0.045] }
        }
        Lathe { profile: [-0.66,0.036, -0.66,0.050, -0.725,0.050, -0.73,0.040] }
        Lathe { bevel: 0.003; profile: [-0.742,0.036, -0.742,0.046, -0.775,0.046, -0.790,0.040, -0.790,0.036] } // three lugs take the silencer
        Block { width: 0.030; bevel: 0.004; corners: [-0.772,0.0, -0.745,0.054] }
        Block { width: 0.096; bevel: 0.004; corners: [-0.772,-0.036, -0.745,-0.012] }
    }

    Silencer { // half on, the first shot takes it along
        id: silencer
        from: -0.72; to: -1.64; radius: 0.09
        fittedTo: barrel; fitsWhen: barrel.On; thrownOffWhen: bullet.leaves && silencer.Sliding
        tableAt: "-1.1,0,1.3"
        Stretch { to: "-1.1,0,0" }
    }
    RedDotSight {
        id: optics
        fittedTo: cover; fitsWhen: cover.On
        rail: 0.25
        tableAt: "0.9,0,1.25"
        DrivenPlate { by: optics.held || optics.Off; at: "-0.085,0.058,0.205"; slidesBy: "-0.045,0,0"; width: 0.02; corners: [-0.11,0.193, -0.06,0.217] } // clamp
    }

    SubmachineRounds {
        face: -0.12; muzzle: -0.81; quiet: -1.64; box: "1.6,-0.07,-1.45"
        reachesRoundsWhen: cover.On && guide.On; ramp: "0.05,0,-0.045"
    }

    GameController {
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: charger }
            Step { brings: cover.Off; reaches: bolt.Leaving; shows: [barrelGuideLock, bolt, cover] }
            Step { name: "bolt and barrel out"; brings: guide.Off && bolt.Off && lockingPin.Off && barrel.Off }
            Step { brings: recoil.Off && charger.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: !charger.Off && recoil.On }
            Step { name: "barrel and bolt in"; brings: barrel.On && lockingPin.On && bolt.Leaving && guide.On }
            Step { brings: cover.On && bolt.On; shows: [cover, charger, bolt] }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, shell, cover, roof]; edges: [silencer] }
        SeeThrough { level: 2; glass: silencer; edges: [magazine, magazineEnds, baffles, stock, guide, bolt, barrel] }
    }
}
