import QtQuick
import Armourer

// A plunger in the face of a rotating bolt, pressed in as long as a round lies before it. Its scene has a bolt and a feed.
DrivenRod { by: feed.Chambered && bolt.On; at: "0.01,0.018,0"; goes: "0.015,0,0"; bevel: 0.001; from: -0.012; to: 0.05; radius: 0.005 }
