import QtQuick

// The mouse wheel moves a list by lines. Left to itself, a Flickable takes slow notches for hardly any movement, and quick ones for a throw.
WheelHandler {
    required property Flickable list
    onWheel: event => {
        const to = list.contentY - event.angleDelta.y / 120 * Theme.px(72)
        const top = list.originY ?? 0 // a ListView moves it as it learns how high its rows are
        list.contentY = Math.max(top, Math.min(to, top + list.contentHeight - list.height))
    }
}
