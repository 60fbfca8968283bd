#include "models/common/firing/hammer.h"
#include "turnbolt.h"

constexpr float Clear = 0.03f; // the finger's movement that turns it over, in units

// A hammer, striker or cocking piece that a finger can draw, too. Fully back and then aside it turns over, on safe or off it; out of the
// weapon, drawing it further moves it out of its notch or into it. The scene's sears ask whether it is `turned`.
class DrawnHammer : public Hammer { // inside a bolt it stays upright while the bolt turns
    Q_OBJECT
    SCENE_NEEDED(carrier)
    SCENE_OPTION(QVector3D, turnedAngle, {}) // its angle turned over in the weapon; without one a finger can only draw it
    SCENE_VALUE(bool, turned, false)
protected:
    void resetInPlace() override
    {
        m_turned = game->isAttaching() && boltTurns(); // no sear held it when the bolt came off
        setLocalAngles(homeAngles);
        Hammer::resetInPlace();
    }
    void onMove() override
    {
        Hammer::onMove();
        const bool isBoltLoose = boltTurns() && !carrier->isFitted();
        if (isWithin(carrier)) setWorldRotation(isBoltLoose ? inLooseBolt() : upright());
    }
    void onCheckState() override
    {
        if (!held) m_pulledOn = 0;
        else if (back() > 0.9f) m_pulledOn += pulledOver(); // some movement may be lost to a trembling finger
        const bool turns = back() > 0.95f && drawnByFinger() >= 0 && std::abs(m_pulledOn) > Clear;
        if (turns) m_turned = !turned;
        Hammer::onCheckState(); // called while it is still drawn back, so that the other sear can catch it
        if (!turns) return;
        game->trace(objectName() + (turned ? ": turned over" : ": turned back"));
        audio->play("soundToggle");
        dropFinger();
    }
private:
    QQuaternion inLooseBolt() const
    {
        const QQuaternion bolt = carrier->worldRotation();
        return turned ? bolt : bolt * QQuaternion::fromEulerAngles(carrier->handAngles).conjugated();
    }
    QQuaternion upright() const // or turned over, as far as the finger has drawn it
    {
        const float drawnOver = std::min(1.0f, std::abs(m_pulledOn) / Clear);
        const float over = turned ? 1 - drawnOver : drawnOver; // 0 upright .. 1 turned over
        const Detail *holder = boltTurns() ? game->rootDetail : static_cast<Detail *>(carrier);
        return holder->worldRotation() * QQuaternion::fromEulerAngles(turnedAngle * over);
    }
    // The finger's movement in this pass that turns it over: aside in the weapon, straight on outside. Straight on also takes it off safe.
    float pulledOver()
    {
        if (!carrier->isFitted()) return drawnByFinger();
        if (turnedAngle.isNull()) return 0;
        const QVector3D move = finger.drawnOnWeapon();
        const bool goesAside = std::abs(move.z()) > std::abs(move.x()); // drawing it back, a finger moves aside a little, too
        if (goesAside) return move.z();
        return turned ? drawnByFinger() : 0;
    }
    bool boltTurns() const { return qobject_cast<const TurnBolt *>(carrier); } // else it is drawn straight, and stays upright itself
    float m_pulledOn = 0; // the finger's movement since it was fully back, in units
};

SCENE_TYPE(DrawnHammer)
#include "drawnhammer.moc"
