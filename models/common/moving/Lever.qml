import Armourer

// A lever or slide that a finger draws and a spring takes home. The parts that it works use its `out`.
SlidingPart {
    captive: true; givesWay: 0.02
}
