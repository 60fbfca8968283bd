import QtQuick
import Shell

// A round: the table with what lies on it, the readings and buttons above it, or one of its menus.
FocusScope {
    id: round
    readonly property QtObject gui: Stage.gui
    property string frameRate

    Keys.onEscapePressed: back()
    Keys.onBackPressed: back()
    function back() {
        if (gui.inGameTransparentMenu) gui.actionPause()
        else if (gui.btnResume) gui.actionResume()
    }

    RoundOverlay {
        id: overlay
        anchors.fill: parent
        visible: round.gui.inGameTransparentMenu
        gui: round.gui
    }
    FrameRate {
        anchors { left: parent.left; bottom: parent.bottom; margins: Theme.gap }
        text: round.frameRate
    }
    Loader {
        anchors.fill: parent
        active: !round.gui.inGameTransparentMenu
        focus: active
        onActiveChanged: round.forceActiveFocus() // from the table, where the last finger was
        sourceComponent: RoundMenu { gui: round.gui; focus: true }
    }
}
