import Armourer

// The words at a rifle's selector, on both sides. Its lever points to safe and to automatic fire; for single shots it stands up beside
// the word, since it reaches over the upper receiver.
Node {
    id: words
    property string finish: "white"
    property string fires: finish // of the two in which it fires
    TwoSidedMarking { text: "SAFE"; x: 0.547; y: 0.078; z: -0.165; height: 0.016; finish: words.finish }
    TwoSidedMarking { text: "SEMI"; x: 0.648; y: 0.078; z: -0.115; height: 0.016; finish: words.fires }
    TwoSidedMarking { text: "AUTO"; x: 0.860; y: 0.078; z: -0.165; height: 0.016; finish: words.fires }
}
