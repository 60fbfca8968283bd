import QtQuick

// Pictures a second, for whoever wants to know.
UiText {
    objectName: "frameRate"
    visible: text
    padding: Theme.tight
    font.pixelSize: Theme.caption
    Rectangle { anchors.fill: parent; z: -1; color: Theme.plate; radius: Theme.corner }
}
