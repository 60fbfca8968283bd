#include "toploadedstack.h"
#include "feed.h"
#include "looseround.h"

SCENE_TYPE(TopLoadedStack)

void TopLoadedStack::resetInPlace()
{
    RoundStack::resetInPlace();
    pressedIn = 0;
    m_isHeldDown = false;
    // not by reload(): parts that follow are not in their places yet
    count = game->isFiring() ? firingWith : game->isAttaching() ? 0 : startsWith;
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

void TopLoadedStack::onUpdate()
{
    RoundStack::onUpdate();
    isRestocked = !std::exchange(m_didRestock, restocksWhen()) && m_didRestock;
    m_isHeldDown = m_isHeldDown && openWhen() && count == 0;
    isUnderClip = false; // unless a clip says so in this pass
    if (!keptWhen()) fallOut();
}

// The rounds fall out one after the other.
void TopLoadedStack::fallOut()
{
    constexpr int Interval = 15; // passes
    const int stay = keepsTop();
    if (count <= stay || --m_fallsIn > 0) return;
    m_fallsIn = Interval;
    if (!stay) feed->giveBack();
    if (LooseRound *round = outlet ? LooseRound::nextOut(*scene) : nullptr) {
        round->comeOut(outlet, top()->isFired);
        round->body()->push(outlet->forward() * 0.6f * game->tempo.ofPhysics);
    }
    RoundStack::removeOne();
}

float TopLoadedStack::passing() const { return goesIn ? goesIn->passedInto(this) : 0; }

void TopLoadedStack::onPressedIn(bool isFired)
{
    pressedIn = 0;
    addOne();
    top()->show(isFired);
    audio->play("soundBulletIn");
    game->trace(QString("%1: %2 rounds").arg(objectName()).arg(count));
}
