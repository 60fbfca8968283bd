import QtQuick
import Armourer

// A plunger in the face of a rotating bolt, pressed in as long as a round lies before it. Its scene has a bolt and a feed.
Driven {
    by: feed.Chambered && bolt.On
    position: "0.01,0.018,0"; slidesTo: "0.025,0.018,0"
    Rod { material: "steel"; middle: 0.018; bevel: 0.001; from: -0.012; to: 0.05; radius: 0.005 }
}
