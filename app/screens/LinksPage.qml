import QtQuick
import Shell

ScrollColumn {
    id: page
    required property QtObject links
    PushButton {
        objectName: "store"
        width: parent.width
        visible: page.links.store
        symbol: "achievements"
        text: Texts.rateInStore
        onClicked: page.links.openStore()
    }
    PushButton {
        objectName: "page"
        width: parent.width
        visible: page.links.page
        symbol: "links"
        text: Texts.ourPage
        onClicked: page.links.openPage()
    }
}
