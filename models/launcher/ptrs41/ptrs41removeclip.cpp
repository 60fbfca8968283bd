#include "core/tutorialanimationcontroller.h"
#include "models/common/slidingpart.h"

// Shows, when firing, how the empty clip comes out: its ghost slides down out of the open magazine, again and again.
class ptrs41RemoveClip : public Hint {
    Q_OBJECT
    Q_PROPERTY(Node *of MEMBER of)
    SCENE_WHEN(when, false)
public:
    ptrs41RemoveClip() { visible = false; }
    void onFrame() override
    {
        constexpr float Leaves = 0.7f, Pause = 0.6f; // s
        const bool isShown = scene->find<GameController>()->gameMode == GameModes::firing && when();
        m_time = isShown ? std::fmod(m_time + scene->frameTime, Leaves + Pause) : 0;
        visible = isShown && m_time < Leaves;
        const auto *clip = static_cast<const SlidingPart *>(of);
        if (visible) setWorldPose({clip->worldPosition() + Bounds(clip->seatWay()).way() * (m_time / Leaves), clip->worldRotation()});
    }
private:
    float m_time = 0;
};

SCENE_TYPE(ptrs41RemoveClip)
#include "ptrs41removeclip.moc"
