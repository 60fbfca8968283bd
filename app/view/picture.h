// Everything that the painter needs for one picture. A picture that equals the last one is not painted again.
#pragma once
#include "mesh.h"
#include <QMatrix4x4>

// Only what is solid throws a shadow. Smoked: plastic that lets the rounds inside show through
enum class Look { Solid = Node::Solid, Glass = Node::Glass, Edges = Node::Edges, Smoked, Hint };

struct Thing { // what is drawn at one place: a part, or a piece of it that moves on its own
    int number; // identifies the thing from picture to picture; the things are sorted by it
    std::shared_ptr<const Mesh> mesh;
    QMatrix4x4 place;
    Look look;
    bool operator==(const Thing &) const = default;
};

// A muzzle's fire and the smoke or the bubbles that it leaves.
struct Burst {
    Pose place; // burns along its x axis
    float fire, smoke; // 0: it has just begun .. 1: it is over
    float size, thickness; // thickness: of the smoke
    float seed; // makes each flash look different
    bool isUnderWater;
    bool operator==(const Burst &) const = default;
};

struct Quality {
    int table = 0; // walnut, oak, mat
    int gloss = 1; // of the table's wood: 0 oiled, 1 waxed, 2 lacquered
    bool darkRoom = false; // metal mirrors only the lamps
    int samples = 0; // for each pixel, to smooth edges; 0: four, or none with the least care
    bool fineGlass = true;
    bool fineWater = true;
    bool cutOut = false; // only the things, on a transparent background
    bool operator==(const Quality &) const = default;
};

// The look of the table's boards, which differs from weapon to weapon.
struct Boards {
    QVector2D from;
    float turned = 0, narrow = 1; // turned: radians; narrow: above 1 the boards are narrower
    QVector3D stain{1, 1, 1};
    bool operator==(const Boards &) const = default;
};

enum class Care {
    Least, // frames come too late: no smooth edges
    Usual,
    Most, // nothing moves: each frame makes the picture finer
    MostAtOnce, // for stills
};

struct Picture {
    std::vector<Thing> things;
    std::vector<Burst> bursts;
    QVector3D eye;
    QMatrix4x4 toScreen;
    QVector2D middle; // the point of the table that the camera looks at
    Boards boards;
    QVector2D tilt; // of the weapon's side, when it rests on a drum magazine or a handle
    float water = -1; // how much water distorts the picture; -1: no water
    float time = 0; // of the waves
    Quality quality;
    Care care = Care::Usual;
    bool operator==(const Picture &) const = default;
};
