#include "models/common/moving/carrier.h"

// On to the slide, but left behind as that runs back: the recoil spring; or the barrel, after it has tilted or turned out of its lugs.
class LeftBehindPart : public SlidingPart {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, slide)
    SCENE_OPTION(float, ridesAlong, 0) // how far the part moves along with the slide, in units
    SCENE_OPTION(QVector3D, unlockedAngles, Unset) // its angles when it has unlocked; default: the same as at home
    SCENE_WHEN(pinnedWhen, true) // the part is held by the frame; while this does not hold, it stays in the slide
public:
    bool isLeftBehind() const override { return isFitted() && m_left > 0; }
    void onRead() override
    {
        fittedTo = slide;
        SlidingPart::onRead();
    }
protected:
    void moveFitted() override
    {
        const float gone = slide->isFitted() ? slide->travelled() : 0;
        m_left = pinnedWhen() ? std::max(0.0f, gone - ridesAlong) : std::min(m_left, gone);
        setWorldPosition(firstWay()->worldPosition() - slide->stroke->span().normalized() * m_left);
        const float unlocked = pinnedWhen() && gone > 0 ? std::min(1.0f, gone / ridesAlong) : 0;
        if (isSet(unlockedAngles)) setLocalAngles(homeAngles + (unlockedAngles - homeAngles) * unlocked);
    }
private:
    float m_left = 0; // how far the slide has moved away from the part, in units
};

SCENE_TYPE(LeftBehindPart)
#include "leftbehindpart.moc"
