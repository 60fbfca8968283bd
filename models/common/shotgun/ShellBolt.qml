import Armourer

// A shotgun's bolt with extractor and firing pin. Its face is at x 0.475, its axis at z 0.10. The scene shapes its body.
BoltInCarrier {
    id: bolt; material: "steel"
    required property real struckAt // the x coordinate where the hammer's face strikes the firing pin
    Lathe { axis: 0.10; bevel: 0.005; profile: [0.475,0.012, 0.475,0.056, 0.52,0.056, 0.52,0.012] }
    PiecePlate { id: extractor; at: "0.58,-0.05,0.10"; homeAngles: "0,0,0"; endAngles: "0,0,8"; width: 0.010; middle: -0.0570; bevel: 0.003; round: 0.004
        outline: [0.468,0.086, 0.468,0.116, 0.52,0.116, 0.56,0.110, 0.69,0.110, 0.69,0.093, 0.56,0.093, 0.52,0.086] }
    FiringPin {
        id: firingPin; at: Qt.vector3d(bolt.struckAt + 0.02, 0, 0.10); slidesBy: "-0.02,0,0"
        material: ""; profile: [0.49,0, 0.49,0.008, 0.80,0.008, 0.80,0.011, bolt.struckAt + 0.02,0.011, bolt.struckAt + 0.02,0]
    }
}
