import QtQuick
import Shell

// The setting for how the camera is moved. Hidden on devices that have only one way.
Choice {
    required property PanelPrefs prefs
    readonly property int first: prefs.hasTilt ? PanelPrefs.Tilt : PanelPrefs.OneFinger
    objectName: "moveCameraWith"
    visible: prefs.hasCameraChoice
    text: Texts.moveCameraWith
    options: [Texts.tilt, Texts.oneFinger, Texts.twoFingers].slice(first)
    current: prefs.moveCameraWith - first
    onChosen: index => prefs.moveCameraWith = first + index
}
