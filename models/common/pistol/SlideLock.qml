import QtQuick
import Armourer

// What keeps a slide on its frame; its ends look out on both sides. Down, it lets the slide off, and springs home behind it.
Toggle {
    position: "-0.30,0,-0.17"; slidesTo: "-0.30,0,-0.205"
    soundToggle: "latchLight"
    Notch { name: "Closed"; at: 0 }
    Notch { name: "Open"; at: 1; when: slide.back < 0.15 && !slide.AlmostOut && !slide.Off }
}
