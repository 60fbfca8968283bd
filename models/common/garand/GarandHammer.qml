import Armourer

// The hammer in a GarandTriggerGroup. In the plan it lies back, out of the bolt's way. The scene must have a `bolt`, a
// `carrier` and a GarandTriggerGroup.
Hammer {
    id: hammer
    property alias cockedWhen: front.when // the trigger's sear holds it while this holds
    touchable: false; position: "0.10,0,-0.095"; swings: [20,115]
    carrierReachesWhen: groupWorks && !carrier.Off; strikesWhen: groupWorks && !bolt.Off
    cam: [0,20, 0.3,113, 1,114]
    Sear { state: Hammer.UntilLocked; at: 106; when: !carrier.Closed; sound: "soundOnAutoCock" }
    Sear { id: front; state: Hammer.Cocked; at: 100; when: trigger.pulled < 0.84; sound: "soundOnFrontCock" }
    Extrusion { material: "steel"; width: 0.06; bevel: 0.006; round: 0.01
        outline: [0.075,-0.12, 0.06,0.015, 0.115,0.025, 0.14,-0.01, 0.128,-0.072, 0.162,-0.080, 0.158,-0.106, 0.12,-0.12] }
}
