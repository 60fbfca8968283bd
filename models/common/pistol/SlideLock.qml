import Armourer

// The lock that keeps a slide on its frame. Its ends are visible on both sides. While a finger draws it down, the slide
// can run forward off its place; it then keeps the lock down. The scene must have a `slide`.
Toggle {
    property alias springsBackWhen: open.heldOnlyWhen
    position: "-0.30,0,-0.17"; slidesTo: "-0.30,0,-0.205"
    soundToggle: "latchLight"
    Notch { name: "Closed"; at: 0 }
    Notch { id: open; name: "Open"; at: 1; heldOnlyWhen: slide.On; when: !slide.Off }
}
