import QtQuick.Dialogs

FolderDialog { Component.onCompleted: open() }
