#include "core/slidingpart.h"

constexpr float Tilts = 7; // degrees, while the finger still drives it

// The lever cocks the weapon also by a swing: held wide open and driven on forward it throws the weapon round
// the hand, once about, and it closes by its own weight.
class Win1887Lever : public SlidingPart {
    Q_OBJECT
    SCENE_REQUIRED(QVector3D, hand) // in the loop, round which the weapon turns
    SCENE_WHEN(swingsWhen, true) // all that holds the lever is in its place
    SCENE_TELLS(bool, spins, m_left > 0)
    SCENE_VALUE(bool, swung, false) // closed by a swing, and not opened since
protected:
    void resetInPlace() override
    {
        SlidingPart::resetInPlace();
        m_driven = m_left = 0;
        m_swung = false;
    }
    void onMove() override
    {
        if (spins()) return spin();
        SlidingPart::onMove();
        if (m_stage != On) m_swung = false;
        driveOn();
    }
    void onCheckState() override
    {
        if (!spins()) SlidingPart::onCheckState();
    }
private:
    void driveOn()
    {
        constexpr float Far = 0.45f; // units: nobody opens a lever so far by mistake
        const float was = m_driven;
        const bool isWideOpen = m_stage == Open && out() == 1 && swingsWhen() && game->isFiring();
        const float forward = held && isWideOpen ? -finger.drawnOnWeapon().x() / Far : -inPass(5, Unslowed);
        m_driven = std::clamp(m_driven + forward, 0.0f, 1.0f);
        if (m_driven == 1) {
            m_driven = 0;
            m_left = 1;
            game->trace(objectName() + ": the weapon swings round the hand");
            audio->play("pumpBack");
        } else if (m_driven != was) {
            turnWeapon(Tilts * m_driven, 0);
        }
    }
    // Above the table, so that it sweeps nothing off it.
    void spin()
    {
        constexpr float Takes = 0.9f, Slowest = 0.2f; // s; the slowest tempo, so that nobody waits a minute for it in slow motion
        m_left = std::max(0.0f, m_left - Game::PassTime * std::max(game->tempo.ofParts, Slowest) / Takes);
        const float toEnd = std::min(m_left, 1 - m_left); // to the nearer end of the turn: it rises at once, and comes down at last
        turnWeapon(Tilts + (360 - Tilts) * (1 - m_left), std::min(0.5f, 5 * toEnd));
        if (spins()) return setOut(m_left);
        turnWeapon(0, 0);
        dropFinger();
        enterStretch(On, 0, soundHome);
        m_swung = true;
    }
    void turnWeapon(float degrees, float lifted)
    {
        RootDetail *weapon = game->rootDetail;
        const QQuaternion rests = QQuaternion::fromEulerAngles(weapon->turnedOver ? weapon->endAngles : weapon->homeAngles);
        const QQuaternion turned = rests * QQuaternion::fromEulerAngles(0, degrees, 0);
        weapon->setLocalRotation(turned);
        weapon->shift(rests.rotatedVector(hand) - turned.rotatedVector(hand) + QVector3D(0, lifted, 0));
    }
    static constexpr int Open = 1; // its first stretch
    float m_driven = 0; // by the finger, past the open lever: 0 .. 1, from which it flies round
    float m_left = 0; // of the turn: 1 .. 0
};

SCENE_TYPE(Win1887Lever)
#include "win1887lever.moc"
