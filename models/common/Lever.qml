import QtQuick
import Armourer

// A lever, or a slide, that a finger draws and a spring takes home: what it works asks how far `out` it is.
SlidingPart {
    apart: "Fitted"; givesWay: 0.02
}
