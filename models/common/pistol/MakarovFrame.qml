import Armourer

// The Makarov's frame with barrel and lockwork, at 100 mm to a unit. The bore is at z 0, the closed slide's breech
// face at x 0. The grip leans back by 0.2 for each unit down. The lever in the slide must be called `safety`, as that of
// MakarovBreech is. This file brings `guard` and `stopLever`.
Piece {
    readonly property Node port: outlet       // cases fly out along its z axis
    property alias guardClicksAt: guard.clicksAt
    property alias stopStaysUp: stopLever.staysUp

    Moulded { // milled from one forging, including the front of the grip. Its lower edges are rounded in front of the trigger
        round: 0.04
        outline: [
            -0.560,-0.160, 0.590,-0.160, 0.636,-0.161, 0.664,-0.169, 0.677,-0.186, 0.672,-0.212, 0.648,-0.235, 0.612,-0.262, 0.56,-0.33, 0.28,-0.36,
            0.250,-0.42,
            0.282,-0.660, 0.335,-0.920, 0.375,-1.085,
            0.268,-1.085, 0.227,-0.920, 0.172,-0.660, 0.124,-0.420, 0.110,-0.340, 0.098,-0.290, 0.076,-0.260, 0.040,-0.246, -0.010,-0.2415, -0.220,-0.2415,
            -0.340,-0.236, -0.430,-0.219, -0.500,-0.194, -0.552,-0.174, -0.560,-0.166]
        fields: [
            { y: [0.104, 0.104, 0.100, 0.096, 0.095, 0.095, 0.095], edge: 0.010 },
            { y: 0.104, edge: 0.014, soft: 0.200, outline: [-1.1,0, -1.1,-0.34, -0.25,-0.34, -0.25,0] }, // rounded below the barrel
            // the recess for the slide stop
            { only: "left", out: -0.006, soft: 0.012, round: 0.016, outline: [0.108,-0.217, 0.108,-0.120, 0.410,-0.120, 0.410,-0.206, 0.250,-0.206,
                    0.232,-0.217] } ]
    }
    // lanyard loop, on the left
    Extrusion { width: 0.022; middle: 0.134; bevel: 0.008; round: 0.02; outline: [0.612,-0.932, 0.612,-1.050, 0.680,-1.050, 0.674,-0.932]
        holes: [0.630,-0.950, 0.657,-0.950, 0.661,-1.032, 0.630,-1.032] }
    BarrelSeat { foot: -0.16 }
    Ejector { tip: "0.36,-0.035" }
    Pin { x: 0.60; z: -0.198; radius: 0.014; length: 0.214 }
    Node { id: outlet; position: "-0.12,-0.02,0.05"; angles: "20,0,0" }

    Toggle { // limits the slide's travel. Drawn down and aside, it lets the slide come off
        id: guard
        lockedWhen: slide.fliesBack; apart: "Open"
        position: "0.13,0,-0.44"
        soundToggle: "latchHeavy"
        Notch { name: "Closed"; at: 60 }
        Notch { name: "Open"; at: 45 }
        GuardBow { width: 0.104; thickness: 0.037; roots: [0.190, 0.043]; bevel: 0.016
            line: [-0.405,-0.180, -0.419,-0.255, -0.419,-0.320, -0.395,-0.388, -0.348,-0.440, -0.274,-0.476, -0.182,-0.491, -0.078,-0.489, 0.028,-0.470,
                0.154,-0.434] }
        // holds the guard in both positions
        DrivenRod { id: guardPlunger; by: guard.Open; at: "0.1,0,-0.448"; slidesBy: "0.02,0,0.005"
            profile: [0.11,0, 0.11,0.016, 0.20,0.016, 0.215,0.008, 0.215,0] }
    }
    Trigger {
        id: trigger
        position: "-0.02,0,-0.12"; swings: [70,51]; blockedFraction: 0.11; pushedFraction: 0.47
        pullsFromThere: true; pushedBack: hammer.Cocked // a cocked hammer keeps the trigger half-way back
        blockedWhen: safety.Safe; disconnectsWhen: !slide.Closed && !slide.Off
        TriggerBlade { root: "-0.028,-0.16"; tip: "-0.110,-0.398"; thickness: "0.105,0.046"; bend: 0.038; widths: [0.065] }
    }
    Driven { // an open slide presses it down, off the sear, until the trigger is let go
        id: disconnector
        by: !trigger.connected
        position: "0.02,0,-0.22"; swings: [40,42]
        DrivenPlate {
            id: triggerBar; by: trigger.pulled; at: "0,0,-0.2"; slidesBy: "0.05,0,0"
            width: 0.014; middle: -0.08; round: 0.01; outline: [0.02,-0.235, 0.02,-0.205, 0.44,-0.215, 0.46,-0.235, 0.44,-0.248]
            DrivenPlate { // cocks the hammer, then lifts the sear
                id: cockingLever; by: trigger.pulled; led: [0,0, 0.76,0.7, 1,1]; at: "0.44,-0.065,-0.232"; swings: [40,58]
                width: 0.016; outline: [0.425,-0.25, 0.42,-0.215, 0.50,-0.175, 0.535,-0.178, 0.53,-0.20, 0.455,-0.25]
            }
        }
    }
    BoltCatch {
        id: stopLever
        position: "0.02,0,-0.185"; swings: [40,32]; underCarrier: 0.2; staysUp: true
        ForgedLever {
            wall: 0.104; flat: 0.008; high: 0.030; pad: [0.228, 0.119]; groove: [0.131, 0.131]; grooves: 6; spacing: 0.0125
            top: [0.119,-0.169, 0.126,-0.1615, 0.212,-0.1615, 0.392,-0.168, 0.400,-0.176]
            bottom: [0.119,-0.204, 0.126,-0.2115, 0.212,-0.2115, 0.236,-0.209, 0.392,-0.199, 0.400,-0.191]
        }
        TouchBox { position: "0.18,0.12,-0.190"; size: "0.15,0.05,0.068" }
    }
    RidingSear {
        id: sear; at: "0.53,0,-0.235"; led: [0.15,0, 0.3,0.7, 0.7,1, 0.75,0]
        outline: [0.49,-0.24, 0.50,-0.21, 0.565,-0.175, 0.58,-0.19, 0.555,-0.245, 0.52,-0.26]
    }
    Hammer {
        id: hammer
        blocked: safety.Safe
        position: "0.60,0,-0.195"; swings: [40,100]; raisedBy: trigger
        loweredWhen: safety.Safe
        cam: [0,40, 0.35,100]
        // the mainspring draws the hammer back off the firing pin
        Sear { state: Hammer.HalfCocked; at: 47; when: !trigger.trips || hammer.back < 0.15; lifts: true; part: sear; sound: "" }
        Sear { state: Hammer.Cocked; at: 85; when: !trigger.trips && safety.Fire }
        soundMisFire: "soundDryFire"
        Extrusion { width: 0.07; round: 0.025
            outline: [0.575,-0.22, 0.603,-0.12, 0.607,-0.03, 0.609,0.006, 0.622,0.025, 0.645,0.032, 0.671,0.028, 0.690,0.012, 0.696,-0.010,
                0.688,-0.032, 0.670,-0.055, 0.660,-0.09, 0.655,-0.22] }
        Block { width: 0.072; bevel: 0.002; corners: [0.652,0.026, 0.659,0.036]; count: 4; step: "0.010,0,-0.006" }
        TouchBox { position: "0.68,0,-0.005"; size: "0.20,0.16,0.18" }
    }
    // a leaf spring that drives hammer, trigger bar and magazine catch
    LeafSpring { id: mainspring; by: hammer.back; bends: 4; width: 0.06; thickness: 0.012
        path: [0.625,-0.95, 0.575,-0.7, 0.545,-0.45, 0.575,-0.29, 0.612,-0.212] }
    // its narrow arm
    LeafSpring { id: triggerBarSpring; by: trigger.pulled; bends: 4; width: 0.022; thickness: 0.012; middle: -0.055
        path: [0.622,-0.94, 0.55,-0.7, 0.495,-0.45, 0.455,-0.26] }
}
