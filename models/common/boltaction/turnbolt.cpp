#include "turnbolt.h"

SCENE_TYPE(TurnBolt)

void TurnBolt::onRead()
{
    Carrier::onRead();
    m_seats.front().angles = handAngles; // so it leaves its stroke
}

void TurnBolt::resetInPlace()
{
    Carrier::resetInPlace();
    audio->setReady("soundForward", false);
    m_lift = 0;
}

void TurnBolt::layOnTable()
{
    Carrier::layOnTable();
    m_lift = 1;
}

// The lugs hold the bolt until the handle is up.
void TurnBolt::updateStops()
{
    Carrier::updateStops();
    m_stops.front.at = std::max(m_stops.front.at, cammed());
    if (lift < 1) m_stops.rear.at = cammed();
    else if (!held && pushedBackWhen()) m_stops.front.at = std::max(m_stops.front.at, back() + 0.01f); // the mainspring moves it back
}

// Nearly lifted, the handle also rises when it is drawn back: no finger moves quite straight.
void TurnBolt::turn()
{
    constexpr float ByFinger = 3; // fractions of its turn for a unit of the finger's way
    constexpr float LetGo = 4; // fractions of its turn a second
    constexpr float Play = 0.02f; // the fraction of its turn that a safety leaves it
    const QVector3D pull = finger.drawnOnWeapon();
    const bool isDrawnBack = pull.x() > -pull.z(); // rather than down
    const float was = lift;
    const float most = liftsWhen() ? 1 : std::max(lift, Play);
    float turned = 0;
    if (held) turned = ByFinger * (lift > 0.5f && isDrawnBack ? pull.z() + pull.x() : pull.z());
    else if (lift >= risesFrom) turned = inPass(LetGo, Unslowed);
    else if (lift < staysFrom) turned = -inPass(LetGo, Unslowed);
    m_lift = std::clamp(lift + turned, 0.0f, most);
    if (lift == 1 && was < 1) audio->play("boltTurnUp");
}

int TurnBolt::state() const
{
    constexpr float Unlocked = 0.25f; // fraction
    const int stands = Carrier::state();
    return stands == Closed && lift > Unlocked ? Midway : stands;
}

void TurnBolt::moveFitted()
{
    if (isForward() && !fliesBack) turn();
    Carrier::moveFitted();
    if (back() > 0.2f) audio->setReady("soundForward", true);
    else if (lift == 1 && isForward()) audio->playOnce("soundForward");
    setLocalAngles(homeAngles + (handAngles - homeAngles) * lift);
}
