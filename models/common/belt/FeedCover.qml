import Armourer

// A cover over the feed, which does not shut over a belt while the bolt is forward.
SlidingPart { stoppedText: "BoltForward" }
