import Armourer

// A double-action trigger. A cocked hammer keeps it half-way back. The running slide disconnects it from the sear,
// until it has been let go as far as `resets`. The scene must have parts called `hammer` and `slide`.
Trigger {
    swings: [70,51]; pushedFraction: 0.47
    pullsFromThere: true; pushedBack: hammer.Cocked
    disconnectsWhen: !slide.Closed && !slide.Off; resets: 0.7
}
