#include "models/common/magazine.h"

// The clip goes in with all its rounds and stays. Once its latch lets go, the spring under it throws it out, ringing.
class m1garandClip : public Magazine {
    Q_OBJECT
    SCENE_WHEN(latchOpens, false)
public:
    void onAllDetach() override // it belongs to whoever fires
    {
        Magazine::onAllDetach();
        if (game->gameMode != GameController::firing) vanish();
    }
    void prepare(bool fires) override
    {
        Magazine::prepare(fires);
        if (!fires) stack->Reload(0);
    }
    bool isLocked() const override { return Magazine::isLocked() || isHome() || stack->count < stack->capacity; }
protected:
    void onCheckState() override
    {
        isHome() && latchOpens() ? throwOut() : SlidingPart::onCheckState(); // empty it stays, until then
    }
private:
    void throwOut()
    {
        constexpr float Leap = 3; // units a second
        throwOff();
        if (m_body) m_body->push(outlet->forward() * Leap * game->forceScale);
        if (isReloadOnDetach) scene->callLater(this, "refill", 1, [this] {
            if (!isOff()) return; // a new round has begun
            stack->ReloadAll();
            onAllDetach(); // full, and back in its place
            game->say(objectName() + ": filled");
            soundCtrl->PlaySound(soundReload);
        });
    }
};

SCENE_TYPE(m1garandClip)
#include "m1garandclip.moc"
