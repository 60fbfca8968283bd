import Armourer

// The ridge on the right side of a forged lower receiver, from the front pin to the magazine catch.
Extrusion { material: "anodised"; width: 0.026; middle: -0.075; bevel: 0.006; round: 0.012
    outline: [0.14,-0.086, 0.425,-0.086, 0.452,-0.100, 0.458,-0.175, 0.438,-0.175, 0.432,-0.112, 0.415,-0.103, 0.14,-0.103] }
