// Makes resources/sounds: all but the three that are said, and the list of them. From the folder of the project:
//   g++ -std=c++20 -O3 tools/sounds/*.cpp -lsndfile -o /tmp/sounds && /tmp/sounds resources/sounds
#include "synth.h"
#include <algorithm>
#include <cmath>
#include <cstdint>
#include <cstdio>
#include <fstream>
#include <functional>
#include <sndfile.hh>
#include <string>

#if defined(__clang__) || !defined(__GNUC__) // others work out the other side of a + first, and so draw other random numbers for it
#error "Take g++: with another compiler all sounds would change"
#endif

using namespace std;

// --- what weapons are made of ---

static Body latch(Synth &s) { return s.solid(2300, 11500, 13, 0.11, 0.06); }
// The parts are shared, so a new number here changes every sound that names the part: lever alone
// is in sear, enter, seat, leave, strike, press and thread, among others.
static Body lever(Synth &s) { return s.solid(1500, 9000, 12, 0.09, 0.08); }
static Body bolt(Synth &s) { return s.solid(850, 9500, 20, 0.16, 0.09); }
static Body lightSlide(Synth &s) { return s.solid(1300, 10500, 18, 0.13, 0.07); }
static Body sheet(Synth &s) { return s.solid(620, 9000, 26, 0.13, 0.07); }
// on() adds this body under each part that it strikes, so a change here is heard in nearly all the
// steel sounds.
static Body receiver(Synth &s) { return s.solid(380, 3600, 14, 0.06, 0.14); }
static Body polymer(Synth &s) { return s.solid(480, 4800, 13, 0.025, 0.2); }
static Body wood(Synth &s) { return s.solid(230, 2100, 9, 0.045, 0.55); }
static Body hand(Synth &s) { return s.solid(150, 420, 3, 0.05, 0.9); } // and whatever the weapon lies on
// Only falls() uses it, with a weight that says how strongly the table answers.
static Body table(Synth &s) { return s.solid(130, 900, 8, 0.07, 0.7); }

// Steel on a weapon: the part rings, the weapon answers, the hand feels it.
static Samples on(Synth &s, const Body &part, const Touches &touches, double weapon = 0.35, double weight = 0.5)
{
    // All three bodies get the same touches, so their blows coincide. The part keeps its full
    // level, the receiver is scaled by weapon and the hand by 1.3 times weight: 0.35 and 0.65 with
    // the defaults. Keep the order of the terms, since both sides of a + may draw from the same
    // random numbers.
    return s.touch(part, touches) + s.touch(receiver(s), touches) * weapon + s.touch(hand(s), touches) * 1.3 * weight;
}

// --- what they do ---
// A sound starts when the part arrives, so the blow comes first; what follows is how it settles.

