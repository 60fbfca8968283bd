import QtQuick
import Armourer

// A double action trigger: a cocked hammer takes up half its way. The running slide parts it from the sear, until it has been
// let go as far as it resets. Its scene has a hammer and a slide.
Trigger {
    swings: [70,51]; kick: 9
    restsOnHammer: true; pushed: hammer.Cocked
    disconnected: !slide.Closed && !slide.Off; resets: 0.7
}
