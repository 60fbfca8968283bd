import QtQuick
import Shell

// The setting for how many fingers move the camera.
Choice {
    required property Settings settings
    objectName: "moveCameraWith"
    visible: settings.hasTouchScreen
    text: Texts.moveCameraWith
    options: [Texts.oneFinger, Texts.twoFingers]
    current: settings.oneFingerCameraMove ? 0 : 1
    onChosen: index => settings.oneFingerCameraMove = index === 0
}
