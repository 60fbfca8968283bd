import QtQuick

// The frame rate, shown if the user has turned it on.
UiText {
    objectName: "frameRate"
    visible: text
    padding: Theme.tight
    font.pixelSize: Theme.caption
    Rectangle { anchors.fill: parent; z: -1; color: Theme.plate; radius: Theme.corner }
}
