import Armourer

// The bolt catch on the left of a 5.56 x 45 mm rifle: a paddle outside, and a foot inside that the magazine lifts. The
// scene must have a `lower`.
BoltCatch {
    material: "anodised"
    lockedWhen: !lower.On; coveredWhen: lower.On
    position: "0.46,0.078,-0.13"; homeAngles: "0,0,10"; endAngles: "0,0,21"
    Extrusion { width: 0.016; middle: 0.088; round: 0.012; outline: [0.43,-0.185, 0.43,-0.135, 0.445,-0.115, 0.445,-0.075, 0.49,-0.075, 0.49,-0.185] }
    Block { width: 0.07; middle: 0.045; bevel: 0.004; corners: [0.45,-0.105, 0.48,-0.083] }
}