static Samples notch(Synth &s) { return on(s, latch(s), s.snap(0, 1)); }
// Where on() gets two numbers at the end, they are weapon and weight: here the weapon answers at
// 0.5 and the hand at 0.78.
static Samples sear(Synth &s) { return on(s, lever(s), s.snap(0, 1), 0.5, 0.6); }
// The first contact is written out, and the slide starts at 1, just after it, so that the contact
// is not lost in the scraping.
static Samples enter(Synth &s) { return on(s, lever(s), Touches{{0, 1.3}} + s.slide(1, 48, 0.9), 0.3, 0.4); }
// The same body as in enter, but with a shorter slide (18 against 48) and twice the weight, so it
// is heard as an arrival and not as a passage.
static Samples seat(Synth &s) { return on(s, lever(s), s.stop(0, 1) + s.slide(1, 18, 0.3), 0.5, 0.8); }
static Samples lockHome(Synth &s) { return on(s, latch(s), s.snap(0, 1) + s.slide(0, 9, 0.3), 0.55, 0.8); }
// The coil is added outside on(), so neither the receiver nor the hand answers it. At 0.12 it only
// colours the click.
static Samples unlock(Synth &s) { return on(s, latch(s), s.snap(0, 0.8), 0.3, 0.35) + s.touch(s.coil(420, 0.12), {{3, 1}}) * 0.12; }
// The two touches at 50 and 53 fall where the slide ends, as the part comes clear. If the slide's
// 52 changes, move them too.
static Samples leave(Synth &s) { return on(s, lever(s), Touches{{0, 0.8}} + s.slide(0, 52, 1) + Touches{{50, 0.5}, {53, 0.2}}, 0.25, 0.2); }
// A weight of 2.2 is the greatest that on() gets anywhere here: the hand's share becomes 2.86, and
// that makes the bolt sound heavy.
static Samples boltHome(Synth &s) { return on(s, bolt(s), s.stop(0, 1) + s.slide(0, 20, 0.25), 0.9, 2.2); }
static Samples boltBack(Synth &s)
{
    // The spring is touched twice, at 0 and more softly at 9, and stays outside on() as in unlock.
    return on(s, bolt(s), s.stop(0, 0.8) + s.slide(0, 30, 0.3), 0.8, 1.8) + s.touch(s.coil(310, 0.2), {{0, 1}, {9, 0.5}}) * 0.2;
}
static Samples slideHome(Synth &s) { return on(s, lightSlide(s), s.stop(0, 1) + s.slide(0, 14, 0.3), 0.4, 0.7); }
static Samples slideBack(Synth &s)
{
    // Built like boltBack, with a lighter body, less weight and one touch of a higher coil.
    return on(s, lightSlide(s), s.stop(0, 0.7) + s.slide(0, 24, 0.4), 0.35, 0.5) + s.touch(s.coil(520, 0.12), {{0, 1}}) * 0.12;
}
static Samples strike(Synth &s)
{
    // Three touches that fade quickly are the hammer; the bar, touched at 0.3, rings over them at
    // half level. soundChamber puts a muffled shot on top of this one.
    return on(s, lever(s), Touches{{0, 1}, {1.1, 0.4}, {4, 0.12}}, 0.9, 1.3) + s.touch(s.bar(5200, 0.1, 0.05), {{0.3, 1}}) * 0.5;
}
static Samples press(Synth &s) { return on(s, lever(s), Touches{{0, 0.5}, {3, 1}}, 0.4, 0.6) + s.touch(s.coil(500, 0.1), {{1, 1}}) * 0.1; }
static Samples thread(Synth &s) { return on(s, lever(s), s.slide(0, 110, 0.7) + s.ratchet(3, 110, 5, 0.35), 0.3, 0.15); }
// The slide and the ratchet of thread run to 110, so the seat at 112 follows directly. Change
// these numbers together.
static Samples threadHome(Synth &s) { return thread(s) + later(112, seat(s)) * 0.5; }
// One short ratchet on the small latch; screwClick and cylinderClick both use it.
static Samples tooth(Synth &s) { return on(s, latch(s), s.ratchet(0, 14, 2, 1), 0.3, 0.3); }
static Samples magazineIn(Synth &s, const Body &body)
{
    // The body arrives first and the catch falls at 4, close enough to be heard as one movement.
    // The factor 0.7 applies to the catch alone.
    return on(s, body, s.stop(0, 1) + s.slide(0, 20, 0.4), 0.45, 1) + later(4, notch(s)) * 0.7;
}
static Samples magazineOut(Synth &s, const Body &body)
{
    // The other way round from magazineIn: first the catch, at half level, then from 6 on the body
    // slides. Its last touch at 58 is therefore heard at 64.
    return notch(s) * 0.5 + later(6, on(s, body, s.slide(0, 60, 1) + Touches{{58, 0.35}}, 0.2, 0.25));
}
static Samples rounds(Synth &s) // many at once pour in
{
    Samples all;
    // Nine rounds start 21 apart, each shifted by up to 9, so the gaps vary between 12 and 30 and
    // the order never changes. The remainder of i by 4 gives the tubes four pitches in turn: 3900,
    // 4070, 4240 and 4410.
    for (int i = 0; i < 9; ++i)
        all = all + later(i * 21 + s.between(0, 9), s.touch(s.tube(3900 + 170 * (i % 4), 0.07, 0.09), {{0, 0.7}, {4, 0.3}}) * 0.4 +
                                                        s.touch(sheet(s), {{1.5, 0.6}}) * 0.5);
    // The last round starts at 177 at the latest, so the catch at 200 closes the sound. With more
    // rounds it has to move back.
    return all + later(200, notch(s));
}

// Only the first blow and its rattle: each further bounce is heard when it comes.
static Samples falls(Synth &s, const Body &body, double gap, double weight)
{
    // The fall is worked out once and kept, so that the body and the table are struck at the same
    // moments; two calls could give two different falls.
    const Touches touches = s.fall(0, 1, gap, 3);
    return s.touch(body, touches) + s.touch(table(s), touches) * weight;
}

