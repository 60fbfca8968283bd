import QtQuick
import Armourer

// A plunger in the face of a rotating bolt. A round in front of it presses it in.
// The scene must have parts called `bolt` and `feed`.
DrivenRod { by: feed.Chambered && bolt.On; at: "0.01,0.018,0"; goes: "0.015,0,0"; bevel: 0.001; from: -0.012; to: 0.05; radius: 0.005 }
