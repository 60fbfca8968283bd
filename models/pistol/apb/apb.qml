import Armourer

// The silenced Stechkin: a tube round its barrel carries a silencer, which hangs below the line of sight, and a stock of
// bent wire slides onto the grip.
Stechkin {
    id: stechkin
    material: "nitrided"
    stamp: "АБ 1973 г."
    neededOnBarrel: tube
    slideBarred: silencerInWay.moved
    ammoAt: "2.9,-0.07,1.4"

    SlidingPart { // catches the gas that the barrel's holes let out
        id: tube
        mass: 0.06
        fittedAt: "-0.80,0,0"
        Stretch { name: "Turning"; turnsTo: "90,0,0"; byItself: true; time: 0.3 }
        Stretch { to: "-2.3,0,0" }
        freeWhen: recoil.Off && slide.Off
        soundUnlock: ""; soundOut: ""; soundIn: ""; soundHome: ""
        Lathe { profile: [-1.62,0.048, -1.62,0.0655, -0.23,0.0655, -0.23,0.0635, -1.42,0.0635, -1.42,0.048] }
        Lathe { material: "steel"; profile: [-1.46,0.064, -1.466,0.0685, -1.472,0.064]; count: 10; step: "-0.014,0,0" } // thread
    }

    DrawnPart { // a foot that slides onto the grip's back strap, and a frame of wire
        id: stock
        mass: 0.2; seatRadius: 0.4
        fittedAt: "0.75,0,-0.85"; drawnTo: "0.85,0,-1.36"
        sounds: "latchHeavy"
        Milled { // a channel that runs on the strap, its edges planed off
            nose: 100; corners: 0.02; bevel: 0.010; section: [0.070,-1.235, 0.092,-1.185, 0.092,-0.465, 0.074,-0.415]
            outline: [0.605,-0.42, 0.655,-0.90, 0.695,-1.23, 0.782,-1.23, 0.802,-1.05, 0.775,-0.80, 0.755,-0.60, 0.735,-0.42]
        }
        // the latch that holds it there
        Extrusion { width: 0.016; middle: 0.098; bevel: 0.006; round: 0.02
            outline: [0.668,-0.590, 0.678,-0.570, 0.700,-0.566, 0.716,-0.582, 0.752,-0.735, 0.746,-0.766, 0.718,-0.770, 0.704,-0.700] }
        Pin { x: 0.692; z: -0.590; bevel: 0.003; radius: 0.013; from: 0.08; to: 0.112 }
        Extrusion { // in it a forged bracket holds the wire's ends
            width: 0.104; bevel: 0.022; round: 0.04
            outline: [0.70,-0.462, 0.80,-0.445, 0.95,-0.412, 1.08,-0.404, 1.08,-0.800, 0.995,-0.802, 0.79,-0.960, 0.72,-0.975]
            holes: [0.830,-0.535, 0.95,-0.500, 1.020,-0.494, 1.020,-0.722, 0.970,-0.726, 0.825,-0.835]
        }
        Pin { x: 0.735; z: -0.515; radius: 0.017; length: 0.194 } // riveted
        Pin { x: 0.765; z: -0.900; radius: 0.017; length: 0.194 }
        Strip { width: 0.058; thickness: 0.052; round: 0.14
            path: [0.70,-0.52, 0.95,-0.455, 3.56,-0.36, 3.69,-1.30, 3.52,-1.27, 3.24,-0.76, 1.0,-0.76, 0.74,-0.90] }
    }

    // off its rails, the slide runs forward as far as the silencer, and pushes that off unless it is screwed home
    DrivenPoint { id: silencerInWay; at: "-1.65,0,0"; slidesTo: "0.19,0,0"; follows: slideMeets; followsWhen: !silencer.Off && !silencer.elsewhere }
    Condition { id: pushedOff; when: slide.AlmostOut && !slide.held && recoil.On && !silencer.elsewhere }
    MuzzleDevice {
        id: silencer
        silences: true
        mass: 0.35
        fittedAt: "-2.3,0,0"
        Stretch { name: "Screwing"; to: "-2.45,0,0"; turnsTo: "720,0,0"; letGo: Stretch.Onward; staysWhen: !pushedOff }
        Stretch { to: "-2.7,0,0"; letGo: Stretch.Onward; staysWhen: !pushedOff }
        fitsWhen: slide.On && tube.On
        thrownOffWhen: bullet.leaves && (silencer.Screwing || silencer.Sliding) // a shot blows it off the last turns of its thread
        // between the wires of the stock it is out of the way
        OtherSeat {
            fittedAt: "2.45,0,-0.505"; fittedTo: stock
            Stretch { name: "Hooked"; to: "2.32,0,-0.505"; letGo: Stretch.Home }
            Stretch { name: "Swinging"; to: "2.32,0,-1.0"; turnsTo: "0,10,0" }
        }
        soundUnlock: "soundScrew"; soundHome: "soundScrewIn"; soundFallDown: "fallSteelHeavy"
        Lathe { material: "nitrided"; axis: -0.045; bevel: 0.012
            profile: [-1.418,0.07, -1.418,0.112, -1.45,0.135, -3.68,0.135, -3.715,0.115, -3.72,0.05, -3.70,0.04] }
        Lathe { material: "nitrided"; axis: -0.045; flutes: 60; depth: 0.003; bevel: 0.003; profile: [-1.50,0.13, -1.50,0.1395, -1.72,0.1395, -1.72,0.13] }
        Marking { text: "АБ 1973 г."; x: -2.02; z: -0.045; y: 0.1352; height: 0.022 }
        Node { id: slideMeets; position: "-0.303,0,0" } // here is the slide's origin when that touches the silencer
        Lathe { id: baffles; material: "steel"; bevel: 0; profile: [-1.96,0.032, -2.02,0.087, -2.03,0.082]; count: 9; step: "-0.18,0,0" }
        // keeps it from unscrewing
        DrivenPlate { id: silencerLatch; material: "blued"; by: silencer.held || silencer.Screwing; at: "-1.46,0.13,-0.045"; slidesBy: "-0.025,0,0"
            corners: [-1.49,-0.06, -1.425,-0.03] }
        Lathe { material: "engraved"; axis: -0.045; bevel: 0.0005; profile: [-1.76,0.12, -1.76,0.1355, -1.768,0.1355, -1.768,0.12]; count: 2
            step: "-1.78,0,0" }
    }

    GameController {
        TakeApart {
            still: feed.Empty
            Step { brings: magazine.Off; still: feed.Chambered && bullet.Unfired && selector.Safe && guard.Closed }
            Step { name: "chamber checked"; reaches: feed.Empty; still: bullet.Unfired && guard.Closed; shows: [selector, slide] }
            Step { brings: silencer.Off }
            Step { brings: stock.Off }
            Step { brings: slide.Off; shows: [guard, slide] }
            Step { brings: recoil.Off; still: guard.Open }
            Step { brings: tube.Off; still: guard.Open }
        }
        PutTogether {
            still: feed.Empty
            Step { brings: tube.On }
            Step { brings: recoil.On }
            Step { brings: slide.On && guard.Closed }
            Step { brings: selector.Safe }
            Step { brings: stock.On }
            Step { brings: silencer.On }
            Step { brings: magazine.On }
        }
        SeeThrough { level: 1; glass: [frame, grips, slide, silencer] }
        SeeThrough { level: 2; glass: tube; edges: [barrel, baffles, selector, stopLever] }
    }
}
