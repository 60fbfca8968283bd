import Armourer

// A bolt whose rear end drops in front of a shoulder of the receiver, and so locks. The carrier lifts
// it out by the lugs on its sides and then takes it along. Without the carrier the bolt slides off to the
// front. The scene must call the two `bolt` and `carrier`, and add the firing pin.
BoltInCarrier {
    id: tilting; material: "steel"
    property real face: -0.50            // the x coordinate of its face when closed
    property real radius: 0.045          // of its round front
    required property real rear          // the x coordinate of its rear end
    property real free: 0.09             // the fraction of the carrier's way by which the bolt has been lifted out
    property real drops: 3               // degrees by which its rear drops
    property real unlocked: face + 0.015 // the x coordinate of its origin when it is unlocked
    required property real off           // the x coordinate of its origin when it has left the carrier
    property int letGo: Stretch.Nearer   // where it goes when it is let go half off
    led: [0,0, free,1]; lockedAngle: Qt.vector3d(0, drops, 0); turns: [free / 3,1, free,0]
    allAngles: "0,270,0"; mass: 0.15; soundFallDown: "fallSteelLight"
    fittedAt: Qt.vector3d(face + 0.02, 0, 0)
    Stretch { name: "Unlocked"; to: Qt.vector3d(tilting.unlocked, 0, 0); letGo: Stretch.Home }
    Stretch { to: Qt.vector3d(tilting.off, 0, 0); letGo: tilting.letGo }
    lockedWhen: !bolt.Off && !carrier.Off; fitsWhen: carrier.Off

    Lathe { profile: [face,0.014, face,radius, face + 0.07,radius, face + 0.07,0.014] }
    Extrusion { width: 0.10; bevel: 0.006; round: 0.008
        outline: [face + 0.05,-radius, face + 0.05,radius, rear - 0.10,radius - 0.018, rear - 0.09,radius - 0.030, rear,radius - 0.034,
            rear,-radius - 0.026, rear - 0.10,-radius - 0.030, rear - 0.14,-radius - 0.008] }
    SideGroove { y: 0.050; line: [face + 0.09,-0.014, rear - 0.23,-0.014] } // over the lips of the magazine
    Node { // what stands out does not tilt it on the table
        Extrusion { width: 0.012; middle: 0.052; bothSides: true; bevel: 0.003; round: 0.008 // the carrier's ramps lift these
            outline: [rear - 0.20,-0.012, rear - 0.17,0.020, rear - 0.10,0.018, rear - 0.12,-0.014] }
        Block { width: 0.060; bevel: 0.004; corners: [face + 0.015,radius - 0.02, face + 0.21,radius + 0.007] } // the extractor's bed
    }
    TopExtractor { id: extractor; swings: [0,4]; pivot: Qt.vector3d(tilting.face + 0.16, 0, tilting.radius - 0.004); face: tilting.face - 0.005 }
}
