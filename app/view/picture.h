// All that the painter needs to know for one picture. Two that are equal need no new one.
#pragma once
#include "mesh.h"
#include <QMatrix4x4>

enum class Look { Solid, Glass, Edges, Smoked, Hint }; // smoked: plastic through which one sees the rounds

struct Thing {
    int number; // tells it from others that are drawn alike; they come in this order
    std::shared_ptr<const Mesh> mesh;
    QMatrix4x4 place;
    Look look;
    bool operator==(const Thing &) const = default;
};

// A muzzle's fire and the smoke or the bubbles that it leaves.
struct Burst {
    Pose place;            // burns along its x axis
    float fire, smoke;     // 0 lit .. 1 gone
    float size, thickness; // thickness: of the smoke
    float seed;            // no two flashes look alike
    bool isUnderWater;
    bool operator==(const Burst &other) const { return fire == other.fire && smoke == other.smoke && seed == other.seed && size == other.size; }
};

struct Quality {
    int table = 0;              // walnut, oak, mat
    int gloss = 1;              // of its wood: 0 oiled, 1 waxed, 2 lacquered
    bool darkRoom = false;      // nothing to mirror but the lamps
    int samples = 0;            // for smooth edges; 0: as many as there is time for
    bool hurries = false;       // there is none
    bool fineGlass = true;
    bool fineWater = true;
    bool cutOut = false;        // the things alone, without a table: all else is see-through
    bool operator==(const Quality &) const = default;
};

// Each weapon lies on a table of its own.
struct Boards {
    QVector2D from;
    float turned = 0, narrow = 1; // radians; how much narrower its boards are
    QVector3D stain{1, 1, 1};
    bool operator==(const Boards &) const = default;
};

struct Picture {
    std::vector<Thing> things;
    std::vector<Burst> bursts;
    QVector3D eye;
    QMatrix4x4 toScreen;
    QVector2D middle;      // where on the table the eye looks
    Boards boards;
    QVector2D lean;        // of the weapon's side, where it rests on a drum or a handle
    float water = -1;      // under water: how much the picture bends; in air -1
    float time = 0;        // of the waves
    Quality quality;
    bool atRest = false;   // there is time for care
    bool atOnce = false;   // and nobody waits for it: a still
    bool operator==(const Picture &) const = default;
};
