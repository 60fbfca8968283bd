import Armourer

// Counts the shots of a burst, on the trigger's pin. With each round the carrier swings the lever, which turns the
// ratchet by one tooth. After the last round the ratchet lets the second sear rise, which holds the hammer until the
// trigger is let go. The scene must have a `carrier` and a `hammer`.
Piece {
    DrivenPlate {
        id: ratchetLever; by: carrier.back; led: [0.1,0, 0.6,1]; at: "0.74,0.05,-0.07"; swings: [20,46]
        width: 0.012; outline: [0.725,-0.085, 0.725,0.02, 0.74,0.065, 0.76,0.06, 0.75,0.01, 0.757,-0.085]
    }
    DrivenPin { id: ratchet; by: hammer.strokes; led: [0,0, 3,1]; at: "0.64,0.03,-0.07"; swings: [10,100]; flutes: 9; depth: 0.008; from: 0.024; to: 0.038
        radius: 0.036 }
    DrivenPlate {
        id: burstSear; by: hammer.Disconnected; at: "0.64,0.016,-0.07"; swings: [180,150]
        width: 0.012; round: 0; outline: [0.55,-0.06, 0.55,-0.038, 0.66,-0.045, 0.66,-0.09, 0.62,-0.09]
    }
}
