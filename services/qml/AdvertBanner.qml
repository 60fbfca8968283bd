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
    Image {
        anchors.fill: parent
        source: AdvertScreen.banner
        fillMode: Image.PreserveAspectFit
        asynchronous: true
        mipmap: true
    }
    AdvertLabel {
        unit: banner.unit
        font.family: banner.family
    }
    MouseArea {
        anchors.fill: parent
        onClicked: AdvertScreen.openBanner()
    }
}
