#include "carrier.h"

// A handle that draws the carrier back along its first stretch. Without a spring of its own it stays where it is let go, until the carrier
// takes it home. A point on it is one of the carrier's stops: `FrontStop { on: hook; when: handle.held }`.
class CockingHandle : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_WHEN(blockedWhen, false) // a safety blocks the handle: a finger can draw it only to blockedFraction
    SCENE_OPTION(float, blockedFraction, 0.5f) // fraction of its way
    SCENE_OPTION(bool, sprung, false) // the handle flies home as soon as it is let go, even if the carrier stays back
    // a shot tears it out of the hand, and no finger can take it while the carrier flies back
    SCENE_OPTION(bool, tornAway, true)
    SCENE_WHEN(keptBackWhen, false) // a notch keeps the handle back
public:
    CockingHandle()
    {
        givesWay = 0.02f;
        soundUnlock.clear(); // it is heard at the rear
        soundHome = "soundReloadForward";
    }
    bool isLocked() const override { return SlidingPart::isLocked() || (tornAway && carrier->fliesBack); }
    int state() const override { return m_stage == 1 ? int(On) : m_stage; } // drawn back, it still counts as fitted
protected:
    bool isHeldAtHome() const override { return true; }
    Stretch::LetGo usuallyGoes() const override { return captive && (sprung || carrier->isFitted()) ? Stretch::Home : Stretch::Stays; }
    void onMove() override
    {
        if (keptBackWhen() && isFitted()) startLeaving(1);
        const float before = out();
        SlidingPart::onMove();
        if (m_stage != 1) return;
        if (out() < 0.9f) audio->setReady("soundReloadBack", true);
        else if (held && out() == 1) audio->playOnce("soundReloadBack");
        if (keptBackWhen()) return setOut(1); // even when a finger pushes it
        if (held && blockedWhen()) setOut(std::min(out(), std::max(before, blockedFraction)));
        if (held || sprung || !carrier->isFitted()) return;
        const float carrierAt = carrier->travelled() / firstWay()->span().length(); // fraction of the handle's way
        setOut(std::min(before, carrierAt)); // it stays there until the carrier pushes it home
    }
    void onLetGo() override
    {
        if (m_stage == 1 && blockedWhen() && out() >= blockedFraction) emit game->movedInVain(this, carrier->lockedText);
        SlidingPart::onLetGo();
    }
};

SCENE_TYPE(CockingHandle)
#include "cockinghandle.moc"
