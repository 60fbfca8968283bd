import QtQuick
import Shell

// An error message: a sentence, then its explanation.
Sheet {
    id: problem
    readonly property var lines: OpenScreen.problem.split("\n")
    title: Theme.lineStart + lines[0]
    onCloseAsked: OpenScreen.problem = ""
    UiText { objectName: "meaning"; width: parent.width; visible: text; text: problem.lines.slice(1).join("\n") }
    PushButton { objectName: "close"; width: parent.width; main: true; focus: true; text: Texts.close; onClicked: OpenScreen.problem = "" }
}
