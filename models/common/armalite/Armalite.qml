import Armourer

// The Armalite rifle, with all that the rifles built on it share: receivers, fire control, bolt, buffer and magazine. Each
// model's own scene adds barrel, handguard, gas system, stock and steps. The bore is at z 0, the closed bolt's face at x 0.
ModelScene {
    id: armalite; cartridge: "5.56x45"
    property alias upperShapes: upper.data     // the pieces that a model's scene adds to the upper receiver; below: to other parts
    property alias lowerShapes: lower.data
    property alias carrierShapes: carrier.data
    property alias magazineShapes: magazine.data
    property string magazineMaterial: "polymer"
    property alias upper: upper            // the model's own scene refers to them, and changes them: `carrier.fitsWhen: ...`
    property alias lower: lower
    property alias buffer: buffer
    property alias carrier: carrier
    property real muzzle: -1.985           // x coordinates of the muzzle: with the flash hider, without it, and with a silencer
    property real bareMuzzle: -1.84
    property real silencedMuzzle: -2.53

    RootDetail {
        id: upper; material: "anodised"
        showsRightSide: true // where port, forward assist and magazine catch are
        component Wall: Milled { // narrower at the bottom, so that it is flush with the lower receiver
            thickness: 0.014; corners: 0.004; round: 0.008
            section: [0.077,-0.078, 0.077,-0.064, 0.089,-0.048, 0.089,0.5]; outline: [-0.085,-0.078, -0.085,0.062, 0.93,0.062, 0.93,-0.078]
        }
        Wall { only: "left" }
        Wall { only: "right"; holes: [[0.052,-0.055, 0.052,0.056, 0.402,0.056, 0.402,-0.055]] }
        // the roof over the carrier
        Sheet { from: -0.085; to: 0.93; thickness: 0.014; round: 0.015
            path: [-0.082,0.054, -0.0815,0.064, -0.079,0.078, -0.073,0.091, -0.063,0.104, -0.050,0.113, -0.034,0.118, 0.034,0.118, 0.050,0.113, 0.063,0.104,
                0.073,0.091, 0.079,0.078, 0.0815,0.064, 0.082,0.054] }
        PicatinnyRail { from: -0.08; teeth: 18; top: 0.152 }
        CaseDeflector {}
        AssistHousing {}
        Block { width: 0.075; round: 0.02; corners: [-0.04,-0.135, 0.02,-0.07] } // its two lugs for the pins
        Block { width: 0.075; round: 0.02; corners: [0.755,-0.155, 0.825,-0.07] }

        Node { id: port; position: "0.25,-0.07,0"; angles: "75,0,0" } // cases fly out along its z axis
    }

    ArmaliteLower {
        id: lower
        closesWhen: !buffer.Between && (carrier.Off || (carrier.back < 0.06 && !handle.SlidingOut && !handle.Free))
        Lathe { material: "anodised"; profile: [1.0,0.065, 1.0,0.085, 0.935,0.085, 0.935,0.065] } // the ring into which the tube is screwed
        Node {
            id: tube; material: "anodised"
            Lathe { profile: [1.79,0, 1.79,0.073, 1.0,0.073, 1.0,0.0645, 1.765,0.0645, 1.765,0] }
            Lathe { flutes: 11; depth: 0.008; bevel: 0.002; profile: [1.032,0.07, 1.032,0.090, 1.015,0.090] } // castle nut
            Lathe { bevel: 0.003; profile: [1.062,0.07, 1.062,0.087, 1.032,0.087] }
            Block { width: 0.14; bevel: 0.004; round: 0.03; corners: [1.0,-0.11, 1.014,0.09] }
        }
        // holds the buffer in its tube
        PiecePlate { id: retainer; at: "0.922,0,-0.068"; slidesBy: "0,0,-0.022"; material: "steel"; width: 0.025; round: 0; corners: [0.91,-0.10, 0.934,-0.055] }
    }

    SlidingPart { // the buffer with its spring: it sits in the tube behind the carrier, and comes out of the tube's mouth
        id: buffer
        lockedWhen: !buffer.Off && lower.held
        fittedTo: lower
        tableAngles: "0,140,0"; mass: 0.15
        seatRadius: 0.3 // the tube slopes as long as the lower receiver is open
        fittedAt: "0.905,0,0"; homeAngles: "0,180,0"
        Stretch { name: "InTube"; to: "0.47,0,0.04"; turnsTo: "0,187,0"; letGo: Stretch.Onward }
        leavesWhen: !lower.On; fitsWhen: !lower.On && !lower.held
        latches: retainer
        soundIn: "springIn"; soundOut: "springOut"; soundFallDown: "fallSteelLight"
        Driven { // the carrier pushes it back
            follows: carrierRear; followsWhen: buffer.On && lower.On && carrier.On; position: "0.905,0,0"; slidesTo: "1.385,0,0"
            Lathe { material: "steel"; profile: [1.22,0, 1.22,0.043, 0.94,0.043, 0.94,0.0605, 0.91,0.0605, 0.905,0.05, 0.905,0] }
            Pin { material: "engraved"; x: 1.195; z: 0; bevel: 0; radius: 0.010; length: 0.087 } // the pin that keeps its weights in
            Lathe { material: "rubber"; profile: [1.265,0, 1.265,0.03, 1.22,0.035] }
            Spring { from: 1.765; to: 0.945; radius: 0.053; wire: 0.010; turns: 25; pressedBy: springEnd }
        }
        // the spring is compressed in the hand, and expands on the table
        Driven { id: springEnd; by: buffer.Off && !buffer.held; position: "1.765,0,0"; slidesTo: "1.865,0,0" }
        TouchBox { position: "1.12,0,0"; size: "0.45,0.02,0.14" } // flat: only where its tube is open or glass do fingers reach it
    }

    ArmaliteCarrier {
        id: carrier; material: "parkerised"
        assistedWhen: forwardAssist.held; drawnOutWhen: handle.SlidingOut || handle.Free
        lockedWhen: !handle.Off && ((!carrier.Off && handle.held) || (carrier.On && lower.On && buffer.On))
        tableAngles: "180,0,0"; mass: 0.3
        handAngles: upper.turnedOver ? "0,0,0" : "180,0,0" // its left side up, to show the pins there
        stroke: Way { from: "0.5,0,0"; to: "0.975,0,0" }
        rate: 800; sprungWhen: lower.On && buffer.On // without its buffer it stays back, until its handle or a finger pushes it home
        Catch { at: 0.95; when: boltCatch.Up && lower.On }
        FrontStop { on: handle.pulls; when: handle.held }
        RearStop { on: handle.pulls; when: handle.held && !(lower.On && buffer.On) }
        fittedAt: "0.975,0,0"; Stretch { to: "1.43,0,0" }
        freeWhen: !lower.On && !lower.held
        // a firing pin that is half way in, or a bolt that no pin holds, would stick out
        fitsWhen: bolt.Off || (camPin.On && !firingPin.Sliding)
        handleHook: handle.pulls
        soundFront: "soundForward"
        Lathe { profile: [0.42,0, 0.42,0.061, 0.085,0.061, 0.075,0.054, 0.075,0.035, 0.30,0.032, 0.30,0] }
        Sheet { from: 0.42; to: 0.87; thickness: 0.013; round: 0
            path: [-0.046,-0.030, -0.0545,-0.005, -0.051,0.02, -0.037,0.041, -0.015,0.053, 0.015,0.053, 0.037,0.041, 0.051,0.02, 0.0545,-0.005, 0.046,-0.030] }
        Lathe { profile: [0.905,0.03, 0.905,0.061, 0.87,0.061, 0.87,0.03] }
        Extrusion { width: 0.036; round: 0.006; outline: [0.17,0.055, 0.175,0.098, 0.34,0.098, 0.35,0.055] } // gas key
        Node { // its sides run on four narrow rails
            component Rail: TubeWall { from: 0.10; to: 0.405; thickness: 0.012; radius: 0.063; bothSides: true }
            Rail { first: -4; last: 14 }
            Rail { first: -56; last: -38 }
            TubeWall { material: "engraved"; from: 0.12; to: 0.23; thickness: 0.002; radius: 0.0612; first: 28; last: 62 } // the slot of the cam pin
            Pin { material: "engraved"; x: 0.388; z: 0; bevel: 0; radius: 0.011; from: 0.05; to: 0.0695 } // the hole of the firing pin's retainer
        }
        // notches for the forward assist
        Extrusion { width: 0.01; middle: -0.058; bevel: 0.003; outline: [0.45,-0.01, 0.455,0.02, 0.467,0.02, 0.467,-0.01]; count: 12; step: "0.023,0,0" }
        Node { id: carrierRear; position: "0.905,0,0" }
    }

    ChargingHandle {
        id: handle; hookBack: 0.975
        Sheet { from: 0.04; to: 0.94; thickness: 0.008; round: 0
            path: [-0.032,0.075, -0.032,0.111, -0.020,0.111, -0.016,0.107, 0.016,0.107, 0.020,0.111, 0.032,0.111, 0.032,0.075] }
        Block { width: 0.088; bevel: 0.003; round: 0.006; corners: [0.15,0.084, 0.23,0.096] } // its ears run in the receiver
    }

    ArmaliteBolt { id: bolt; fittedTo: carrier }
    CamPin { id: camPin }
    ArmaliteFiringPin { id: firingPin }
    SlidingPart { // it drops out when the firing pin is drawn to the rear, and comes back with the firing pin
        id: retainingPin
        fittedTo: carrier; drawnBy: firingPin; leavesWhen: !firingPin.On; fitsWhen: firingPin.On; refitsWhen: firingPin.On
        tableAngles: "0,0,90"; mass: 0.01
        handAngles: "0,0,90"; soundOut: ""
        fittedAt: "0.388,0,0"; Stretch { to: "0.388,0.14,0"; byItself: true }
        Pin { material: "steel"; x: 0.388; z: 0; profile: [-0.055,0, -0.055,0.006, 0.056,0.006, 0.056,0.013, 0.064,0.013, 0.064,0] }
    }

    StanagMagazine { id: magazine; moulded: true; material: armalite.magazineMaterial; fittedTo: lower; latches: lower.magazineCatch }

    ArmaliteDustCover { id: dustCover }
    ForwardAssist { id: forwardAssist }

    Cases { id: cases }
    RifleShot { muzzle: armalite.muzzle; bareMuzzle: armalite.bareMuzzle; silencedMuzzle: armalite.silencedMuzzle }
    StanagFeed { id: feed; reachesRoundsWhen: lower.On }

    AmmoTray {}
}
