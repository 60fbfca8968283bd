import Armourer

// A safety that is pushed through from one side to the other, or drawn.
SlideSwitch {
    called: ["Fire", "Safe"]
}
