import Armourer

// A ring or knob that a finger turns from one setting to the next: gas regulators, sights. Values that depend on the
// setting read its notch: `rate: [750, 857, 1000][gas.notch]`.
Toggle {
    required property int settings
    required property real turns     // degrees from one setting to the next
    property vector3d about: "1,0,0" // the axis about which it turns
    property bool toAndFro: false    // it stops at the last setting, and then turns back
    atTouch: true
    notches: Array.from({ length: settings }, (_, i) => i * turns / 360)
    allRound: !toAndFro
    fingerWay: "0,0,0.6"; endAngles: about.times(360)
}
