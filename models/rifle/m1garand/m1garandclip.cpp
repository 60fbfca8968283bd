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
    bool isSpent() const override { return isHome() && latchOpens(); } // empty it stays, until then
};

SCENE_TYPE(m1garandClip)
#include "m1garandclip.moc"
