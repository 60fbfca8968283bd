#include "carrier.h"

// A handle that draws the carrier back along its first stretch. Without a spring of its own it stays where it is let go, until the carrier
// takes it home. A point on it is one of the carrier's stops: `FrontStop { on: hook; when: handle.held }`.
class CockingHandle : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_WHEN(blockedWhen, false) // a safety blocks the handle: a finger can draw it only to blockedAt
    SCENE_OPTION(float, blockedAt, 0.5f) // share of its way
    SCENE_OPTION(bool, sprung, false) // the handle flies home as soon as it is let go, even if the carrier stays back
    // a shot tears it out of the hand, and no finger can take it while the carrier flies back
    SCENE_OPTION(bool, tornAway, true)
    SCENE_WHEN(catchesWhen, false) // let go fully back, the handle then stays in a notch until it is touched again
    SCENE_VALUE(bool, caught, false)
    SCENE_WHEN(keptBackWhen, false) // a HandleNotch keeps the handle back
public:
    CockingHandle()
    {
        givesWay = 0.02f;
        soundUnlock = "soundReloadBack";
        soundHome = "soundReloadForward";
    }
    bool isLocked() const override { return SlidingPart::isLocked() || (tornAway && carrier->fliesBack); }
    int state() const override { return m_stage == 1 ? int(On) : m_stage; } // drawn back, it still counts as fitted
    void onTaken() override
    {
        m_mayCatch = !caught;
        caught = false;
    }
protected:
    bool isHeldAtHome() const override { return true; }
    // without the carrier nothing takes it home, unless it can come off
    Stretch::LetGo goesWhenLetGo() const override
    {
        return captive && !sprung && !carrier->isFitted() ? Stretch::Stays : SlidingPart::goesWhenLetGo();
    }
    void resetInPlace() override
    {
        SlidingPart::resetInPlace();
        caught = false;
    }
    void onMove() override
    {
        if (held && tornAway && carrier->fliesBack) dropFinger();
        const bool isLetGoBack = m_stage == 1 && m_mayCatch && !held && out() > 0.97f;
        caught = (caught || isLetGoBack) && catchesWhen();
        const bool isKept = caught || keptBackWhen();
        if (isKept && isFitted()) startLeaving(1);
        const float before = out(), length = firstWay()->span().length();
        SlidingPart::onMove();
        if (m_stage != 1) return;
        if (isKept) return setOut(1); // even when a finger pushes it
        if (held && blockedWhen()) setOut(std::min(out(), std::max(before, blockedAt)));
        if (!held && !sprung && carrier->isFitted()) setOut(std::min(before, carrier->travelled() / length)); // pushed home by that
        m_mayCatch = m_mayCatch || out() < 0.9f;
    }
private:
    bool m_mayCatch = true; // taken out of its notch, it must first move away from there
};

SCENE_TYPE(CockingHandle)
#include "cockinghandle.moc"
