import QtQuick
import Shell

// The screen of a game: readings and buttons over the table, or one of the menus.
FocusScope {
    id: screen
    readonly property QtObject gui: OpenScreen.gui
    property string frameRate

    Keys.onEscapePressed: event => back(event)
    Keys.onBackPressed: event => back(event)
    function back(key) {
        if (!key.isAutoRepeat) gui.isPaused ? gui.game.resume() : gui.game.pause()
    }

    GameOverlay {
        id: overlay
        anchors.fill: parent
        visible: screen.gui.isRunning
        gui: screen.gui
    }
    FrameRate {
        anchors { left: parent.left; bottom: parent.bottom; margins: Theme.gap }
        text: screen.frameRate
    }
    Loader {
        anchors.fill: parent
        active: !screen.gui.isRunning
        focus: active
        onActiveChanged: screen.forceActiveFocus() // takes the keyboard's focus from the table, which got it with the last touch
        sourceComponent: GameMenu { gui: screen.gui; focus: true }
    }
}
