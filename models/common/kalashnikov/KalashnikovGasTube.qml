import Armourer

// The gas tube of a Kalashnikov: its rear end swings up. The scene must have a `carrier` and a `gasTubeLock`, and adds the handguard.
SlidingPart {
    id: tube
    lockedWhen: tube.Between && !carrier.Off
    allAngles: "0,270,0"; mass: 0.15
    fittedAt: "-1.45,0,0.155"
    Stretch { name: "Swinging"; turnsTo: "0,258,0"; letGo: Stretch.Onward; time: 0.05 }
    Stretch { name: "Sliding"; to: "-1.15,0,0.345"; letGo: Stretch.Onward }
    leavesWhen: gasTubeLock.Open && carrier.Off; fitsWhen: carrier.Off; closesWhen: gasTubeLock.Open
    givesWay: 0.2
    Lathe { axis: 0.155; profile: [-0.45,0.045, -0.45,0.05, -1.25,0.05, -1.25,0.045] }
    Lathe { axis: 0.155; profile: [-1.12,0.05, -1.12,0.062, -1.15,0.062, -1.15,0.05] }
}
