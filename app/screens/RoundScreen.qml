import QtQuick
import Shell

// The screen of a round: readings and buttons over the table, or one of the menus.
FocusScope {
    id: round
    readonly property QtObject gui: Stage.gui
    property string frameRate

    Keys.onEscapePressed: gui.actionBack()
    Keys.onBackPressed: gui.actionBack()

    RoundOverlay {
        id: overlay
        anchors.fill: parent
        visible: round.gui.isRunning
        gui: round.gui
    }
    FrameRate {
        anchors { left: parent.left; bottom: parent.bottom; margins: Theme.gap }
        text: round.frameRate
    }
    Loader {
        anchors.fill: parent
        active: !round.gui.isRunning
        focus: active
        onActiveChanged: round.forceActiveFocus() // takes the keyboard's focus from the table, which got it with the last touch
        sourceComponent: RoundMenu { gui: round.gui; focus: true }
    }
}
