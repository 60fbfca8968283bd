import Armourer

// Shells that lie beside a weapon with a tube magazine. They can be pushed in through the loading
// port one by one, or dropped through the ejection port onto the lifter.
RoundsBeside {
    id: loads
    count: 23; laid: 6; next: "0.42,0,0" // enough for all that the longest tube and a lifter can release
    required property TubeMagazine tube
    required property Lifter lifter
    property vector3d mouth: "0.43,0,-0.04"      // the position of a shell's base in the mouth of the tube; the next ones are also those of its base
    property vector3d door: "0.77,0,-0.04"       // over the loading port
    property vector3d below: "0.79,0,-0.46"      // outside the loading port
    property vector3d lies: "0.86,0,-0.055"      // on the lifter
    property vector3d window: "0.86,-0.19,0.22"  // in front of the ejection port
    property bool anytime: false      // the shells can also be loaded outside firing mode
    property bool takesCases: false   // fired cases can be loaded, too
    property int letGo: Stretch.Home  // where a shell goes that is let go in the ejection port; this is back onto the lifter
    property real leans: 15           // degrees by which a shell leans when it passes the port

    round: Component {
        LooseRound {
            id: shell
            anytime: loads.anytime; takesCases: loads.takesCases
            stack: tube; fittedAt: mouth; seatRadius: 0.22; mass: 0.05
            closesWhen: !tube.full || shell.elsewhere // the full tube keeps none out of the ejection port
            // the tube's spring pushes the shell out until it is past the latch
            Stretch { name: "InMouth"; to: door; turnsTo: Qt.vector3d(0, leans, 0); letGo: Stretch.Onward; time: 0.12 }
            Stretch { name: "InPort"; to: below; letGo: Stretch.Onward; time: 0.12 }
            otherStack: lifter
            OtherSeat {
                fittedAt: lies
                Stretch { name: "InWindow"; to: window; letGo: loads.letGo; time: 0.1 }
            }
        }
    }
}
