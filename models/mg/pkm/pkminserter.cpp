#include "pkminserter.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(PkmBelt)
SCENE_TYPE(PkmBox)
SCENE_TYPE(PkmInserter)

void PkmBelt::giveRound()
{
    RemoveOne();
    m_stroke = Back;
    m_way = 1;
}

void PkmBelt::takeBack()
{
    AddOne();
    m_stroke = Still;
    m_way = 0;
}

bool PkmBelt::advance(float back)
{
    if (m_stroke == Back) m_way = 1 - back;
    return m_stroke == Back && back == 1 && leaveLink();
}

void PkmInserter::afterOnStart()
{
    waiting->onStart();
}

void PkmInserter::start(int rounds)
{
    m_state = rounds ? Waiting : Empty;
    m_lifted = 0;
    drawn->visible = false;
    waiting->onAllAttach();
    waiting->Reload(rounds);
}

void PkmInserter::enter(State next)
{
    if (m_state == next) return;
    m_state = next;
    drawn->visible = next == Drawn;
    waiting->Reload(next == Waiting);
    game->say(objectName() + ": " + phaseName(next));
}

void PkmInserter::throwOut()
{
    outlet->setWorldPosition(m_state == Drawn ? drawn->worldPosition() : waiting->worldPosition());
    pool->EmmitNext(false);
    enter(Empty);
}

// The claw keeps pace with the carrier: out of the link, then down as the bolt's face has passed behind.
void PkmInserter::afterOnUpdate()
{
    constexpr float Grips = 0.02f, Out = 0.86f, Down = 0.97f; // shares of the carrier's way
    const float back = carrier->isIn() ? carrier->back() : 1;
    if (auto *feed = scene->find<MagazineFeed>(); held && feed->state == BulletEmmiter::magazin) feed->Unload(); // back from half way to the chamber
    if (m_state == Waiting && waiting->count == 0) enter(Empty); // the bolt has taken it
    if (m_state == Empty && back < Grips && carrier->isIn() && gripsWhen() && belt->count > 0) {
        belt->giveRound();
        enter(Drawn);
    }
    if (m_state == Drawn && back < Grips && !gripsWhen()) { // lifted out, the belt takes its round along
        belt->takeBack();
        enter(Empty);
    }
    if (m_state == Drawn) {
        const QVector3D link = way->worldPosition(), out = way->childNodes()[0]->worldPosition(), seat = way->last()->worldPosition();
        const float drawnBy = std::clamp((back - Grips) / (Out - Grips), 0.0f, 1.0f), pressed = std::clamp((back - Out) / (Down - Out), 0.0f, 1.0f);
        drawn->setWorldPosition(pressed > 0 ? out + (seat - out) * pressed : link + (out - link) * drawnBy);
        if (!holds() && drawnBy > 0.7f) throwOut();
        else if (pressed == 1) enter(Waiting);
    }
    m_lifted = held ? std::clamp(m_lifted + shareAlong(track), 0.0f, 1.0f) : 0;
    setInCurrentBoundsPercentPosition(m_lifted);
    if (m_lifted == 1) {
        onTouchUp();
        throwOut();
    }
    waiting->onUpdate();
}
