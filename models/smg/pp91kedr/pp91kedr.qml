import Armourer

// 305 mm with the stock folded, at 100 mm to a unit. The bore lies at z 0, the closed bolt's face at x -0.15, the muzzle at
// x -1.35.
ModelScene {
    cartridge: "9x18"; material: "lacquered"; mmPerUnit: 100
    Condition { id: opened; when: cover.Off && stock.Open }
    RootDetail {
        id: receiver; material: "nitrided"
        Node { // a pressed box, open above
            id: box
            Moulded { // a press leaves no sheet quite flat
                hollow: -1; thickness: 0.025; round: 0.03
                outline: [-0.88,0.10, -0.88,-0.13, -0.76,-0.272, 1.42,-0.272, 1.56,-0.17, 1.56,0.10, 0.69,0.10, 0.69,0.028, -0.13,0.028, -0.13,0.10]
                fields: [{ y: 0.1625, edge: 0.006 }, { y: [0.1635, 0.1655, 0.1660, 0.1645, 0.1600, 0.1520], edge: 0.006, soft: 0.006,
                        outline: [-1,0.11, -1,-0.272, 1.7,-0.272, 1.7,0.11] }]
            }
            Block { width: 0.30; bevel: 0.006; corners: [-0.76,-0.272, 1.42,-0.247] }
            Strip { width: 0.30; thickness: 0.025; path: [-0.872,-0.10, -0.872,-0.13, -0.75,-0.262] }
            Strip { width: 0.30; thickness: 0.025; path: [1.41,-0.262, 1.55,-0.165, 1.55,-0.10] }
            Block { width: 0.30; bevel: 0.01; round: 0.03; corners: [-0.90,-0.13, -0.84,0.20] }
            Block { width: 0.30; bevel: 0.01; round: 0.03; corners: [1.53,-0.16, 1.58,0.17] }
            Pressed { y: 0.163; bothSides: true; line: [-0.70,-0.168, 0.58,-0.168]; width: 0.080; out: 0.024; soft: 0.032 } // a rib stiffens both sides
            Pin { x: 1.05; z: -0.205; radius: 0.022; length: 0.33 }
            Pressed { y: 0.163; bothSides: true; line: [-0.78,0.055]; width: 0.045; out: -0.007; count: 3; step: "0.21,0,0" } // spot welds
            Pin { material: "engraved"; x: 1.12; z: -0.02; bevel: 0; radius: 0.053; from: 0.10; to: 0.1675 } // the selector's hole
            Pin { x: 0.76; z: -0.19; radius: 0.028; length: 0.33 }
            Pin { x: 1.36; z: -0.19; radius: 0.028; length: 0.33 }
        }
        // well of the magazine, and the guard behind it
        Extrusion { width: 0.025; middle: 0.117; bothSides: true; bevel: 0.008; round: 0.015; outline: [-0.099,-0.24, -0.122,-0.50, 0.235,-0.50, 0.258,-0.24] }
        Strip { width: 0.234; thickness: 0.025; round: 0; path: [-0.086,-0.25, -0.108,-0.49] }
        Strip { width: 0.234; thickness: 0.025; round: 0; path: [0.243,-0.25, 0.222,-0.49] }
        Block { width: 0.285; bevel: 0.010; round: 0.012; corners: [-0.125,-0.292, 0.275,-0.262] } // welded on by a flange
        // the flange's rolled mouth
        Extrusion { width: 0.020; middle: 0.132; bothSides: true; bevel: 0.008; round: 0.012
            outline: [-0.130,-0.515, -0.127,-0.475, 0.244,-0.475, 0.241,-0.515] }
        Pressed { y: 0.13; bothSides: true; line: [0.0,-0.325, -0.008,-0.440]; width: 0.060; out: 0.010; soft: 0.022; count: 2; step: "0.145,0,0" }
        // between these ears its catch turns
        Extrusion { width: 0.020; middle: 0.074; bothSides: true; bevel: 0.004; round: 0.02
            outline: [0.245,-0.262, 0.235,-0.475, 0.315,-0.475, 0.345,-0.40, 0.385,-0.262] }
        Pin { x: 0.280; z: -0.435; radius: 0.018; length: 0.184 }
        GuardBow { width: 0.135; bevel: 0.009; thickness: 0.027; roots: [0.044, 0.030]
            line: [0.420,-0.262, 0.428,-0.42, 0.466,-0.555, 0.555,-0.638, 0.72,-0.652, 1.13,-0.648] }
        Node {
            id: grip; material: "polymer"
            Moulded { // broad under the receiver, and flat where the palm lies
                outline: [0.955,-0.25, 1.535,-0.25, 1.460,-0.315, 1.415,-0.39, 1.402,-0.47, 1.410,-0.60, 1.455,-0.86, 1.525,-1.185,
                    1.160,-1.185, 1.115,-0.93, 1.065,-0.66, 1.045,-0.47, 1.010,-0.35]
                fields: [
                    { y: [0.130, 0.136, 0.144, 0.148, 0.146], edge: 0.070 },
                ]
            }
            // grooved across
            Pressed { y: 0.146; bothSides: true; line: [1.112,-0.592, 1.325,-0.592]; width: 0.026; out: -0.014; soft: 0.014; count: 9; step: "0.0104,0,-0.056" }
        }
        Node {
            id: barrel
            Lathe { profile: [-0.155,0.045, -0.155,0.12, -0.30,0.12, -0.30,0.10, -0.88,0.09, -0.90,0.072, -1.34,0.070, -1.35,0.062, -1.35,0.045] }
        }
        Lathe { bevel: 0.008; profile: [-0.88,0.07, -0.88,0.112, -0.955,0.108, -0.955,0.07] } // the barrel's seat
        EaredSight { x: -0.80; low: 0.19; foot: 0.245; top: 0.385; wide: 0.062; half: 0.062 }
        Marking { text: "ПП-91  КЕДР"; x: 0.80; z: -0.116; y: 0.164; height: 0.03 }
        Node { id: port; position: "0.02,-0.16,0.10"; angles: "325,0,0" }
        BoltCatchPlate { // on safe, it stands behind the closed bolt; only a drawn bolt frees it
            id: slideStop; lockedWhen: true; liftedWhen: feed.ranDry || (selector.Safe && !selectorPiece.Off); at: "0.30,0.14,-0.02"
            swings: [40,30]
            material: "nitrided"; middle: 0.19; bevel: 0.012; round: 0.02; outline: [0.24,-0.08, 0.24,0.02, 0.36,0.02, 0.50,-0.03, 0.50,-0.08]
            Pin { material: "nitrided"; x: 0.295; z: -0.03; radius: 0.024; from: 0.15; to: 0.216 } // its axis
            // where the thumb presses it
            Block { material: "nitrided"; width: 0.030; middle: 0.199; corners: [0.375,-0.070, 0.390,-0.020]; count: 4; step: "0.028,0,-0.001" }
        }
        Pressed { y: 0.1660; round: 0.03; out: -0.010; outline: [0.215,-0.105, 0.215,0.022, 0.53,0.022, 0.53,-0.105] } // it lies in a hollow
        MagazineCatchPlate {
            id: magazineCatch
            at: "0.285,0,-0.44"; swings: [40,52]; material: "nitrided"; width: 0.12; bevel: 0.01; round: 0.02
            outline: [0.245,-0.61, 0.252,-0.42, 0.312,-0.42, 0.308,-0.61]
            TouchBox { position: "0.30,0,-0.54"; size: "0.12,0.2,0.2" }
        }
        DrawnPart { // turned past automatic, with the cover off, the selector lifts out
            id: selectorPiece
            mass: 0.02
            fittedAt: "1.12,0.16,-0.02"; drawnTo: "1.12,0.55,-0.02"; byItself: true; seatRadius: 0.4
            lockedWhen: !selectorPiece.Off && !selector.Out; freeWhen: cover.Off; fitsWhen: triggerAssembly.On
            Pin { material: "blued"; x: 1.12; z: -0.02; radius: 0.05; from: 0.0; to: 0.17 }
            Toggle {
                id: selector
                handsTo: selectorPiece; handsWhen: selectorPiece.Off || selector.Out
                position: "1.12,0.19,-0.02"
                starts: "Auto"
                Notch { name: "Safe"; at: 90 }
                Notch { name: "Single"; at: 120 }
                Notch { name: "Auto"; at: 150 }
                Notch { name: "Out"; at: 195; when: cover.Off; heldOnlyWhen: selectorPiece.On && !selectorPiece.held }
                Extrusion { material: "nitrided"; width: 0.03; middle: 0.18; bevel: 0.006; round: 0.02
                    outline: [1.15,-0.045, 1.15,0.005, 0.90,-0.002, 0.88,-0.020, 0.90,-0.038] }
                Pin { material: "nitrided"; x: 1.12; z: -0.02; radius: 0.046; from: 0.17; to: 0.21 }
            }
        }
        SlidingPart { // tilts out of its seat
            id: triggerAssembly; material: "steel"
            allAngles: "0,40,0"; mass: 0.1
            fittedAt: "1.45,0,-0.20"; seatRadius: 0.3
            Stretch { name: "Tilting"; turnsTo: "0,48,0" }
            Stretch { to: "1.25,0,0.35" }
            pushedHomeWhen: triggerAssembly.Tilting && !(bolt.Off && cover.Off) // left tilted, it would stand in their way
            freeWhen: selectorPiece.Off && bolt.Off && opened; soundFallDown: "fallSteel"
            Extrusion { width: 0.02; middle: 0.09; bothSides: true; round: 0.03
                outline: [0.50,-0.23, 0.50,-0.13, 0.56,-0.10, 0.98,-0.10, 1.06,-0.155, 1.42,-0.155, 1.42,-0.23] }
            Pin { material: "blued"; x: 0.64; z: -0.16; radius: 0.020; length: 0.212; count: 2; step: "0.14,0,-0.02" } // axles of hammer and trigger
            Block { width: 0.18; corners: [0.50,-0.24, 1.42,-0.22] }
            Trigger {
                id: trigger
                lockedWhen: triggerAssembly.Off
                handsTo: triggerAssembly; handsWhen: bolt.Off && cover.Off && selectorPiece.Off // by which the group is then lifted
                blockedWhen: selector.Safe; blockedFraction: 0.23
                disconnectsWhen: selector.Single && !bolt.Closed; resets: 0.3
                position: "0.76,0,0.0"; swings: [100,87]
                Extrusion { material: "nitrided"; bevel: 0.012; round: 0.04
                    outline: [0.665,-0.22, 0.835,-0.22, 0.83,-0.32, 0.80,-0.42, 0.755,-0.52, 0.70,-0.585, 0.645,-0.575, 0.668,-0.50, 0.70,-0.41, 0.70,-0.32] }
            }
            SelectiveHammer {
                id: hammer
                pinX: 0.64; pinZ: -0.16; scale: 2; wound: false; carrierReachesWhen: triggerAssembly.On; strikesWhen: triggerAssembly.On
                Node { id: hammerFork; position: "0.69,0,-0.06" }
                Pin { material: "steel"; x: 0.69; z: -0.06; bevel: 0.003; radius: 0.022; length: 0.15 }
            }
            SelectiveSears { id: searAuto; pinX: 0.64; pinZ: -0.16; scale: 1.6 }
            DrivenStrip { // its spring, on a rod that looks at it wherever it is
                id: forkGuide; follows: hammerFork; at: "1.30,0,-0.18"; homeAngles: "0,281,0"; angles: "0,281,0"
                material: "steel"; width: 0.03; thickness: 0.03; round: 0; path: [1.32,-0.184, 0.80,-0.082]
                Spring { position: "0.70,0,-0.062"; angles: "0,11,0"; from: 0; to: 0.58; radius: 0.034; wire: 0.012; turns: 15; pressedBy: hammerFork }
                Pin { x: 1.30; z: -0.18; bevel: 0.003; radius: 0.03; length: 0.2 }
            }
            // lets the hammer go
            DrivenPlate { id: sear; by: trigger.onSear; at: "0.76,0,-0.2"; swings: [30,21]; width: 0.05
                outline: [0.655,-0.215, 0.655,-0.18, 0.76,-0.185, 0.78,-0.215] }
            Driven { // drawn back by the trigger; after a single shot it has tipped off the sear
                id: disconnectorSlide
                by: trigger.pulled
                position: "0.76,0.055,-0.19"; slidesTo: "0.80,0.055,-0.19"
                DrivenPlate {
                    id: disconnector; by: !trigger.connected && trigger.held; at: "0.86,0.055,-0.19"; swings: [10,20]
                    material: ""; width: 0.024; outline: [0.72,-0.205, 0.72,-0.165, 0.745,-0.165, 0.76,-0.185, 0.88,-0.18, 0.88,-0.205]
                }
            }
            Spring { from: 0.89; to: 1.02; axis: -0.195; middle: 0.055; radius: 0.016; wire: 0.006; turns: 9; pressedBy: disconnectorSlide }
            DrivenPlate { id: discAuto; by: bolt.back; led: [0,0, 0.1,1]; at: "0.95,0.06,-0.16"; swings: [40,48]
                outline: [0.90,-0.19, 0.90,-0.13, 1.18,-0.08, 1.18,-0.13] }
        }
    }

    FoldingPart { // forward over the top, where its butt plate comes to lie on the cover
        id: stock
        startsOpen: true; snapsAt: 0.27; onlyForFiring: true
        blocked: (stockLockC.Holding && stock.Folded && stock.openFraction < 0.06) || cover.Between || triggerAssembly.Between // these hang in its way
        position: "1.56,0,0.06"; swings: [88,263.8]; fingerWay: "1.8,0,-0.5"; sounds: "stockFold"
        // pressed struts
        Extrusion { width: 0.03; middle: 0.195; bothSides: true; bevel: 0.007; round: 0.04
            outline: [1.49,-0.005, 1.49,0.125, 1.66,0.125, 1.72,0.105, 3.70,0.092, 3.78,0.080, 3.78,0.0, 3.70,-0.022, 1.72,-0.022, 1.66,-0.005] }
        Pressed { y: 0.21; bothSides: true; line: [1.86,0.042, 3.60,0.035]; width: 0.066; out: 0.022; soft: 0.022 }
        Pin { x: 1.56; z: 0.06; radius: 0.05; from: 0.15; to: 0.22; bothSides: true }
        DrivenPlate { // a broad stamped plate, turned forward at its foot
            id: stockButt; by: stock.openFraction; led: [0,1, 0.5,0]; at: "3.74,0,0.04"; swings: [28,110]
            material: ""; width: 0.32; bevel: 0.008; round: 0.05
            outline: [3.70,0.115, 3.765,0.115, 3.800,-0.05, 3.818,-0.20, 3.822,-0.36, 3.812,-0.52, 3.785,-0.70, 3.745,-0.84, 3.690,-0.82,
                3.728,-0.69, 3.752,-0.52, 3.762,-0.36, 3.758,-0.20, 3.742,-0.05]
            Pin { x: 3.74; z: 0.04; radius: 0.04; length: 0.44 }
        }
        // holds it unfolded
        DrivenPin { id: stockLockO; by: stock.held; at: "1.70,0.21,0.06"; slidesBy: "0,-0.025,0"; material: "blued"; from: 0.19; to: 0.235; radius: 0.035 }
    }
    Release { // holds it folded
        id: stockLockC; handsTo: stock
        onlyForFiring: true; lockedWhen: stock.Open
        position: "1.44,0.155,-0.10"; slidesTo: "1.44,0.135,-0.10"
        Pin { material: "nitrided"; x: 1.44; z: -0.10; profile: [0.14,0, 0.14,0.042, 0.185,0.042, 0.19,0.036, 0.19,0] }
        TouchBox { position: "1.44,0.175,-0.10"; size: "0.16,0.08,0.16" }
    }

    SlidingPart { // its rear lifts once the latch there has been pressed in
        id: cover; material: "nitrided"
        homeAngles: "0,40,0"; tableAngles: "-50,90,-90"; mass: 0.1
        fittedAt: "-0.82,0,0.10"; seatRadius: 0.3
        Stretch { name: "Tilting"; turnsTo: "0,25,0"; fingerWay: "0,0,0.62"; letGo: Stretch.Home }
        Stretch { to: "-0.65,0,0.60"; letGo: Stretch.Home }
        lockedWhen: cover.On && !cover.held
        freeWhen: stock.Open; leavesWhen: !bolt.fliesBack; fitsWhen: !triggerAssembly.Sliding && !recoil.Between
        soundHome: "coverOn"; soundUnlock: "soundUnlock"; soundFallDown: "fallSteel"
        Sheet { from: -0.84; to: -0.13; thickness: 0.022; round: 0.05; path: [0.0,0.221, 0.12,0.221, 0.168,0.172, 0.168,0.075, 0.178,0.06, 0.178,0.03] }
        Block { visible: false; width: 0.34; corners: [-0.84,0.03, 1.53,0.12] } // on the table it lies on its edges
        // the handle runs in the slot below
        Sheet { from: -0.13; to: 0.69; thickness: 0.022; round: 0.05; path: [0.0,0.221, 0.12,0.221, 0.168,0.172, 0.168,0.114, 0.175,0.103] }
        Sheet { from: 0.69; to: 1.53; thickness: 0.022; round: 0.05; path: [0.0,0.221, 0.12,0.221, 0.168,0.172, 0.168,0.075, 0.178,0.06, 0.178,0.03] }
        // the port lies between these two
        Sheet { from: -0.84; to: -0.15; thickness: 0.022; round: 0.05; path: [-0.178,0.03, -0.178,0.06, -0.168,0.075, -0.168,0.172, -0.12,0.221, 0.0,0.221] }
        Sheet { from: 0.22; to: 1.53; thickness: 0.022; round: 0.05; path: [-0.178,0.03, -0.178,0.06, -0.168,0.075, -0.168,0.172, -0.12,0.221, 0.0,0.221] }
        Marking { material: "engraved"; line: [-0.86,0.022, -0.13,0.022]; y: 0.164; thickness: 0.007 } // the gap below it
        Marking { material: "engraved"; line: [0.69,0.022, 1.54,0.022]; y: 0.164; thickness: 0.007 }
        Extrusion { width: 0.02; middle: 0.085; bothSides: true; round: 0.03; outline: [1.06,0.20, 1.11,0.335, 1.20,0.335, 1.27,0.20] } // ears of the sight
        DrivenPlate { // the folding stock lays its sight down
            id: rearSight; by: stock.openFraction; led: [0,0, 0.3,1]; at: "1.15,0,0.22"; swings: [35,100]
            material: "blued"; width: 0.13; outline: [1.15,0.215, 1.15,0.365, 1.18,0.365, 1.19,0.215]
        }
    }
    Release {
        id: coverLock; handsTo: cover
        lockedWhen: !cover.On || stock.Folded
        position: "1.58,0,0.09"; slidesTo: "1.545,0,0.09"
        Extrusion { material: "blued"; width: 0.16; bevel: 0.012; round: 0.02; outline: [1.56,0.03, 1.56,0.15, 1.655,0.14, 1.655,0.04] }
        TouchBox { position: "1.64,0,0.11"; size: "0.15,0.48,0.16" } // over the arms of the stock
    }

    BoxMagazine {
        id: magazine
        mass: 0.12
        lips: "0.18,0,-0.115"; capacity: 30; pitch: 0.052; side: 0.042; bend: 0.49; room: 1.5
        fittedAt: "0.12,0,-0.55"; seatRadius: 0.35
        Stretch { to: "0.07,0,-1.05" }
        MagazineBox { material: "nitrided"; wide: 0.20; ribs: [0.26, 0.74]; rib: 0.075; out: 0.012; plate: 0.045
            back: [0.240,-0.120, 0.205,-0.511, 0.171,-0.835, 0.126,-1.157, 0.068,-1.487, -0.002,-1.815]
            front: [-0.060,-0.120, -0.091,-0.486, -0.124,-0.799, -0.167,-1.111, -0.224,-1.430, -0.291,-1.748] }
        Node { // the stud in its floor plate
            position: "-0.146,0,-1.782"; angles: "0,13,0"
            Pin { material: "engraved"; angles: "-90,0,0"; x: 0; z: 0; bevel: 0; radius: 0.0442; from: 0; to: 0.047 }
            Pin { angles: "-90,0,0"; x: 0; z: 0; bevel: 0.008; radius: 0.034; from: 0; to: 0.053 }
        }
        // one counts the rounds through its holes
        Pin { material: "engraved"; x: 0.019; z: -0.856; radius: 0.014; length: 0.204; count: 2; step: "-0.066,0,-0.435" }
    }

    Carrier {
        id: bolt; material: "blued"
        allAngles: "0,90,0"; mass: 0.35
        stroke: Way { from: "0.0,0,0"; to: "0.66,0,0" }
        rate: 850; sprungWhen: recoil.On || (bolt.Leaving && !opened) // half out, it is pressed home by cover or stock
        Catch { at: 0.60; when: slideStop.Up }
        RearStop { at: 0.02; when: selector.Safe && !selectorPiece.Off }
        RearStop { at: 0.60; when: recoil.Off }
        fittedAt: "0.60,0,0"; Stretch { to: "0.59,0,0.16" }
        freeWhen: opened && recoil.Off; fitsWhen: !triggerAssembly.Sliding
        Milled { // its roof reaches over the barrel; behind it is cut away over the hammer
            nose: 100; corners: 0.020; bevel: 0.008
            section: [0.110,-0.070, 0.130,-0.048, 0.130,0.002, 0.116,0.010, 0.116,0.112, 0.130,0.120, 0.130,0.132, 0.096,0.170]
            outline: [-0.70,0.120, -0.70,0.150, -0.67,0.170, 0.55,0.170, 0.55,0.0, 0.42,0.0, 0.36,-0.070, -0.15,-0.070, -0.15,0.120]
        }
        Extrusion { width: 0.014; middle: 0.122; bevel: 0.005; round: 0.035; outline: [0.46,0.012, 0.46,0.108, 0.69,0.108, 0.745,0.070, 0.745,0.012] } // closes the slot behind it
        // handle
        Pin { material: "blued"; x: -0.05; z: 0.06; bevel: 0.015; profile: [0.10,0, 0.10,0.035, 0.17,0.035, 0.19,0.055, 0.27,0.05, 0.28,0.035, 0.28,0] }
        BoltFiringPin { id: striker; tip: -0.125; head: 0.575 }
        TopExtractor { id: extractor; pivot: "0.05,0,0.08"; face: -0.15 }
    }
    SpringPart { // lifted at its rear, it comes out of the bolt
        id: recoil; material: "steel"
        allAngles: "0,40,0"; mass: 0.04
        fittedAt: "1.50,0,0.10"; seatRadius: 0.3; drawnTo: "1.54,0,0.43"; turnsTo: "0,34,0"; letGo: Stretch.Nearer
        freeWhen: opened && bolt.Closed
        Rod { axis: 0.10; from: 0.30; to: 1.50; radius: 0.016 }
        Block { width: 0.16; bevel: 0.01; round: 0.02; corners: [1.49,0.02, 1.525,0.17] }
        Coil { follows: bolt; followsWhen: recoil.On && bolt.On; from: 0.10; to: 1.48; pressedTo: 1.0; axis: 0.10; radius: 0.04; wire: 0.014; turns: 34 }
    }

    SubmachineRounds {
        face: -0.15; muzzle: -1.36; muzzleSpeed: 300; flash: 0.9; sound: "shotPistol"; box: "3.4,-0.07,-2.5"
        flyOutForce: 4; reachesRoundsWhen: triggerAssembly.On; ramp: "0.05,0,-0.08"; ejectsAt: 0.28
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered }
            Step { name: "chamber checked"; reaches: feed.Empty; shows: bolt }
            Step { brings: cover.Off }
            Step { brings: recoil.Off; ignores: selectorPiece }
            Step { brings: bolt.Off }
            Step { brings: selectorPiece.Off && triggerAssembly.Off; shows: [selector, selectorPiece, triggerAssembly] }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: triggerAssembly.On && selectorPiece.On }
            Step { brings: bolt.On }
            Step { brings: recoil.On; shows: [bolt, recoil] }
            Step { brings: cover.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [receiver, box, cover]; edges: [grip, magazine, rearSight, selector] }
        SeeThrough { level: 2; glass: [grip, magazine]; edges: [barrel, bolt, triggerAssembly, stock, stockButt] }
    }
}
