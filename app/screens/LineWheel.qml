import QtQuick

// The mouse wheel moves a list by lines. Left to itself, a Flickable takes slow notches for hardly any movement, and quick ones for a throw.
WheelHandler {
    required property Flickable list
    onWheel: event => {
        const to = list.contentY - event.angleDelta.y / 120 * Theme.px(72)
        list.contentY = Math.max(0, Math.min(to, list.contentHeight - list.height))
    }
}
