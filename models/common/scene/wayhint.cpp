#include "core/tutorial.h"
#include "models/common/moving/slidingpart.h"

// Shows, when firing, how a part must be moved first: a clear picture of it glides that way, again and again.
class WayHint : public Hint {
    Q_OBJECT
    Q_PROPERTY(Node *of MEMBER of)
    SCENE_OPTION(Way *, along, nullptr) // default: the way on which the part comes off
    SCENE_WHEN(when, false)
public:
    WayHint() { visible = false; }
    void onFrame() override
    {
        constexpr float Lasts = 0.7f, Pause = 0.6f; // s
        const bool isShown = scene->find<GameController>()->isFiring() && when();
        m_time = isShown ? std::fmod(m_time + scene->frameTime, Lasts + Pause) : 0;
        visible = isShown && m_time < Lasts;
        const Way *way = along ? along : static_cast<const SlidingPart *>(of)->lastWay();
        if (visible) setWorldPose({of->worldPosition() + way->span() * (m_time / Lasts), of->worldRotation()});
    }
private:
    float m_time = 0;
};

SCENE_TYPE(WayHint)
#include "wayhint.moc"
