import QtQuick
import Shell

ScrollColumn {
    id: page
    required property PanelLinks links
    PushButton { objectName: "store"; width: parent.width; visible: page.links.store; symbol: "achievements"; text: Texts.rateInStore
        onClicked: page.links.goToStore() }
    PushButton { objectName: "page"; width: parent.width; visible: page.links.page; symbol: "links"; text: Texts.ourPage; onClicked: page.links.goToSocials() }
}
