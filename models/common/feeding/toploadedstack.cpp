#include "toploadedstack.h"
#include "looseround.h"
#include "stripperclip.h"

SCENE_TYPE(TopLoadedStack)
SCENE_TYPE(StripperClip)

void TopLoadedStack::resetInPlace()
{
    RoundStack::resetInPlace();
    m_isHeldDown = false;
    // not by reload(), which also lays the rounds out: parts that follow are not in their places yet
    count = std::clamp(game->isFiring() ? firingWith : game->isAttaching() ? 0 : startsWith, 0, capacity);
}

void TopLoadedStack::onTaken()
{
    if (stops()) {
        m_isHeldDown = true;
        game->trace(objectName() + ": follower pressed down");
        return audio->play("latchLight");
    }
    LooseRound *round = count > 0 ? LooseRound::nextOut(*scene) : nullptr;
    if (!round) return;
    feed->giveBack();
    const bool isFired = top()->isFired;
    removeOne();
    audio->play("soundBulletOut");
    round->rise(this, isFired);
    handFingerTo(round, round->worldMiddle());
}

void TopLoadedStack::onMove()
{
    RoundStack::onMove();
    const bool couldRestock = std::exchange(m_couldRestock, restocksWhen());
    isRestocked = m_couldRestock && !couldRestock;
    m_isHeldDown = m_isHeldDown && openWhen() && count == 0;
    if (keptWhen()) m_fallsIn = 0;
    else fallOut();
}

// The rounds fall out one after the other.
void TopLoadedStack::fallOut()
{
    constexpr int Interval = 15; // passes
    const int kept = keepsTop() ? 1 : 0;
    if (count <= kept || --m_fallsIn > 0) return;
    m_fallsIn = Interval;
    if (kept == 0) feed->giveBack();
    if (LooseRound *round = outlet ? LooseRound::nextOut(*scene) : nullptr) {
        round->comeOut(outlet, top()->isFired);
        round->body()->push(outlet->forward() * 0.6f * game->tempo.ofPhysics);
    }
    RoundStack::removeOne();
}

// Asks each clip, or each loose round, the same question about this stack, and gives the largest answer.
template <class Part, class Answer> static Answer most(Answer (Part::*question)(const TopLoadedStack *) const, const TopLoadedStack *stack)
{
    Answer most{};
    for (const DetailDetachable *each : stack->game->parts.detachables)
        if (const auto *part = qobject_cast<const Part *>(each)) most = std::max(most, std::invoke(question, part, stack));
    return most;
}

bool TopLoadedStack::isUnderClip() const { return most(&StripperClip::liesOver, this); }
float TopLoadedStack::passing() const { return most(&LooseRound::passedInto, this); }
float TopLoadedStack::pressedIn() const { return std::max(most(&StripperClip::pressedInto, this), most(&LooseRound::pressedInto, this)); }

void TopLoadedStack::takeIn(bool isFired)
{
    addOne();
    top()->show(isFired);
    audio->play("soundBulletIn");
    game->trace(QString("%1: %2 rounds").arg(objectName()).arg(count));
}
