// Sounds made from what happens: solids that touch, and powder gas that leaves a barrel.
#pragma once
#include <random>
#include <vector>

constexpr int Rate = 48000; // what most devices play, so that nothing is resampled
using Samples = std::vector<double>;

// One short push of a solid against another. Sliding is hundreds of tiny ones.
struct Touch {
    double at; // ms
    double force; // 1: as hard as it gets in this sound
};
using Touches = std::vector<Touch>;
Touches operator+(Touches a, const Touches &b);

struct Mode {
    double hz, ring, gain; // ring: s until it has lost 60 dB
};

// What is touched: the tones in which it rings, and how soft its surface is.
struct Body {
    std::vector<Mode> modes;
    double softness; // ms that one touch lasts
};

class Synth {
public:
    explicit Synth(unsigned seed) : m_random(seed) {}

    // Tones from lo to hi Hz; the higher, the sooner they die.
    Body solid(double lo, double hi, int tones, double ring, double softness);
    Body bar(double hz, double ring, double softness); // pins, rods
    Body tube(double hz, double ring, double softness); // cases: each tone is two that beat
    Body coil(double hz, double ring); // springs

    Touches snap(double at, double force); // a catch meets the edge, falls into its notch, bounces
    Touches stop(double at, double force); // a heavy part runs against its stop
    Touches slide(double from, double to, double force); // steel along steel
    Touches fall(double at, double force, double gap, int times); // each bounce lower and sooner
    Touches ratchet(double from, double to, int teeth, double force);

    Samples touch(const Body &body, const Touches &touches);

    struct Shot {
        double blast; // ms that the first wave lasts: the bigger the charge, the longer
        double gas, bright; // ms that the gas roars; Hz up to which it does
        double boom, weight; // Hz; fraction of the first wave
        double crack; // of a bullet faster than sound, fraction of the first wave
        double tail; // s until the room is silent
        double wet; // fraction of the room
    };
    Samples shot(const Shot &shot);
    Samples muffledShot(double gas, double bright, double tail);

    Samples room(const Samples &dry, double ring, double wet); // the same sound where it is heard

    double between(double a, double b) { return a + (b - a) * double(m_random()) / 4294967296.0; } // alike everywhere

private:
    double sign() { return between(0, 1) < 0.5 ? -1 : 1; }
    double noise() { return between(-1, 1); }
    Samples roar(double ms, double lo, double hi); // gas that fades within some ms, from lo to hi Hz
    std::mt19937 m_random;
};

Samples operator*(Samples samples, double gain);
Samples operator+(Samples a, const Samples &b);
Samples later(double ms, Samples samples);
Samples lowPass(Samples samples, double hz);
Samples highPass(Samples samples, double hz);

// Brought to a loudness (LUFS, loudest tenth of a second), without clipping, trimmed and faded out.
Samples master(Samples samples, double loudness);
