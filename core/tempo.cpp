#include "tempo.h"
#include "engine/physics.h"

void Tempo::change(Physics &physics, int slowMotionLevel, bool isUnderWater)
{
    this->slowMotionLevel = slowMotionLevel;
    this->isUnderWater = isUnderWater;
    // What lies loose or flies slows down less than parts, or nobody would wait until it lies still. In slow motion the gravity goes with
    // the square of the speed, so that all flies on the same curves. units/s²: at most a fifth of the real one, so that one sees how things
    // fall
    const float gravities[] = {9.81f, 9.81f / 4, 9.81f / 10}, looseSpeeds[] = {1, 0.5f, 0.33f};
    const float water = isUnderWater ? 0.33f : 1; // it brakes and carries things: they sink, and fly less far
    ofParts = partSpeeds[slowMotionLevel];
    const float before = std::exchange(ofPhysics, looseSpeeds[slowMotionLevel] * water);
    physics.changeSpeeds(ofPhysics / before); // of loose parts and cases that are moving now
    physics.setGravity({0, -gravities[slowMotionLevel] * water, 0});
    constexpr float InAir = 20000; // Hz
    for (PartAudio *sound : sounds) {
        sound->setPitch(1 - 0.25f * float(slowMotionLevel));
        sound->lowPassCutoff = isUnderWater ? sound->cutoffUnderWater : InAir;
    }
}
