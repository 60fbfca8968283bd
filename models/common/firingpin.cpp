#include "core/gamecontroller.h"

// The firing pin: driven in by the hammer's face, thrown back by its spring.
class FiringPin : public DetailFixed { // its own bounds: at rest .. struck
    Q_OBJECT
    SCENE_PART(Node*, hammerFace)
public:
    FiringPin() { layer = Untouchable; }
    QString fault() const override { return track ? "" : "it needs a way to the primer: slidesTo"; }
protected:
    void afterOnAllAttach() override { setWorldPosition(track->worldPosition()); }
    void afterOnUpdate() override
    {
        constexpr float Reach = 0.08f; // no hammer that has come off with its housing drives it
        const bool isStruck = (hammerFace->worldPosition() - track->worldPosition()).length() < Reach;
        if (isStruck) keepInBounds({}, hammerFace);
        else slide(false, game->timeScale);
    }
};

SCENE_TYPE(FiringPin)
#include "firingpin.moc"
