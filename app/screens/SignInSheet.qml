import QtQuick
import Shell

// Who plays, and in which folder his results meet those of others.
Sheet {
    id: sheet
    required property GameServicePanels service
    property url folder: service.folder
    readonly property bool isAsked: player.text === service.player && (service.isKnown || service.formerly) // whether it is he
    title: Texts.signIn
    onCloseAsked: service.cancel()

    UiText {
        objectName: "problem"
        width: parent.width
        text: sheet.service.problem ? Theme.lineStart + sheet.service.problem : Texts.shareFolder
        color: sheet.service.isKnown || sheet.service.formerly ? Theme.enamel : sheet.service.problem ? Theme.red : Theme.enamelDim
    }
    UiText { width: parent.width; text: Texts.playerName }
    TextLine {
        id: player
        objectName: "player"
        width: parent.width
        text: sheet.service.player
        focus: true
        onAccepted: done.clicked()
    }
    PushButton { objectName: "folder"; width: parent.width; text: Texts.chooseFolder; onClicked: folders.active = true }
    UiText {
        width: parent.width
        objectName: "place"
        text: decodeURIComponent(sheet.folder.toString().replace("file://", "")) || Texts.onlyHere
        color: Theme.enamelDim
        font.pixelSize: Theme.caption
        horizontalAlignment: sheet.folder != "" ? Text.AlignLeft : undefined
    }
    Row { // side by side: on a phone there is no height for both
        width: parent.width
        spacing: Theme.gap
        readonly property real half: (width - spacing) / 2
        PushButton {
            id: done
            objectName: "enter"
            width: parent.half
            height: Math.max(implicitHeight, leave.implicitHeight)
            main: true
            enabled: player.text.trim()
            text: sheet.isAsked ? Texts.thatIsMe : Texts.signIn
            onClicked: sheet.service.accept(player.text, sheet.folder, sheet.isAsked)
        }
        PushButton {
            id: leave
            objectName: "close"
            width: parent.half
            height: done.height
            text: Texts.close
            onClicked: sheet.service.cancel()
        }
    }
    PushButton {
        objectName: "somebodyElse"
        width: parent.width
        visible: sheet.isAsked && sheet.service.formerly
        text: Texts.thatIsNotMe
        onClicked: sheet.service.accept(player.text, sheet.folder)
    }
    Loader {
        id: folders
        active: false
        source: "FolderChoice.qml"
        onLoaded: {
            item.currentFolder = sheet.folder != "" ? sheet.folder : sheet.service.home
            item.open()
        }
        function close() {
            active = false
            player.forceActiveFocus()
        }
        Connections {
            target: folders.item
            function onAccepted() { sheet.folder = folders.item.selectedFolder; folders.close() }
            function onRejected() { folders.close() }
        }
    }
}
