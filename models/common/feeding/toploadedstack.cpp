/*
 * Lets rounds enter a stack from a finger or a clip, and leave it by a finger or by falling out.
 * Whatever takes the top round first has the feed give back its own, as the count still includes
 * that one. Loose rounds and the clip report how far they have pressed in, and the furthest
 * counts.
 */
#include "toploadedstack.h"
#include "looseround.h"
#include "magazine.h"

SCENE_TYPE(TopLoadedStack)

QString TopLoadedStack::fault() const
{
    // A default stack supplies the values to compare with, so an option set to its default goes
    // unnoticed.
    const TopLoadedStack usual;
    const bool saysHowMany = firingWith != usual.firingWith || startsWith != usual.startsWith;
    if (saysHowMany && qobject_cast<Magazine *>(parent())) return "its Magazine says with how many rounds it begins";
    return RoundStack::fault();
}

void TopLoadedStack::resetInPlace()
{
    RoundStack::resetInPlace();
    m_isHeldDown = false;
    pressedByClip = 0;
    // not by reload(), which also lays the rounds out: parts that follow are not in their places yet
    m_count = std::clamp(game->isFiring() ? firingWith : game->isAttaching() ? 0 : startsWith, 0, capacity);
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
    // Read before removeOne(), after which top() is the next round: with capacity 5, a count
    // falling from 3 to 2 moves it from index 2 to 3.
    const bool isFired = top()->isFired;
    removeOne();
    audio->play("soundBulletOut");
    round->rise(this, isFired);
    handFingerTo(round, round->worldMiddle());
}

void TopLoadedStack::onMove()
{
    RoundStack::onMove();
    // True only in the pass in which restocksWhen() begins to hold, so a clip that waits for it is
    // filled once.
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
    // From 0 the first round falls at once, and each later one 15 passes after the last.
    if (count <= kept || --m_fallsIn > 0) return;
    m_fallsIn = Interval;
    if (kept == 0) feed->giveBack();
    if (LooseRound *round = outlet ? LooseRound::nextOut(*scene) : nullptr) {
        round->comeOut(outlet, top()->isFired);
        round->body()->push(outlet->forward() * 0.6f * game->tempo.ofPhysics);
    }
    RoundStack::removeOne();
}

float TopLoadedStack::passing() const
{
    float most = 0;
    for (const LooseRound *round : looseRounds) most = std::max(most, round->passedInto(this));
    return most;
}

float TopLoadedStack::pressedIn() const
{
    float most = pressedByClip;
    for (const LooseRound *round : looseRounds) most = std::max(most, round->pressedInto(this));
    return most;
}

void TopLoadedStack::takeIn(bool isFired)
{
    // The count must grow first, so that top() is the new round and not the one below it.
    addOne();
    top()->show(isFired);
    audio->play("soundBulletIn");
    game->trace(QString("%1: %2 rounds").arg(objectName()).arg(count));
}
