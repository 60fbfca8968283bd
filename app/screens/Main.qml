import QtQuick
import Armourer.View
import Shell

// The program's window: the table, and on it the screen that is open.
Window {
    id: window
    width: Math.min(1280, Screen.desktopAvailableWidth)
    height: Math.min(720, Screen.desktopAvailableHeight - 40) // leaves room for the window's title bar
    minimumWidth: 640
    minimumHeight: 360
    visible: true
    title: Application.displayName
    color: Theme.ink

    property bool still: false // no animations: for screenshots
    property int frames: 0 // so far: the interface is painted first, then its icons, then the table, which takes longest
    onFrameSwapped: {
        if (frames > 2)
            return
        ++frames
        requestUpdate()
    }
    onActiveFocusItemChanged: { // a list scrolls to what the keyboard has reached
        const item = activeFocusItem
        let list = item?.visualFocus ? item.parent : null
        while (list && !(list instanceof Flickable))
            list = list.parent
        if (!list)
            return
        const top = item.mapToItem(list.contentItem, 0, 0).y
        list.contentY = Math.max(top + item.height - list.height, Math.min(list.contentY, top))
    }
    Binding { target: Theme; property: "still"; value: window.still }
    Binding { target: Theme; property: "window"; value: Qt.size(window.width, window.height) }
    Binding { target: Theme; property: "language"; value: Texts.language }

    SceneView {
        id: table
        objectName: "table"
        readonly property MainMenu menu: screen.item as MainMenu
        readonly property rect room: menu ? menu.showcase : Qt.rect(0, 0, window.width, banner.y)
        x: room.x
        y: room.y
        width: window.frames > 2 ? room.width : 0
        height: room.height
        plays: !menu
        Keys.forwardTo: screen.item // has the focus after a touch, but only the screens know keys
        scene: width <= 0 ? null : menu ? menu.controller.showcase.scene : OpenScreen.scene // the scene starts only when the window has a size
        onDue: time => { if (menu) menu.controller.showcase.onFrame(time) }
    }
    Loader {
        id: screen
        anchors { left: parent.left; right: parent.right; top: parent.top; bottom: banner.top }
        clip: true // panels reach one line beyond it, over the banner
        enabled: !sheet.item // nor does the keyboard reach what lies under a sheet
        focus: enabled
        sourceComponent: OpenScreen.gui ? gameScreen : OpenScreen.shown === "Diagram" ? diagramScreen : mainMenu
    }
    Component { id: gameScreen; GameScreen { frameRate: table.frameRate } }
    Component { id: mainMenu; MainMenu { frameRate: table.frameRate } }
    Component { id: diagramScreen; DiagramScreen {} }

    AdvertBanner {
        id: banner
        anchors { bottom: parent.bottom; horizontalCenter: parent.horizontalCenter }
    }
    Loader { // what must be closed before anything else can be used: one at a time
        id: sheet
        anchors.fill: parent
        focus: item
        sourceComponent: Adverts.fullscreen != "" ? advert : OpenScreen.problem ? problem
            : GameService.isSignInAsked ? signIn : GameService.isLeaderboardOpen ? leaderboard : null
    }
    Component { id: advert; AdvertSheet {} }
    Component { id: problem; Problem {} }
    Component { id: signIn; SignInSheet {} }
    Component { id: leaderboard; LeaderboardSheet {} }
}
