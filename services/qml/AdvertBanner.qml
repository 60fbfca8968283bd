import QtQuick
import Armourer

// The advert at the lower edge. While there is none it takes no room.
Item {
    id: banner
    property real unit: 1 // pixels in a point; for these two see the theme
    property string family: Qt.application.font.family

    implicitWidth: AdvertScreen.isBannerWide && parent ? parent.width : 320 * unit
    implicitHeight: visible ? 50 * unit : 0
    visible: AdvertScreen.banner != ""

    Rectangle {
        anchors.fill: parent
        color: "#171b1f"
    }
    readonly property bool speaks: AdvertScreen.bannerWords.length > 0
    Row {
        anchors.centerIn: parent
        spacing: 12 * banner.unit
        Image {
            width: banner.speaks ? 2 * height : banner.width
            height: banner.height
            source: AdvertScreen.banner
            fillMode: Image.PreserveAspectFit
            asynchronous: true
            mipmap: true
            Rectangle { visible: banner.speaks; anchors.fill: parent; z: -1; color: "#b4bbc0" } // black steel shows only on something light
        }
        Text { // smaller where it is long; a narrow banner has room for the name alone
            readonly property real room: banner.width - 2 * banner.height - 2 * (label.width + 24 * banner.unit)
            visible: banner.speaks
            anchors.verticalCenter: parent.verticalCenter
            width: room
            height: banner.height - 4 * banner.unit
            text: room > 240 * banner.unit ? AdvertScreen.bannerWords.join("\n") : AdvertScreen.bannerWords[0] ?? ""
            textFormat: Text.PlainText
            wrapMode: Text.Wrap
            fontSizeMode: Text.Fit
            minimumPixelSize: 6
            verticalAlignment: Text.AlignVCenter
            color: "#f2efe7"
            font { pixelSize: 12 * banner.unit; family: banner.family }
        }
    }
    AdvertLabel {
        id: label
        unit: banner.unit
        font.family: banner.family
    }
    MouseArea {
        anchors.fill: parent
        onClicked: AdvertScreen.openBanner()
    }
}
