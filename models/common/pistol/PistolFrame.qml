import Armourer

// The frame of a pistol. It lies with its left side up, where the levers are.
RootDetail {
    property alias port: port
    position: "0.35,0,0.4"
    Node { id: port; position: "-0.12,-0.02,0.05"; angles: "20,0,0" } // cases fly out along its z axis
}
