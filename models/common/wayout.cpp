#include "wayout.h"
#include "core/gamecontroller.h"
#include "carrier.h"
#include "slidingpart.h"
#include <cmath>

SCENE_TYPE(WayOut)

void WayOut::onFrame()
{
    constexpr float leaves = 0.7f, Pause = 0.6f; // s
    const auto *part = static_cast<const DetailController *>(of);
    const auto *carrier = qobject_cast<const Carrier *>(of);
    const bool isShown = scene->find<GameController>()->gameMode == GameModes::firing && when() && !part->held;
    m_time = isShown ? std::fmod(m_time + scene->frameTime, leaves + Pause) : 0;
    visible = isShown && m_time < leaves;
    if (!visible) return;
    const Pose from = part->worldPose();
    const Segment *way = carrier ? carrier->stroke : static_cast<const SlidingPart *>(of)->seatWay();
    setWorldPose({from.position + Bounds(way).way() * (m_time / leaves), from.rotation});
}
