import Armourer

// A ridge just behind the port, steep in front and flat behind. It throws cases
// forward, past the face of a left-handed shooter.
Loft {
    position: "0,-0.084,0"
    material: "anodised"; bevel: 0.004; round: 0.006; oval: [0.12]; widths: [0.020, 0.076, 0.084, 0.068, 0.050, 0.032, 0.012]
    top: [0.405,0.056, 0.440,0.054, 0.560,0.026]; bottom: [0.405,-0.052, 0.440,-0.050, 0.560,-0.012]
}
