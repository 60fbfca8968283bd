import Armourer

// The firing pin in the breech of a slide, with its spring. The scene must have a `slide`.
Piece {
    required property real rear          // the x coordinate of its rear end, which the hammer strikes
    required property real collar        // the x coordinate of the collar that keeps it in
    property real struckAt: rear + 0.01    // the x coordinate where the hammer's face reaches it

    FiringPin {
        id: firingPin; when: !slide.Off; at: Qt.vector3d(struckAt, 0, 0); slidesBy: "-0.015,0,0"
        profile: [rear,0, rear,0.018, collar,0.018, collar,0.026, collar - 0.03,0.026, collar - 0.03,0.014, 0.275,0.014, 0.275,0.025, 0.255,0.025, 0.255,0.014,
            0.08,0.014, 0.06,0.006, 0.012,0.006, 0.012,0]
    }
    Spring { from: 0.255; to: 0.085; radius: 0.021; wire: 0.007; turns: 9; pressedBy: firingPin }
}
