import QtQuick
import QtQuick.Dialogs

FolderDialog { Component.onCompleted: open() }
