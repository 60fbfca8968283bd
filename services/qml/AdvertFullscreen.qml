import QtQuick
import Armourer

// The advert that covers everything until it is closed. It belongs above all else in the window.
Rectangle {
    id: advert
    property real unit: 1 // pixels in a point; for these two see the theme
    property string family: Qt.application.font.family

    anchors.fill: parent
    visible: AdvertScreen.fullscreen != ""
    color: "#171b1f"
    onVisibleChanged: {
        isSeen = !AdvertScreen.cameUnasked
        if (visible) close.forceActiveFocus()
    }

    // Whoever presses before he can have seen it means what lies below: he gets that, without the advert.
    property bool isSeen: false
    Timer {
        interval: 700
        running: advert.visible && !advert.isSeen && picture.status !== Image.Loading
        onTriggered: advert.isSeen = true
    }
    MouseArea { // afterwards, that is out of reach
        anchors.fill: parent
        hoverEnabled: true
        onPressed: mouse => {
            mouse.accepted = advert.isSeen
            if (!advert.isSeen) AdvertScreen.closeFullscreen()
        }
        onWheel: wheel => wheel.accepted = true
    }
    readonly property bool speaks: AdvertScreen.fullscreenWords.length > 0
    Image {
        id: picture
        anchors { fill: parent; bottomMargin: advert.speaks ? words.height + 32 * advert.unit : 0 }
        source: AdvertScreen.fullscreen
        fillMode: Image.PreserveAspectFit
        asynchronous: true
        mipmap: true
    }
    Column { // of whose model the picture is
        id: words
        anchors { left: parent.left; right: parent.right; bottom: parent.bottom; margins: 16 * advert.unit }
        visible: advert.speaks
        Repeater {
            model: AdvertScreen.fullscreenWords
            Text {
                required property int index
                required property string modelData
                width: words.width
                text: modelData
                textFormat: Text.PlainText
                wrapMode: Text.Wrap
                color: "#f2efe7"
                horizontalAlignment: Text.AlignHCenter
                font { pixelSize: (index ? 14 : 20) * advert.unit; bold: !index; family: advert.family }
            }
        }
    }
    AdvertLabel {
        unit: advert.unit
        font.family: advert.family
    }
    Rectangle {
        id: close
        anchors { right: parent.right; top: parent.top; margins: 8 * advert.unit }
        width: Math.max(height, caption.implicitWidth + 24 * advert.unit)
        height: 44 * advert.unit
        radius: 3 * advert.unit
        color: press.containsMouse ? "white" : "#f2efe7"
        activeFocusOnTab: true
        Accessible.role: Accessible.Button
        Accessible.name: caption.text
        Accessible.onPressAction: AdvertScreen.closeFullscreen()
        Keys.onPressed: event => {
            event.accepted = true // nothing reaches the screen below
            if ([Qt.Key_Escape, Qt.Key_Back, Qt.Key_Return, Qt.Key_Enter, Qt.Key_Space].includes(event.key))
                AdvertScreen.closeFullscreen()
        }
        Text {
            id: caption
            anchors.centerIn: parent
            text: AdvertScreen.close
            textFormat: Text.PlainText
            color: "#14181b"
            font { pixelSize: 14 * advert.unit; bold: true; family: advert.family }
        }
        MouseArea {
            id: press
            anchors.fill: parent
            hoverEnabled: true
            onClicked: AdvertScreen.closeFullscreen()
        }
    }
}
