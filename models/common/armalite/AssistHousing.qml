import Armourer

// The housing of the ForwardAssist: a short tube, set at an angle into the side of
// the upper receiver, into which its front end tapers.
Lathe { material: "anodised"; position: "0.75,-0.100,0.020"; angles: "0,0,-27"; bevel: 0.005
    profile: [0.036,0, 0.036,0.037, 0.030,0.042, -0.045,0.042, -0.085,0.038, -0.120,0.029, -0.145,0.016, -0.15,0] }
