import Armourer

ModelScene { // brings the table, light, camera, touch and tutorial
    RootDetail { // its receiver: all else sits on it
        id: box
        Block { width: 0.26; corners: [-0.6,-0.3, 0.6,0] }
        Node { Block { width: 0.26; corners: [-0.6,-0.9, 0.6,-0.3] } } // a shell: with an id it could turn to glass by itself
    }
    SlidingPart {
        id: tray
        tableAt: "1.4,0,0.4"; mass: 0.2 // where it lies when taken apart; kg
        fittedAt: "0,0,0.1" // where its origin is when it is fitted
        leavesWhen: lid.Off // the closed lid holds it down
        Stretch { to: "0,0,0.5"; letGo: Stretch.Home } // the way on which it comes off and goes back on
        Block { width: 0.2; corners: [-0.4,0, 0.4,0.1] }
    }
    SlidingPart {
        id: lid
        tableAt: "-1.4,0,0.4"; mass: 0.2
        fittedAt: "-0.6,0,0.12"; homeAngles: "0,90,0"; handAngles: "0,50,0" // its angles when fitted, and when loose
        Stretch { name: "Hinged"; turnsTo: "0,50,0" } // the lid can slip off the hinge's pin
        Stretch { name: "InSlot"; to: "-0.6,0,0.4" }  // only when it is wide open
        Block { width: 0.26; corners: [-0.5,0.11, 0.6,0.2] }
    }

    GameController {
        TakeApart {
            Step { brings: lid.Off }
            Step { brings: tray.Off; through: box }
        }
        PutTogether {
            Step { brings: tray.On }
            Step { brings: lid.On }
        }
    }
}
