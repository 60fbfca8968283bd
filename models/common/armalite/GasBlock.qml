import Armourer

// A rifle's gas block: a ring around the barrel, whose axis is at z 0, and a second ring around the tube above it.
Lathe {
    id: block
    required property real rear
    required property real front
    required property real z // the z coordinate of the tube's axis
    profile: [rear,0.03, rear,0.06, front + 0.01,0.06, front,0.052, front,0.03]
    Lathe { axis: block.z; profile: [block.rear + 0.01,0.025, block.rear + 0.01,0.047, block.front + 0.015,0.047, block.front + 0.015,0.03] }
    Extrusion { width: 0.064; bevel: 0.014; round: 0.02
        outline: [block.rear - 0.02,0.0, block.rear - 0.015,block.z + 0.036, block.front + 0.03,block.z + 0.036, block.front + 0.015,0.0] }
}
