import QtQuick
import Armourer

// The magazine catch of a Kalashnikov, ahead of the guard.
Detail {
    position: "0.395,0,-0.11"; swings: [100,80]; angles: "0,100,0"
    Strip { width: 0.05; thickness: 0.02; round: 0.03; path: [0.39,-0.09, 0.395,-0.16, 0.41,-0.25] }
}
