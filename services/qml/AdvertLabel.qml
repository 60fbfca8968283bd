import QtQuick
import Armourer

// Nobody should take an advert for a part of the program.
Text {
    property real unit: 1
    anchors { left: parent.left; top: parent.top; margins: 4 * unit }
    text: AdvertScreen.advertisement
    textFormat: Text.PlainText
    color: "#f2efe7"
    font.pixelSize: 12 * unit
    Rectangle {
        anchors { fill: parent; margins: -2 * parent.unit }
        z: -1
        color: "#d9171b1f"
        radius: 3 * parent.unit
    }
}