// The action is mixed in from 4 on and at 0.14, so it is just heard behind the shot. Both
// soundSilent and shotSilenced use this.
static Samples silenced(Synth &s) { return s.muffledShot(9, 2600, 0.5) + later(4, slideBack(s)) * 0.14; }

// --- the interface: wood and felt, no steel, so that nobody looks for the part that clicked ---

static Samples button(Synth &s) { return s.touch(s.solid(900, 2600, 4, 0.025, 0.35), {{0, 1}, {9, 0.4}}); }
// Adds up one decaying bar for each tone, in the order of the list. No synth is passed in, so a
// chime has nothing random about it.
static Samples chime(initializer_list<double> tones) // of wooden bars
{
    Samples all;
    double at = 0;
    for (double hz : tones) {
        // Half a second for each bar. By then the tone has fallen to exp(-6.25), about 0.002 of
        // its start, so the cut at the end is not heard.
        Samples bar(Rate / 2);
        for (size_t i = 0; i < bar.size(); ++i) {
            const double t = double(i) / Rate;
            // The level rises over the first millisecond, since a sudden start would click. The
            // overtone at 3.93 times the pitch begins at 0.2 and dies away in 12 ms instead of 80,
            // so only the blow is bright: for 330 Hz it lies near 1297 Hz.
            bar[i] =
                min(1.0, t / 0.001) * (exp(-t / 0.08) * sin(2 * M_PI * hz * t) + 0.2 * exp(-t / 0.012) * sin(2 * M_PI * 3.93 * hz * t));
        }
        all = all + later(at, bar);
        // The next bar starts while the last one still rings: the four tones of soundWin begin at
        // 0, 95, 190 and 285. soundError touches wood at 0 and 95 to meet its two tones, so change
        // both together.
        at += 95;
    }
    return all;
}

// --- the sounds ---

struct Sound {
    // The name is the file's name and also gives the seed, so renaming a sound alters its random
    // details as well. The other text goes into the list.
    const char *name, *what; // without a name: the title of those that follow
    // master() gets this as its target after everything else has been mixed, so factors inside a
    // sound change its balance and not its final loudness.
    double loud = 0; // LUFS; a rifle is -11
    // Left empty for titles and for the spoken sounds; main makes a file only where there is a
    // function.
    function<Samples(Synth &)> make = {};
    // A ring of 0 leaves the room out. The shots that main makes use this, and those made with
    // shot() bring a wet of their own as its last number.
    double ring = 0.25, wet = 0.24; // the workshop around it
};

// Wraps an expression over s into a function, which runs only when the sound is made, with that
// sound's own synth. The variable arguments keep a comma outside parentheses from splitting the
// expression.
#define SOUND(...) [](Synth &s) { return __VA_ARGS__; }

