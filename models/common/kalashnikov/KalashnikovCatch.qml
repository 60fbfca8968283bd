import Armourer

// The magazine catch of a Kalashnikov, in front of the trigger guard.
Piece {
    position: "0.395,0,-0.11"; swings: [100,80]; angles: "0,100,0"
    Strip { width: 0.05; thickness: 0.02; round: 0.03; path: [0.39,-0.09, 0.395,-0.16, 0.41,-0.25] }
    // broader for the thumb
    Loft { widths: [0.052, 0.078, 0.078]; oval: [0.4]; bevel: 0.007; round: 0.06; top: [0.405,-0.165, 0.414,-0.21, 0.424,-0.258]
        bottom: [0.387,-0.165, 0.394,-0.21, 0.402,-0.258] }
}
