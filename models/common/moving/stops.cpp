#include "stops.h"

SCENE_TYPE(FrontStop)
SCENE_TYPE(Catch)
SCENE_TYPE(RearStop)

float CarrierStop::placeOn(const Way &stroke) const
{
    return on ? stroke.fractionAt(on->worldPosition()) : (at - stroke.from.x()) / (stroke.to.x() - stroke.from.x());
}

float Stops::firstCatch(const Way &stroke) const
{
    float first = 1;
    for (const CarrierStop *stop : m_all)
        if (qobject_cast<const Catch *>(stop)) first = std::min(first, stop->placeOn(stroke));
    return first < 1 ? first : 0.6f;
}

void Stops::update(const Way &stroke, float back, float pressedTo)
{
    front = {pressedTo};
    rear = {1};
    for (const CarrierStop *stop : m_all) {
        if (!stop->when()) continue;
        const float place = stop->placeOn(stroke);
        const bool isRear = qobject_cast<const RearStop *>(stop);
        if (isRear && place < rear.at && (stop->on || back <= place + Near)) rear = {std::max(place, 0.0f), stop};
        if (!isRear && place > front.at && (stop->on || back >= place - Near)) front = {std::min(place, 1.0f), stop};
    }
}
