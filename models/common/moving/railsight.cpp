#include "core/slidingpart.h"

// A sight clamped to a rail. Its screw is loose while a finger holds the sight, which can then be moved along the rail or lifted off: its
// first stretch leads straight away from there.
class RailSight : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(float, play, 0.2f) // how far it can be moved along the rail, to each side of home, in units
    SCENE_FROM_0(play)
protected:
    void onTaken() override
    {
        if (isFitted()) audio->play("soundScrew");
        SlidingPart::onTaken();
    }
    void onLetGo() override
    {
        if (isFitted()) audio->play("soundScrewIn");
        SlidingPart::onLetGo();
    }
    void resetInPlace() override
    {
        putOnRail(0);
        SlidingPart::resetInPlace();
    }
    // Else the finger moves it along the rail.
    bool isDrawn() const override { return finger.drawnAlong(firstWay()) > std::abs(alongRail(finger.drawn)); }
    void onMove() override
    {
        if (held && isOff()) putOnRail(m_at + alongRail(worldPosition() - lastWay()->end->worldPosition())); // its seat goes along with it
        if (held && isFitted()) {
            putOnRail(m_at + alongRail(finger.drawn));
            setOut(0);
        }
        SlidingPart::onMove();
    }
private:
    QVector3D rail() const { return ownerOf(holder())->planToWorld().rotation.rotatedVector({1, 0, 0}); } // it can lie loose
    float alongRail(QVector3D moved) const { return QVector3D::dotProduct(moved, rail()); }
    void putOnRail(float at)
    {
        at = std::clamp(at, -play, play);
        for (Stretch *stretch : stretches()) stretch->way->setWorldPosition(stretch->way->worldPosition() + rail() * (at - m_at));
        m_at = at;
    }
    float m_at = 0; // units from home
};

SCENE_TYPE(RailSight)
#include "railsight.moc"
