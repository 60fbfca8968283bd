#include "tempo.h"
#include "engine/physics.h"

void Tempo::change(Physics &physics, int slowMotionLevel, bool isUnderWater)
{
    this->slowMotionLevel = slowMotionLevel;
    this->isUnderWater = isUnderWater;
    // What lies loose or flies slows down less than parts, or nobody would wait until it lies still.
    constexpr float looseSpeeds[] = {1, 0.5f, 0.33f};
    // units/s²: a fifth of the real one, or a tenth beside a pistol, so that one sees how things fall. In slow motion it goes with the
    // square of the speed: all fly on the same curves, until water slows them
    constexpr float gravities[] = {9.81f, 9.81f / 4, 9.81f / 10};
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
