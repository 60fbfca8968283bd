import QtQuick
import Shell

// The setting for how the camera is moved. Hidden on devices that have only one way.
Choice {
    required property SettingsController settings
    readonly property int first: settings.hasTilt ? SettingsController.Tilt : SettingsController.OneFinger
    objectName: "moveCameraWith"
    visible: settings.hasCameraChoice
    text: Texts.moveCameraWith
    options: [Texts.tilt, Texts.oneFinger, Texts.twoFingers].slice(first)
    current: settings.moveCameraWith - first
    onChosen: index => settings.moveCameraWith = first + index
}
