import QtQuick
import Armourer

// The dust cover over an Armalite's port. Whatever passes behind it throws it open. Only a finger shuts it.
FoldingPart {
    opens: carrier.In && carrier.back > 0.15 && !carrier.caught; openApart: true
    locked: carrier.thrownBack
    onlyForFiring: true
    position: "0.23,-0.094,-0.060"; fromAngle: "0,90,10"; toAngle: "0,90,165"
    Extrusion { material: "anodised"; width: 0.01; middle: -0.095; bevel: 0.004; round: 0.01; outline: [0.046,-0.058, 0.046,0.060, 0.406,0.060, 0.406,-0.058] }
    Extrusion { material: "anodised"; width: 0.012; middle: -0.102; bevel: 0.005; round: 0.014; outline: [0.060,-0.048, 0.060,0.050, 0.392,0.050, 0.392,-0.048] }
    Lathe { material: "anodised"; axis: -0.060; middle: -0.094; profile: [0.43,0, 0.43,0.011, 0.03,0.011, 0.03,0] }
}
