import Armourer

// The lower half of a carrier that comes apart: the bed of an ArmaliteBolt, with the web behind it that carries the firing pin.
Node {
    component Half: TubeWall { first: 180; last: 360; thickness: 0.014 }
    Half { from: 0.085; to: 0.42; radius: 0.053 }
    Half { from: 0.088; to: 0.106; radius: 0.042; thickness: 0.010 } // the lip round the bolt
    Half { from: 0.290; to: 0.318; radius: 0.037; thickness: 0.024 } // the web
    Half { from: 0.400; to: 0.420; radius: 0.040 }
    Extrusion { width: 0.05; bevel: 0.006; outline: [0.36,-0.066, 0.36,-0.05, 0.42,-0.05, 0.42,-0.06] } // cocks the hammer
}
