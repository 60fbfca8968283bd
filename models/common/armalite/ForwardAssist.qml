import Armourer

// A plunger that pushes an Armalite's carrier home when it has stopped short.
Release {
    onlyForFiring: true
    position: "0.80,-0.122,0.020"; soundPressed: "soundPush"; slidesTo: "0.774,-0.109,0.020"
    Lathe { material: "anodised"; position: "0.75,-0.100,0.020"; angles: "0,0,-27"; bevel: 0.005
        profile: [0.076,0, 0.076,0.026, 0.070,0.032, 0.050,0.032, 0.046,0.026, 0.0,0.026, 0.0,0] }
}