// The order is that of the written list and has no effect on the sounds, as each has its own seed.
// Names must be unique, or the later sound overwrites the file of the earlier one. Entries with
// the same function still differ: soundFront and soundForward both take boltHome at -20, but start
// from different random numbers. The braces in place of a name give a null pointer, by which
// writeList knows a title.
static const vector<Sound> sounds = {
    {{}, "What a part plays if its scene names no other sound"},
    {"soundIn", "slides a little and seats", -25, seat},
    {"soundIn0", "touches what it goes into", -29, enter},
    {"soundIn1", "finds its guide and slides in", -27, enter},
    {"soundIn2", "snaps home", -23, lockHome},
    {"soundOut", "slides off", -26, leave},
    {"soundOut1", "its catch lets go", -25, unlock},
    {"soundOut2", "slides out of its guide", -26, leave},
    {"soundOut3", "comes free", -27, leave},
    {"soundClipIn1", "a magazine enters its well", -26, SOUND(on(s, sheet(s), Touches{{0, 0.7}} + s.slide(3, 45, 0.7), 0.3, 0.4))},
    {"soundClipIn2", "a magazine locks", -22, SOUND(magazineIn(s, sheet(s)))},
    {"soundClipOut1", "a magazine's catch lets go", -25, unlock},
    {"soundClipOut2", "a magazine leaves its well", -25, SOUND(magazineOut(s, sheet(s)))},
    {"soundConnect", "meets its seat", -26, seat},
    {"soundDisconnect", "parts from its seat", -26, unlock},
    {"soundAttach", "is fitted", -25, lockHome},
    {"soundDetach", "is taken off", -26, leave},
    {"soundOpen", "swings open", -25, unlock},
    {"soundClose", "snaps shut", -23, lockHome},
    {"soundToggle", "a selector falls into a notch", -26, notch},
    {"soundOn", "a catch goes up", -27, notch},
    {"soundDown", "a lever reaches its lower end", -27, notch},
    {"soundPushed", "a trigger at either end of its pull", -30, press},
    {"soundPush", "a button or pin pressed in", -28, press},
    {"soundRelease", "a spring throws it back", -25, unlock},
    {"soundBack", "the bolt reaches its rear stop", -21, boltBack},
    {"soundFront", "the bolt runs home", -20, boltHome},
    {"soundForward", "the bolt runs home", -20, boltHome},
    {"soundReloadBack", "a handle reaches the end of its pull", -22, slideBack},
    {"soundReloadForward", "a handle snaps back", -21, slideHome},
    {"soundOnSlideStop", "the catch rises under the bolt", -26, notch},
    {"soundFire", "the hammer strikes the firing pin", -21, strike},
    {"soundMisFire", "the hammer falls on nothing", -23,
     SOUND(on(s, receiver(s), Touches{{0, 1}, {2.6, 0.3}, {7, 0.1}}, 0.6, 1.5) + s.touch(lever(s), {{0, 0.5}}) * 0.4)},
    {"soundDryFire", "the hammer falls on an empty chamber", -22, strike},
    {"soundOnFrontCock", "the trigger's sear catches the hammer", -25, sear},
    {"soundOnBackCock", "the single-fire sear catches the hammer", -26, sear},
    {"soundOnAutoCock", "the automatic sear catches the hammer", -27, sear},
    {"soundAutoCock", "the automatic sear catches", -27, sear},
    {"soundCock", "cocked", -24, sear},
    {"soundCockFront", "the front sear catches", -25, sear},
    {"soundCockBack", "the rear sear catches", -26, sear},
    {"soundUnlock", "unlocks", -26, unlock},
    {"soundOnPosition", "arrives in its place", -27, notch},
    {"soundScrew", "a screw turns", -29, thread},
    {"soundScrewIn", "a screw drives home", -28, threadHome},
    {"soundReload", "a magazine is filled", -23, rounds},
    {"soundRespawn", "fired rounds come back whole", -23, rounds},
    {"soundBulletIn", "a round goes in", -25, SOUND(on(s, s.tube(3600, 0.05, 0.1), s.snap(0, 1) + s.slide(0, 18, 0.4), 0.6, 0.7))},
    {"soundBulletOut", "a round comes out", -27,
     SOUND(on(s, s.tube(4100, 0.07, 0.09), Touches{{0, 0.8}} + s.slide(0, 24, 0.7), 0.25, 0.2))},
    {"BulletFlyOutSound", "a case is thrown out", -28, SOUND(on(s, s.tube(4300, 0.1, 0.07), {{0, 1}, {2.2, 0.4}}, 0.35, 0.2))},
    {"audioFallDownShell", "a fired case falls", -25, SOUND(falls(s, s.tube(4700, 0.19, 0.06), 74, 0.18))},
    {"audioFallDownBullet", "a whole round falls", -26, SOUND(falls(s, s.tube(3100, 0.07, 0.11), 58, 0.5))},
    {"soundChamber", "the powder lights, heard through the steel", -20, SOUND(strike(s) + s.muffledShot(5, 1600, 0.2) * 2)},
    {"soundDefault", "a shot from a bare muzzle", -11, SOUND(s.shot({0.6, 9, 5200, 88, 1, 0.7, 0.95, 0.2})), 0},
    {"soundMuzzle", "a shot through a muzzle brake", -10.5, SOUND(s.shot({0.45, 13, 8000, 96, 0.8, 0.8, 0.9, 0.22})), 0},
    {"soundSilent", "a shot through a silencer", -18, silenced, 0},
    {{}, "The game and the menus"},
    {"soundError", "a step out of order", -20, SOUND(chime({330, 247}) + s.touch(wood(s), {{0, 1}, {95, 1}}) * 0.2)},
    {"soundWin", "a game won", -18, SOUND(chime({523, 659, 784, 1047})), 0.5, 0.2},
    {"SoundAchieve", "an achievement", -18, SOUND(chime({659, 988, 1319})), 0.5, 0.2},
    {"click", "a button of the interface", -30, button},
    {"soundClick", "a button of the menu", -30, button},
    {"soundSlide", "a panel slides in", -32,
     SOUND(s.touch(wood(s), s.slide(0, 90, 1)) + lowPass(s.touch(polymer(s), s.slide(10, 110, 1)), 2500))},
    {"soundChangeVolume", "the volume slider moves", -26, button},
    {{}, "Magazines"},
    {"magazineInSteel", "steel, goes in and locks", -22, SOUND(magazineIn(s, sheet(s)))},
    {"magazineOutSteel", "steel, let go and drawn out", -24, SOUND(magazineOut(s, sheet(s)))},
    {"clipPing", "an empty clip leaps out and rings", -17,
     SOUND(on(s, sheet(s), s.snap(0, 1), 0.3, 0.3) * 0.5 + s.touch(s.bar(2650, 0.75, 0.03), {{1, 1}}))},
    {"magazineInPolymer", "polymer, goes in and locks", -22, SOUND(magazineIn(s, polymer(s)))},
    {"magazineOutPolymer", "polymer, let go and drawn out", -24, SOUND(magazineOut(s, polymer(s)))},
    {"drumIn", "a heavy pan or drum", -20,
     SOUND(on(s, s.solid(330, 6500, 30, 0.16, 0.12), s.stop(0, 1) + s.slide(0, 24, 0.3), 0.5, 1.3) + later(5, notch(s)) * 0.6)},
    {"roundsIn", "many rounds poured in", -23, rounds},
    {{}, "Covers, pins, springs, screws"},
    {"coverOn", "a stamped cover is pressed home", -21,
     SOUND(on(s, s.solid(480, 8000, 30, 0.13, 0.08), s.snap(0, 1) + s.slide(0, 12, 0.3), 0.4, 0.8))},
    {"coverOff", "a stamped cover springs off", -23,
     SOUND(on(s, s.solid(480, 8000, 30, 0.15, 0.07), Touches{{0, 0.7}, {4, 0.5}, {11, 0.3}, {19, 0.15}}, 0.3, 0.3))},
    {"pinIn", "a pin is pushed through", -26, SOUND(on(s, s.bar(3100, 0.09, 0.06), s.stop(0, 1) + s.slide(0, 20, 0.3), 0.5, 0.6))},
    {"pinOut", "a pin is drawn", -28, SOUND(on(s, s.bar(3100, 0.13, 0.06), Touches{{0, 0.6}} + s.slide(0, 46, 0.8), 0.25, 0.15))},
    {"springIn", "a long spring is pressed in", -26,
     SOUND(s.touch(s.coil(240, 0.3), Touches{{2, 1}} + s.slide(0, 40, 0.8)) * 0.6 + notch(s) * 0.6)},
    {"springOut", "a long spring jumps free", -26,
     SOUND(s.touch(s.coil(270, 0.42), Touches{{0, 1}, {14, 0.5}} + s.slide(2, 60, 0.4)) + notch(s) * 0.3)},
    {"screwIn", "turns in, tight at the end", -28, threadHome},
    {"screwOut", "turns out", -29, thread},
    {"screwClick", "one click of a screw", -28, tooth},
    {"rodIn", "a rod slides into a tube", -27, SOUND(on(s, s.bar(1250, 0.16, 0.07), Touches{{0, 0.6}} + s.slide(0, 140, 0.9), 0.3, 0.3))},
    {"rodHome", "a rod meets the bottom of its tube", -25, SOUND(on(s, s.bar(1250, 0.2, 0.07), s.stop(0, 1), 0.35, 0.5))},
    {"rodOut", "a rod is drawn from a tube", -27,
     SOUND(on(s, s.bar(1250, 0.24, 0.07), s.slide(0, 150, 1) + Touches{{148, 0.4}}, 0.2, 0.1))},
    {{}, "Bolts, slides, catches"},
    {"boltHeavyFront", "a heavy bolt runs home", -19, boltHome},
    {"boltHeavyBack", "a heavy bolt reaches its rear stop", -20, boltBack},
    {"boltTurnDown", "a bolt handle is turned down", -23, SOUND(on(s, bolt(s), s.snap(0, 0.9) + s.slide(0, 22, 0.4), 0.5, 0.9))},
    {"boltTurnUp", "a bolt handle is turned up", -24, SOUND(on(s, bolt(s), s.snap(0, 0.7) + s.slide(3, 36, 0.5), 0.4, 0.6))},
    {"slideLightFront", "a pistol's slide runs home", -21, slideHome},
    {"slideLightBack", "a pistol's slide is drawn back", -23, slideBack},
    {"pumpBack", "a fore-end is pulled back", -20, SOUND(boltBack(s) + s.touch(polymer(s), s.slide(0, 50, 1)) * 0.6)},
    {"pumpFront", "a fore-end is pushed forward", -20, SOUND(boltHome(s) + s.touch(polymer(s), s.slide(0, 44, 1)) * 0.6)},
    {"latchLight", "a small catch", -27, notch},
    {"latchHeavy", "a big catch", -22, SOUND(on(s, bolt(s), s.snap(0, 1), 0.7, 1.1))},
    {"cylinderClick", "a cylinder turns one chamber on", -27, tooth},
    {{}, "Stocks"},
    {"stockWood", "a wooden stock is pushed on", -22,
     SOUND(s.touch(wood(s), s.stop(0, 1) + s.slide(0, 30, 0.7)) + s.touch(lever(s), {{1, 0.4}}) * 0.4)},
    {"stockWoodOff", "a wooden stock comes off", -24,
     SOUND(s.touch(wood(s), Touches{{0, 0.6}} + s.slide(0, 50, 1)) + s.touch(lever(s), {{0, 0.3}}) * 0.3)},
    {"stockFold", "a steel stock folds and locks", -21, SOUND(on(s, s.solid(560, 8500, 22, 0.15, 0.09), s.snap(0, 1), 0.5, 1))},
    {"stockPolymer", "a polymer stock is pushed on", -23,
     SOUND(s.touch(polymer(s), s.stop(0, 1) + s.slide(0, 26, 0.8)) + later(3, notch(s)) * 0.35 + s.touch(hand(s), {{0, 1}}) * 0.5)},
    {{}, "Falls on the table"},
    {"fallSteelLight", "a pin, a spring, a small lever", -24, SOUND(falls(s, s.bar(2900, 0.16, 0.06), 30, 0.3))},
    {"fallSteel", "a slide, a magazine", -21, SOUND(falls(s, lightSlide(s), 34, 0.9))},
    {"fallSteelHeavy", "a bolt carrier, a barrel", -18, SOUND(falls(s, s.solid(700, 8500, 22, 0.2, 0.1), 42, 1.6))},
    {"fallSheet", "a stamped cover", -20, SOUND(falls(s, s.solid(480, 8000, 30, 0.2, 0.08), 38, 0.6))},
    {"fallPolymer", "a polymer magazine, a grip", -22, SOUND(falls(s, polymer(s), 32, 0.4))},
    {"fallWood", "a stock, a handguard", -20, SOUND(falls(s, wood(s), 36, 0.8))},
    {{}, "Shots"},
    // blast, gas, bright, boom, weight, crack, tail, wet
    {"shotPistol", "a pistol", -12, SOUND(s.shot({0.35, 6, 6200, 135, 0.7, 0.25, 0.7, 0.18})), 0},
    {"shotRevolver", "a big revolver", -11, SOUND(s.shot({0.5, 9, 6000, 110, 0.9, 0.5, 0.85, 0.2})), 0},
    {"shotSubmachineGun", "a submachine gun", -12.5, SOUND(s.shot({0.4, 5, 4200, 120, 0.8, 0.15, 0.6, 0.16})), 0},
    {"shotRifle", "an assault rifle", -11, SOUND(s.shot({0.55, 9, 5600, 92, 1, 0.8, 0.95, 0.2})), 0},
    {"shotMachineGun", "a machine gun", -11, SOUND(s.shot({0.7, 9, 4800, 80, 1.2, 0.7, 0.7, 0.17})), 0},
    {"shotShotgun", "a shotgun", -10.5, SOUND(s.shot({1.1, 14, 3900, 68, 1.4, 0, 1, 0.2})), 0},
    {"shotHeavyRifle", "a heavy or anti-tank rifle", -9.5, SOUND(s.shot({1.4, 18, 5000, 54, 1.6, 0.9, 1.2, 0.24})), 0},
    {"shotLauncher", "a grenade leaves its launcher", -14, SOUND(s.shot({2.6, 8, 1300, 75, 2.2, 0, 0.6, 0.12})), 0},
    {"shotRocket", "a rocket leaves its tube", -10, SOUND(s.shot({1.8, 65, 4200, 48, 1.3, 0, 1.2, 0.2})), 0},
    {"shotSilenced", "any of them through a silencer", -18, silenced, 0},
    {{}, "Said now and then, after a fine shot"},
    // espeak-ng lent its voice
    {"groovy", "as a sawn-off shotgun is loaded again"},
    {"hastaLaVista", "as a lever gun has been swung round the hand"},
    {"baby", "and after the shot that follows"},
};

