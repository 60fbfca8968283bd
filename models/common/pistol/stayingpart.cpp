#include "models/common/carrier.h"
#include "models/common/slidingpart.h"
#include "engine/report.h"

// What sits in a slide, but stays with the frame as that runs back: the recoil spring and its guide; the barrel, once it
// has gone along as far as it is locked, and has tilted or turned out of its lugs.
class StayingPart : public SlidingPart { // fitted to the slide
    Q_OBJECT
    SCENE_OPTION(float, lockedFor, 0) // units that it goes along with the slide
    SCENE_OPTION(QVector3D, unlocked, QVector3D(NAN, 0, 0)) // its angles once it has, when others than at home
    SCENE_WHEN(pinned, true) // to the frame; if not, it stays in the slide
public:
    void onRead() override
    {
        if (!fittedTo) fittedTo = scene->find<Carrier>();
        SlidingPart::onRead();
    }
protected:
    void afterOnStart() override
    {
        SlidingPart::afterOnStart();
        m_slide = qobject_cast<Carrier *>(fittedTo);
        if (!m_slide) report(this, "it needs a slide that leaves it behind");
    }
    void afterOnAllAttach() override
    {
        SlidingPart::afterOnAllAttach();
        m_left = 0;
    }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (!isHome() || !m_slide) return;
        const float gone = m_slide->isIn() ? m_slide->travelled() : 0;
        m_left = pinned() ? std::max(0.0f, gone - lockedFor) : std::min(m_left, gone);
        setWorldPosition(firstWay()->worldPosition() - Bounds(m_slide->stroke).way().normalized() * m_left);
        if (!std::isnan(unlocked.x())) setLocalAngles(fromAngle + (unlocked - fromAngle) * (pinned() ? std::min(1.0f, gone / lockedFor) : 0));
    }
private:
    const Carrier *m_slide = nullptr;
    float m_left = 0; // units by which the slide has left it behind
};

SCENE_TYPE(StayingPart)
#include "stayingpart.moc"
