#include "core/game.h"
#include "core/hint.h"
#include "core/slidingpart.h"

// Shows, when firing, how a part must be moved first: a clear picture of it glides that way, again and again.
class WayHint : public Hint {
    Q_OBJECT
    Q_PROPERTY(Node *of MEMBER of REQUIRED)
    SCENE_OPTION(Way *, along, nullptr) // needed for what does not come off; else the part is shown on its last way out
    SCENE_WHEN(when, false)
public:
    WayHint() { visible = false; }
    QString fault() const override { return along || qobject_cast<SlidingPart *>(of) ? "" : "it needs to know the way: along"; }
    void onFrame() override
    {
        constexpr float Lasts = 0.7f, Pause = 0.6f; // s
        const bool isShown = scene->find<Game>()->isFiring() && when();
        m_time = isShown ? std::fmod(m_time + scene->frameTime, Lasts + Pause) : 0;
        visible = isShown && m_time < Lasts;
        if (!visible) return;
        const Way *way = along ? along : static_cast<const SlidingPart *>(of)->lastWay();
        setWorldPose({of->worldPosition() + way->span() * (m_time / Lasts), of->worldRotation()});
    }
private:
    float m_time = 0;
};

SCENE_TYPE(WayHint)
#include "wayhint.moc"
