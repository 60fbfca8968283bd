#include "slidingpart.h"

// A sight clamped to a rail. While a finger has it its screw is loose: it can be set anywhere along the rail, or lifted off.
class RailSight : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(float, play, 0.2f) // units along the rail, either way from home
public:
    void onTaken() override
    {
        if (isHome()) soundCtrl->PlaySound("soundScrew");
    }
    void onTouchUp() override
    {
        if (touchedDown && isHome()) soundCtrl->PlaySound("soundScrewIn");
        SlidingPart::onTouchUp();
    }
protected:
    // Only what lifts it more than it shifts it takes it off.
    bool isDrawn() override { return along(firstWay()) > std::abs(alongRail(moveDelta)); }
    void afterOnUpdate() override
    {
        if (touchedDown && isOff()) set(m_at + alongRail(worldPosition() - seatWay()->end()->worldPosition())); // it goes on wherever it is brought
        if (touchedDown && isHome()) {
            set(m_at + alongRail(moveDelta));
            rest(0);
        }
        SlidingPart::afterOnUpdate();
    }
private:
    float alongRail(QVector3D way) const
    {
        return QVector3D::dotProduct(way, game->rootDetail->worldRotation().rotatedVector({1, 0, 0}));
    }
    void set(float at)
    {
        at = std::clamp(at, -play, play);
        const QVector3D shift = game->rootDetail->worldRotation().rotatedVector({at - m_at, 0, 0});
        for (Stretch *stretch : m_row) stretch->way->setWorldPosition(stretch->way->worldPosition() + shift);
        m_at = at;
    }
    float m_at = 0; // units from home
};

SCENE_TYPE(RailSight)
#include "railsight.moc"
