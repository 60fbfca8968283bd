import QtQuick

// Pictures a second, for whoever wants to know.
UiText {
    property QtObject frames // none: nothing is counted here
    objectName: "frameRate"
    visible: text
    text: frames ? frames.text : ""
    padding: Theme.tight
    font.pixelSize: Theme.caption
    Rectangle { anchors.fill: parent; z: -1; color: Theme.plate; radius: Theme.corner }
}
