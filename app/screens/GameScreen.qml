import QtQuick
import Shell

// The screen of a game: readings and buttons over the table, or one of the menus.
FocusScope {
    id: screen
    readonly property QtObject gui: OpenScreen.gui
    property string frameRate
    focus: true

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
        // takes the keyboard's focus from the table, which got it with the last touch, but not from a sheet
        onActiveChanged: if (screen.enabled) screen.forceActiveFocus()
        sourceComponent: GameMenu { gui: screen.gui; focus: true }
    }
}