// Turns a name into the start of its random numbers by the FNV-1a hash. Written out here, it gives
// the same value with every standard library, which std::hash does not promise, so a sound comes
// out the same each time.
static unsigned seed(const string &name)
{
    unsigned hash = 2166136261u;
    // Each letter is mixed in before the multiplication spreads it, so names that differ only at
    // the end, such as soundIn1 and soundIn2, get different seeds. The product is meant to wrap
    // around, which is well defined for unsigned numbers.
    for (char letter : name) hash = (hash ^ unsigned(letter)) * 16777619u;
    return hash;
}

// Writes one channel of 16-bit numbers and returns true only if all of them were taken.
static bool write(const string &path, const Samples &samples)
{
    vector<int16_t> numbers;
    // Samples must lie between -1 and 1 here, since the cast does not limit them: 1 becomes 32767,
    // while 1.1 would give 36043, which does not fit. The fraction is dropped, so 0.5 becomes
    // 16383.
    for (double sample : samples) numbers.push_back(int16_t(sample * 32767));
    const auto count = sf_count_t(numbers.size());
    // If the file cannot be opened, nothing is written and the counts differ. The handle is a
    // temporary, so the file is closed before the function returns.
    return SndfileHandle(path, SFM_WRITE, SF_FORMAT_WAV | SF_FORMAT_PCM_16, 1, Rate).write(numbers.data(), count) == count;
}

