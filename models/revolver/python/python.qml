import Armourer

// 292 mm from muzzle (x -1.69) to butt; 1 unit is 90 mm, so that the frame's parts are those of its bigger sister.
ColtRevolver {
    id: python; cartridge: "38 Special"; mmPerUnit: 90
    finish: "royalblue"; rake: 0.28
    strap: [-0.178,0.150, 0.20,0.151, 0.505,0.152]
    muzzle: -1.69; caliber: 0.0505; rounds.muzzleSpeed: 300; rounds.carried: 6; rounds.dropsLive: 3.45 // clear of its long barrel when it is turned over
    rounds.coveredWhen: !speedloader.Off
    craneClosesWhen: speedloader.Off && (craneLock.On || cylinder.held) // it would meet the frame
    frameShapes: [
        PinHole { id: frontHole; position: "0.545,0.09,-0.43"; fitsWhen: cover.On && (crane.Off || crane.On || (crane.Sliding && crane.out > 0.6)) },
        PinHole { id: backHole; position: "0.79,0.09,-0.31"; fitsWhen: cover.On; freeWhen: leftGrip.Off },
        // rear sight, sprung and adjustable
        Extrusion { material: python.finish; width: 0.075; bevel: 0.004; round: 0.01
            outline: [0.12,0.10, 0.12,0.150, 0.17,0.162, 0.47,0.170, 0.50,0.170, 0.50,0.11] },
        Extrusion { material: python.finish; width: 0.13; bevel: 0.003; outline: [0.440,0.13, 0.450,0.182, 0.512,0.186, 0.516,0.13] },
        Extrusion { material: "engraved"; width: 0.032; bevel: 0.001; outline: [0.452,0.166, 0.452,0.1832, 0.5158,0.1868, 0.5158,0.166] }, // its notch
        Pin { material: python.finish; x: 0.480; z: 0.158; bevel: 0.002; radius: 0.018; from: -0.078; to: -0.06 },
        Pin { material: python.finish; x: 0.545; z: -0.43; radius: 0.030; from: -0.03; to: 0.068 }, // into which the cover's screws go
        Pin { material: python.finish; x: 0.79; z: -0.31; radius: 0.030; from: -0.03; to: 0.068 },
        DrivenPin { // pushed in by the crane's screw, it holds its hinge
            follows: craneLock; at: "-0.03,-0.02,-0.415"; slidesFrom: "-0.03,-0.045,-0.415"; slidesTo: "-0.03,0.01,-0.415"
            bevel: 0.003; from: -0.02; to: 0.03; radius: 0.012
        },
        Node {
            id: barrel
            Lathe { material: python.finish; profile: [0,0.052, 0,0.076, -0.15,0.078, -0.177,0.078, -1.66,0.0985, -1.68,0.0985, -1.69,0.092, -1.69,0.052] }
            Marking { text: "COLT'S PT. F.A. MFG. CO. HARTFORD, CONN. U.S.A."; x: -0.85; z: 0.0; y: -0.1035; height: 0.018 }
            Marking { text: "PYTHON 357"; x: -0.62; z: 0.0; y: 0.1035; height: 0.023 }
            Marking { text: "★ 357 MAGNUM CTG. ★"; x: -1.15; z: 0.0; y: 0.1035; height: 0.023 }
            component Side: Milled { // barrel and full lug, in one; open to the left, where the rod swings out
                material: python.finish; nose: 100; corners: 0.008; round: 0.002
                section: [0.0500,-0.2260, 0.0616,-0.2245, 0.0725,-0.2200, 0.0818,-0.2128, 0.0890,-0.2035, 0.0935,-0.1926, 0.0950,-0.1810, 0.1000,0.0000,
                    0.0992,0.0123, 0.0970,0.0245, 0.0932,0.0362, 0.0880,0.0475, 0.0815,0.0580, 0.0737,0.0676, 0.0648,0.0761, 0.0550,0.0835, 0.0442,0.0897,
                    0.0328,0.0945, 0.0209,0.0978, 0.0087,0.0996]
                outline: [-0.178,-0.226, -0.178,0.0996, -1.680,0.0996, -1.680,-0.02, -1.650,-0.205, -1.636,-0.220, -1.610,-0.226]
            }
            Side { only: "right" }
            Side {
                only: "left"
                holes: [[-0.170,-0.104, -0.620,-0.104, -0.643,-0.110, -0.660,-0.127, -0.666,-0.150, -0.660,-0.173, -0.643,-0.190, -0.620,-0.196, -0.170,-0.196]]
            }
            // its right wall
            Loft { material: python.finish; position: "0,-0.064,0"; widths: [0.0604]; oval: [0.1]; widest: 0.55; bevel: 0.002
                top: [-0.1785,-0.080, -1.60,-0.080]; bottom: [-0.1785,-0.210, -1.60,-0.210] }
            // the ventilated rib
            Block { material: python.finish; width: 0.072; bevel: 0.003; corners: [-1.68,0.131, 0.11,0.150] }
            Extrusion {
                material: python.finish; width: 0.064; bevel: 0.003; outline: [-1.68,0.07, -1.68,0.140, 0.05,0.140, 0.05,0.07]
                holes: [[-1.149,0.0920, -1.138,0.0957, -1.131,0.1053, -1.131,0.1172, -1.138,0.1268, -1.149,0.1305, -1.401,0.1305, -1.412,0.1268, -1.419,0.1172,
                        -1.419,0.1053, -1.412,0.0957, -1.401,0.0920], [-0.709,0.0920, -0.698,0.0957, -0.691,0.1053, -0.691,0.1172, -0.698,0.1268, -0.709,0.1305,
                        -0.961,0.1305, -0.972,0.1268, -0.979,0.1172, -0.979,0.1053, -0.972,0.0957, -0.961,0.0920],
                    [-0.269,0.0920, -0.258,0.0957, -0.251,0.1053, -0.251,0.1172, -0.258,0.1268, -0.269,0.1305, -0.521,0.1305, -0.532,0.1268, -0.539,0.1172,
                        -0.539,0.1053, -0.532,0.0957, -0.521,0.0920]]
            }
            // front sight
            Extrusion { material: python.finish; width: 0.04; bevel: 0.003; round: 0.01
                outline: [-1.64,0.145, -1.635,0.22, -1.605,0.23, -1.36,0.155, -1.36,0.145] }
            Extrusion { width: 0.042; bevel: 0.001; material: "engraved"; outline: [-1.56,0.210, -1.56,0.2155, -1.553,0.2145, -1.553,0.208]; count: 7
                step: "0.022,0,-0.0068" }
        }
    ]

    hammerShapes: [
        Extrusion { // its broad spur stands up behind the sight
            material: python.finish; width: 0.082; bevel: 0.004; round: 0.012
            outline: [0.581,-0.407, 0.567,-0.248, 0.562,-0.058, 0.545,0.060, 0.546,0.102, 0.555,0.122, 0.576,0.131, 0.620,0.128, 0.675,0.120, 0.725,0.119,
                0.775,0.125, 0.788,0.082, 0.764,0.067, 0.742,0.047, 0.726,0.021, 0.717,-0.008, 0.718,-0.036, 0.775,-0.075, 0.765,-0.210, 0.714,-0.375]
        },
        HammerSpur { finish: python.finish; line: [0.668,0.122, 0.725,0.121, 0.775,0.128, 0.820,0.139, 0.855,0.145]; wide: 0.135; thick: 0.050 }
    ]

    // --- grips and side cover ---

    component Panel: GripPanel {
        id: panel
        Loft { // target stocks: wide at the foot, and closed before the front strap
            material: "wood"; position: Qt.vector3d(0, 0.078 * panel.side, 0); bevel: 0.03
            widths: [0.08, 0.14, 0.165, 0.168, 0.168, 0.17, 0.175, 0.185, 0.18]; oval: [0.5, 0.7, 0.8, 0.8, 0.75, 0.7, 0.65, 0.6]; round: 0.3
            top: [0.790,-0.205, 0.850,-0.235, 0.873,-0.310, 0.932,-0.405, 1.035,-0.515, 1.160,-0.655, 1.272,-0.810, 1.372,-0.970, 1.456,-1.090, 1.528,-1.170,
                1.545,-1.200, 1.540,-1.232, 1.520,-1.250]
            bottom: [0.735,-0.225, 0.649,-0.300, 0.618,-0.430, 0.610,-0.560, 0.640,-0.690, 0.716,-0.820, 0.792,-0.950, 0.842,-1.080, 0.862,-1.190, 0.880,-1.270,
                0.915,-1.310, 0.960,-1.324]
        }
        Loft { // they meet in a fine seam, in front of the frame
            material: "wood"; position: Qt.vector3d(0, 0.0255 * panel.side, 0); widths: [0.049]; oval: [0.06]; bevel: 0.002
            top: [0.680,-0.555, 0.710,-0.690, 0.785,-0.820, 0.860,-0.950, 0.910,-1.080, 0.940,-1.190, 0.975,-1.300]
            bottom: [0.616,-0.555, 0.645,-0.690, 0.720,-0.820, 0.796,-0.950, 0.844,-1.080, 0.863,-1.190, 0.884,-1.270, 0.912,-1.304]
        }
        Extrusion { // the seam below the frame
            material: "wood"; width: 0.049; middle: 0.0255 * panel.side; bevel: 0.004; round: 0.04
            outline: [0.930,-1.225, 0.895,-1.283, 0.920,-1.307, 0.960,-1.320, 1.515,-1.247, 1.532,-1.205, 1.480,-1.170, 1.0,-1.235, 0.935,-1.195]
        }
        // their checkering, within two grooves
        readonly property list<real> field: [0.725,-0.547, 0.765,-0.505, 0.895,-0.435, 0.985,-0.530, 1.095,-0.665, 1.205,-0.820, 1.305,-0.980,
            0.920,-1.050, 0.850,-0.880, 0.752,-0.735, 0.695,-0.590, 0.725,-0.547]
        Pressed { material: "wood"; y: 0.165 * panel.side; round: 0.03; width: 0.014; out: -0.006; soft: 0.004; line: panel.field }
        Pressed { checkered: true; material: "wood"; y: 0.165 * panel.side; round: 0.03; out: 0.0015; outline: panel.field.slice(2) }
        // the maker's medallion
        Pin { material: "brass"; x: 0.785; z: -0.385; bevel: 0.006
            profile: side > 0 ? [0.12,0, 0.12,0.045, 0.163,0.045, 0.163,0.038, 0.161,0.036, 0.161,0] : [-0.161,0, -0.161,0.036, -0.163,0.038, -0.163,0.045,
                -0.12,0.045, -0.12,0] }
        ColtRevolver.Emblem { material: "brass"; position: Qt.vector3d(0.785, 0.162 * panel.side - 0.0861, -0.385) }
    }
    SideScrew { id: gripScrew; at: "1.075,-0.82"; wall: 0.160; shank: 0.22; touched: "0.12,0.34,0.12"; tableAt: "-0.35,0,1.05"; seatRadius: 0.2
        fitsWhen: leftGrip.On && rightGrip.On; material: python.finish }
    Panel { id: leftGrip; tableAt: "2.1,0,-0.45" }
    Panel { id: rightGrip; side: -1; tableAt: "-1.45,0,1.2"; tableAngles: "180,62,0"; handAngles: "0,0,0" }

    AnyHoleScrew { id: coverScrew1; at: "0.545,-0.43"; hole: frontHole; holes: [frontHole, backHole]; tableAt: "-0.1,0,1.05"; material: python.finish
        touched: "0.09,0.20,0.09" }
    // under the left panel
    AnyHoleScrew { id: coverScrew2; at: "0.79,-0.31"; hole: backHole; holes: [frontHole, backHole]; tableAt: "0.15,0,1.05"; material: python.finish
        touched: "0.09,0.20,0.09" }
    ColtRevolver.Cover {
        id: cover; finish: python.finish
        leavesWhen: coverScrew1.Off && leftGrip.Off && coverScrew2.Off && !crane.Between; fitsWhen: leftGrip.Off && !crane.Between
        ScrewBore { of: coverScrew1 }
        ScrewBore { of: coverScrew2 }
    }

    SideScrew { // across the crane's hinge
        id: craneLock; at: "-0.03,-0.415"; wall: -0.082; shank: 0.06; material: python.finish
        tableAt: "0.4,0,1.05"; fitsWhen: crane.On || crane.Open
    }

    KnobLoader { id: speedloader; fittedTo: python.cylinder }

    GameController {
        assembledWhen: !crane.Off
        TakeApart {
            still: rounds.Empty
            Step { name: "unloaded"; reaches: rounds.Empty; judgedWhen: !bullet.Unfired; shows: [cylinderLatch, crane, ejector] }
            Step { name: "grips off"; brings: gripScrew.Off && leftGrip.Off && rightGrip.Off; shows: [crane, gripScrew, leftGrip, rightGrip] }
            Step { name: "crane and cover off"; brings: coverScrew1.Off && coverScrew2.Off && cover.Off && craneLock.Off && crane.Off; through: [frame, crane] }
        }
        PutTogether {
            Step { name: "crane and cover on"; brings: !crane.Off && craneLock.On && cover.On && coverScrew1.On && coverScrew2.On; still: crane.On; through: frame
                judgedWhen: craneLock.On && crane.Open && crane.out < 0.1 } // swung shut too early
            Step { name: "grips on"; brings: leftGrip.On && rightGrip.On && gripScrew.On; still: crane.On }
        }
        SeeThrough { level: 1; glass: [cover, leftGrip, rightGrip, cylinderLatch]; edges: frame }
        SeeThrough { level: 2; glass: [barrel, crane, cylinder, speedloader] }
    }
}
