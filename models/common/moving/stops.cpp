#include "stops.h"

SCENE_TYPE(FrontStop)
SCENE_TYPE(Catch)
SCENE_TYPE(RearStop)

float CarrierStop::placeOn(const Way &stroke) const
{
    return on ? stroke.shareAt(on->worldPosition()) : (at - stroke.from.x()) / (stroke.to.x() - stroke.from.x());
}

void Stops::read(const QObject &carrier)
{
    m_front = carrier.findChildren<FrontStop *>(Qt::FindDirectChildrenOnly);
    m_rear = carrier.findChildren<RearStop *>(Qt::FindDirectChildrenOnly);
}

float Stops::firstCatch(const Way &stroke) const
{
    float first = 1;
    for (const FrontStop *stop : m_front)
        if (qobject_cast<const Catch *>(stop)) first = std::min(first, stop->placeOn(stroke));
    return first < 1 ? first : 0.6f;
}

void Stops::update(const Way &stroke, float back)
{
    front = {std::exchange(pressedTo, 0)};
    for (const FrontStop *stop : m_front) {
        const float place = stop->placeOn(stroke);
        const bool isPassed = !stop->on && back < place - Near;
        if (place > front.at && !isPassed && stop->when()) front = {std::min(place, 1.0f), stop};
    }
    rear = {1};
    for (const RearStop *stop : m_rear) {
        const float place = stop->placeOn(stroke);
        const bool isPassed = !stop->on && back > place + Near;
        if (place < rear.at && !isPassed && stop->when()) rear = {std::max(place, 0.0f), stop};
    }
}