// Needs an entry with a name and a function; main passes no others.
static bool make(const Sound &sound, const string &folder)
{
    // A new synth for each sound keeps them independent: adding, removing or moving an entry
    // leaves the random numbers of the others as they were.
    Synth synth(seed(sound.name));
    Samples samples = sound.make(synth);
    // The room comes before master(), because its echo adds to the loudness that is measured
    // there.
    if (sound.ring > 0) samples = synth.room(samples, sound.ring, sound.wet);
    return write(folder + sound.name + ".wav", master(samples, sound.loud));
}

// Writes titles as headings and sounds as items below them, the spoken ones included, though no
// file is made for those.
static bool writeList(const string &path)
{
    ofstream list(path);
    list << "# Sounds\n\nA scene names a sound without its ending: `soundIn2: \"pinIn\"`; `\"\"` is silence. "
            "Each begins with the blow, so play it when the part arrives. "
            "`tools/sounds/sounds.cpp` makes all but the spoken ones; a WAV file of your own (one channel) does as well.\n";
    for (const Sound &sound : sounds)
        if (sound.name) list << "- `" << sound.name << "`: " << sound.what << "\n";
        else list << "\n## " << sound.what << "\n\n";
    // The text may still be in the buffer, so it is flushed before the state is tested; otherwise
    // a full disk could go unnoticed. A file that could not be opened gives false too.
    return bool(list.flush());
}

int main(int count, char **words)
{
    // The comma operator prints the message and then makes 1 the value that is returned.
    if (count < 2) return fprintf(stderr, "Say where to write the sounds: sounds resources/sounds\n"), 1;
    const string folder = string(words[1]) + "/";
    // The list goes first, so a folder that does not exist shows up before any sound is worked
    // out. The folder is not created here.
    bool isWritten = writeList(folder + "README.md");
    // After the first failure the && skips make() for all further sounds, and isWritten stays
    // false up to the exit code. Files written before that remain.
    for (const Sound &sound : sounds)
        if (sound.make) isWritten = isWritten && make(sound, folder);
    if (!isWritten) fprintf(stderr, "%s cannot be written to: is it a folder?\n", words[1]);
    return isWritten ? 0 : 1;
}
