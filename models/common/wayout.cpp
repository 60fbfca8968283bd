#include "core/tutorialanimationcontroller.h"
#include "carrier.h"
#include "slidingpart.h"

// Shows whoever fires how a part comes out that he might not expect to: its ghost leaves on its way, again and again, until
// a finger takes it. `WayOut { of: clip; when: lid.Open && rounds.Empty }`
// Or how a carrier must first be drawn back: `WayOut { of: bolt; when: drum.held && bolt.Closed }`
class WayOut : public Hint {
    Q_OBJECT
    Q_PROPERTY(Node *of MEMBER of)
    SCENE_WHEN(when, true)
public:
    WayOut() { visible = false; } // nobody fires in the menu
    void onFrame() override
    {
        constexpr float leaves = 0.7f, Pause = 0.6f; // s
        const auto *part = static_cast<const DetailController *>(of);
        const auto *carrier = qobject_cast<const Carrier *>(of);
        const bool isShown = scene->find<GameController>()->gameMode == GameModes::firing && when() && !part->held;
        m_time = isShown ? std::fmod(m_time + scene->frameTime, leaves + Pause) : 0;
        visible = isShown && m_time < leaves;
        if (!visible) return;
        const Pose from = part->worldPose();
        const Segment *way = carrier ? carrier->stroke : static_cast<const SlidingPart *>(of)->seatWay();
        setWorldPose({from.position + Bounds(way).way() * (m_time / leaves), from.rotation});
    }
private:
    float m_time = 0;
};

SCENE_TYPE(WayOut)
#include "wayout.moc"
