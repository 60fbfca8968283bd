import QtQuick.Dialogs
import Shell

FolderDialog {
    acceptLabel: Texts.chooseFolder
    rejectLabel: Texts.close
}
