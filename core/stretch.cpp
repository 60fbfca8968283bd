#include "stretch.h"
#include "detaildetachable.h"

SCENE_TYPE(Stretch)

Push Stretch::whenLetGo(LetGo goes, float out, bool closes)
{
    const Push homeward{-1}, outward{1}, onward{1, true};
    switch (goes) {
    case Home: return closes ? homeward : onward;
    case Nearer: return closes && out < 0.5f ? homeward : outward;
    case OuterEnd: return outward;
    case Onward: return onward;
    default: return {};
    }
}

int Stretch::nextStage(int stage, int last, float out, Push push)
{
    if (out == 0 && push.by < 0) return stage - 1; // before the first comes On, which is 0
    if (out == 1 && stage == last && push.by > 0) return DetailDetachable::Off;
    return out == 1 && stage < last && push.goesOn ? stage + 1 : stage;
}
