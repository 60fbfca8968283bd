import Armourer

// 943 mm, and an AK-74M from the outside. Under its long covers a counterweight runs forward whenever the carrier runs back: a
// gear between their racks keeps them in step, and the weapon stays still.
Ak74 {
    id: ak107
    boltSlidesOut.jumpsTo: 0.15
    carrier.rate: 850; delaysWhen: gun.inSlowMotion; bursts: true
    carrier.thrownBackWhen: !balancer.Off; carrier.balancedWhen: balancer.On // without it there is no piston, either
    spring.leavesWhen: cover.Off && !balancer.On && carrier.back < 0.2; spring.fitsWhen: cover.Off && (frontCover.Off || balancer.Off) && carrier.back < 0.2
    spring.shutBy: cover.Sliding && !cover.out
    carrier.freeWhen: spring.Off && !balancer.On && cover.Off; carrier.pushedHomeWhen: false
    carrier.sprungWhen: (!spring.Off && !balancer.Off) || ((!spring.Off || balancer.On) && 0.5) // the seated balancer brings it home, too

    trigger.resets: 0.35
    // the ratchet has counted three
    sears: Sear { state: Hammer.Disconnected; at: 86; when: selector.Burst && !trigger.reset && hammer.strokes > 2; sound: "soundOnBackCock" }
    carrierShapes: [ // its rack
        Block { material: "steel"; width: 0.024; bevel: 0.001; corners: [-1.11,0.170, -0.25,0.178] },
        Extrusion { material: "steel"; width: 0.024; bevel: 0.001; outline: [-1.108,0.177, -1.103,0.186, -1.097,0.186, -1.092,0.177]; count: 43
            step: "0.02,0,0" }
    ]

    receiverShapes: [
        Ak74Front { id: front },
        BurstRatchet {},
        StockLatches {},
        SelectorLetters { burst: "3" },
        Pin { material: "blued"; x: 0.45; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 }, // the hammer's axis
        Pin { material: "blued"; x: 0.64; z: -0.07; bevel: 0.003; radius: 0.017; length: 0.198 }, // the trigger's axis
        // there years of the selector have rubbed
        Pressed { material: "blued"; y: -0.092; line: [0.329,0.057, 0.321,0.002, 0.3205,-0.045, 0.325,-0.095]; round: 0.3; width: 0.013; out: 0.0005
            soft: 0.003 },
        Marking { text: "АК-107   5,45×39   0027"; x: 0.17; y: 0.0925; z: 0.045 },
        Marking { material: "white"; text: "АК-107"; x: 0.09; y: -0.0925; z: 0.015; height: 0.028 },
        // the block on which the front cover sits
        Extrusion { width: 0.15; bevel: 0.012; round: 0.015; outline: [-0.47,-0.03, -0.47,0.10, -0.19,0.10, -0.25,-0.03] },
        // the gas comes up between two pistons, of which one drives the carrier back, and the other the counterweight forward: a long chamber on a tall block
        Extrusion { width: 0.094; bevel: 0.010; round: 0.012; outline: [-1.21,0.02, -1.21,0.16, -1.40,0.16, -1.43,0.115, -1.43,0.02] },
        Lathe { axis: 0.165; profile: [-1.205,0, -1.205,0.068, -1.30,0.068, -1.305,0.076, -1.345,0.076, -1.35,0.064, -1.47,0.062, -1.475,0.052, -1.475,0] },
        Lathe { axis: 0.165; flutes: 6; depth: 0.006; profile: [-1.47,0, -1.47,0.052, -1.505,0.052, -1.515,0.040, -1.515,0] }, // its plug
        Pin { material: "engraved"; x: -1.385; z: 0.170; radius: 0.010; length: 0.1285; count: 2; step: "-0.040,0,0" }, // vents
        Pin { material: "steel"; x: -1.315; z: 0.055; radius: 0.013; length: 0.100 }
    ]

    // --- two covers, one behind the other, and the lock behind both ---

    CoverLock {
        id: coverLock
        Pin { material: "steel"; x: 0.985; z: 0.09; radius: 0.017; from: -0.125; to: -0.03 }
    }

    SlidingPart {
        id: cover
        tableAngles: "0,270,270"; mass: 0.1
        fittedAt: "-0.20,0,0.17"; homeAngles: "0,270,0"; handAngles: "0,270,270" // carried off, it turns its back up
        Stretch { name: "Sliding"; to: "-0.02,0,0.26"; turnsTo: "0,264,0" }
        covers: true; leavesWhen: coverLock.Open
        fitsWhen: !carrier.Leaving && !carrier.AlmostOut && !spring.Between && !balancer.Between && !frontCover.Between
        sounds: "cover"; soundFallDown: "fallSheet"
        CoverSheet { ribs: 0; roof: 0.262; arch: 0.03; bends: [-0.083,0.142, -0.083,0.228, -0.056,0.262, 0.056,0.262, 0.083,0.228, 0.083,0.09] } // flat on top
    }

    SlidingPart { // closes the gas system, and carries the rear sight
        id: frontCover
        tableAngles: "0,270,270"; mass: 0.2
        fittedAt: "-1.22,0,0.13"; homeAngles: "0,270,0"; handAngles: "0,270,270"
        Stretch { name: "Lifted"; turnsTo: "0,260,0" }
        Stretch { to: "-1.12,0,0.42"; letGo: Stretch.Onward }
        freeWhen: cover.Off; leavesWhen: !carrier.fliesBack; fitsWhen: !balancer.Between
        givesWay: 0.3; soundFallDown: "fallPolymer"
        Sheet { material: "polymer"; from: -1.12; to: -0.478; round: 0.05; thickness: 0.024
            path: [-0.104,0.092, -0.110,0.200, -0.066,0.274, 0.066,0.274, 0.110,0.200, 0.104,0.092] }
        // ribs
        Pressed { material: "polymer"; y: 0.110; bothSides: true; line: [-1.06,0.122, -0.54,0.122]; width: 0.026; out: 0.014; soft: 0.009; count: 3
            step: "0,0,0.036" }
        // it slopes down to the gas block
        Loft { material: "polymer"; oval: [0.5]; widest: 0.2; widths: [0.212, 0.208, 0.17]; top: [-1.115,0.272, -1.15,0.266, -1.205,0.226]
            bottom: [-1.115,0.092, -1.205,0.092] }
        Sheet { from: -0.48; to: -0.19; round: 0.012; thickness: 0.02; path: [-0.094,0.10, -0.094,0.212, -0.060,0.268, 0.060,0.268, 0.094,0.212, 0.094,0.10] }
        // its foot, a step wider
        Extrusion { width: 0.194; bevel: 0.008; round: 0.020
            outline: [-0.468,0.104, -0.468,0.150, -0.435,0.184, -0.345,0.184, -0.300,0.156, -0.188,0.156, -0.188,0.104] }
        Extrusion { width: 0.11; bevel: 0.008; round: 0.010; outline: [-0.462,0.262, -0.450,0.288, -0.390,0.292, -0.300,0.303, -0.200,0.303, -0.187,0.262] }
        TangentSight { hinge: -0.445; notch: -0.11; z: 0.291; rise: 0.022 }
    }

    SlidingPart { // gas cylinder, counterweight and gear in one frame, whose rear end lies on the return spring's
        id: balancer
        tableAngles: "0,270,270"; mass: 0.5
        fittedAt: "-1.20,0,0.155"; homeAngles: "0,270,0"; handAngles: "0,270,270"
        Stretch { name: "Lifted"; turnsTo: "0,263,0" }
        Stretch { to: "-1.06,0,0.31" }
        freeWhen: cover.Off && frontCover.Off; closesWhen: carrier.Closed && !spring.Between
        // a shot without covers knocks it up, and so does the spring as it goes in below
        pushedOutWhen: cover.Off && frontCover.Off && (carrier.fliesBack || spring.Sliding)
        thrownOffWhen: bullet.leaves && balancer.Sliding
        givesWay: 0.2; stopsAt: 0.9
        DrivenRod { // the gas cylinder hangs in it, and stays level as the frame is lifted
            id: gasCylinder; by: !balancer.On; at: "-1.13,0,0.155"; swings: [20,27]
            material: ""; profile: [-0.98,0.042, -0.98,0.05, -1.20,0.05, -1.20,0.042]
            Pin { material: "steel"; x: -1.13; z: 0.155; bevel: 0.003; radius: 0.012; length: 0.164 }
        }
        Extrusion { width: 0.012; middle: 0.072; bothSides: true; bevel: 0.003
            outline: [-1.16,0.14, -1.16,0.215, 0.98,0.215, 0.98,0.195, -0.28,0.195, -0.34,0.14]
            holes: [-1.11,0.156, -1.11,0.201, -0.37,0.201, -0.36,0.165, -0.38,0.156] }
        Block { width: 0.15; corners: [0.95,0.195, 1.0,0.215] }
        Block { width: 0.15; corners: [-1.16,0.190, -1.13,0.215] }
        Pin { x: -0.50; z: 0.202; bevel: 0.003; radius: 0.010; length: 0.17 } // the gear's axle, in its two bearings
        Block { width: 0.012; middle: 0.072; bothSides: true; bevel: 0.002; round: 0.01; corners: [-0.512,0.188, -0.488,0.217] }
        Driven {
            id: counterweight; material: "steel"
            by: carrier.back; when: balancer.On
            position: "-0.60,0,0.23"; slidesTo: "-0.91,0,0.23"
            // it runs over the gear, a cheek on either side, and the rack between them
            Block { width: 0.050; middle: 0.041; bothSides: true; bevel: 0.004; round: 0.006; corners: [-0.80,0.213, -0.485,0.233] }
            Block { width: 0.034; bevel: 0.001; corners: [-0.80,0.226, -0.17,0.234] }
            Extrusion { width: 0.024; bevel: 0.001; outline: [-0.798,0.227, -0.793,0.218, -0.787,0.218, -0.782,0.227]; count: 31; step: "0.02,0,0" }
        }
        DrivenPin { id: gear; by: carrier.back; when: balancer.On; at: "-0.50,0,0.202"; swings: [10,1210]; flutes: 8; depth: 0.006; from: -0.012; to: 0.012
            radius: 0.024 }
    }

    // --- stock, kit and muzzle ---

    LeftFoldingStock {
        id: stock
        StockKnuckle {}
        Ak74Butt { id: trap }
        // the steel head by which it hangs on its hinge
        Extrusion { width: 0.163; bevel: 0.008; round: 0.010; outline: [1.086,0.084, 1.162,0.081, 1.162,-0.141, 1.086,-0.137] }
        Block { width: 0.172; bevel: 0.006; round: 0.012; corners: [1.082,-0.015, 1.145,0.020] }  // the stock's latch
        Node { id: slingLoop; Strip { width: 0.02; middle: 0.092; thickness: 0.014; path: [2.02,-0.055, 2.03,-0.10, 2.12,-0.105, 2.13,-0.06] } }
        DrivenRod { by: stock.held; at: "2.26,0,-0.45"; slidesBy: "-0.015,0,0"; from: 2.23; to: 2.27; radius: 0.02 } // frees the folded stock
    }

    ButtKitCase {
        id: kitCase
        trap: trap; fittedTo: stock
        lockedWhen: stock.openFraction > 0 && stock.openFraction < 1
    }

    KalashnikovRod { id: cleaningRod; under: front.rodSeat }

    Ak74Brake { // pressed back and turned, it comes off its lugs
        id: brake
        Stretch { name: "Turning"; to: "-2.07,0,0.02"; turnsTo: "90,0,0"; byItself: true; time: 0.25 }
        Stretch { to: "-2.20,0,0.02"; jumpsTo: 0.1 }
        handAngles: "90,0,0"; seatRadius: 0.25
        thrownOffWhen: bullet.leaves && brake.Sliding // half off, a shot blows it away
    }

    GameController {
        id: gun
        TakeApart {
            still: feed.Empty && bullet.Unfired
            Step { brings: magazine.Off; still: feed.Chambered; ignores: coverLock }
            Step { name: "chamber checked"; reaches: feed.Empty && carrier.Closed && hammer.Fallen; judgedWhen: !bullet.Unfired
                shows: [carrier, bolt, selector, trigger, hammer] }
            Step { name: "kit out, brake off"; brings: kitCase.Off && cleaningRod.Off && brake.Off; through: butt }
            Step { name: "covers off"; brings: coverLock.Open && cover.Off && frontCover.Off }
            Step { brings: balancer.Off && spring.Off }
            Step { brings: carrier.Off && bolt.Off }
        }
        PutTogether {
            still: feed.Empty && bullet.Unfired
            Step { brings: carrier.On && bolt.On; reaches: carrier.Closed }
            Step { brings: spring.On && balancer.On }
            Step { name: "covers on"; brings: frontCover.On && cover.On && coverLock.Closed; judgedWhen: coverLock.Closed }
            Step { name: "control check"; reaches: selector.Safe; still: hammer.Fallen; shows: [selector, trigger, hammer] }
            Step { name: "kit in, brake on"; brings: kitCase.On && cleaningRod.On && brake.On; still: selector.Safe; through: butt }
            Step { brings: magazine.On; still: selector.Safe }
        }
        SeeThrough { level: 1; glass: [receiver, cover, frontCover]; edges: [magazine, butt, slingLoop, selector] }
        SeeThrough { level: 2; glass: [handguard, breech, magazine, selector]
            edges: [barrel, brake, balancer, gasCylinder, counterweight, carrier, bolt, slower, slowerHead, ratchetLever] }
    }
}
