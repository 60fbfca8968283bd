import QtQuick
import Armourer.View
import Shell

// One window for everything: the table, and on it whatever the stage shows.
Window {
    id: window
    width: 1280
    height: 720
    minimumWidth: 480
    minimumHeight: 270
    visible: true
    title: Application.displayName
    color: "#2a2622"

    Binding { target: Theme; property: "windowHeight"; value: window.height }
    Binding { target: Theme; property: "language"; value: Texts.language }

    SceneView {
        id: table
        objectName: "table"
        anchors.fill: parent
        scene: width > 0 ? Stage.scene : null // nothing moves before there is something to see
    }
    Loader {
        id: screen
        anchors.fill: parent
        focus: !problem.active
        sourceComponent: Stage.gui ? round : Stage.shown === "WeaponScheme" ? diagram : Stage.shown === "MainMenu" ? menu : null
    }
    Component { id: round; RoundScreen {} }
    Component { id: menu; MainMenu {} }
    Component { id: diagram; DiagramScreen {} }

    Loader {
        id: problem
        anchors.fill: parent
        active: Stage.problem
        focus: active
        sourceComponent: Problem {}
    }
}
