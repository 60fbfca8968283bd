#include "magazine.h"
#include "engine/curve.h"

// The rounds of a pan that lies on the weapon: all round its middle, their noses inward. Those left turn on by one place with
// each that is taken, and the rotor with them. More than fit in one turn lie in a spiral.
class PanStack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, radius) // of the rounds' bases
    SCENE_OPTION(float, climb, 0) // height that the spiral gains in a turn
    SCENE_OPTION(DetailController*, rotor, nullptr)
    SCENE_PART(Carrier*, carrier)
    SCENE_OPTION(QList<qreal>, led, {}) // by an arm that the carrier swings as it runs back: share of its way, share of a place, share ...; else by a spring
public:
    void onUpdate() override
    {
        const int taken = std::exchange(m_left, count) - count;
        if (taken != 0 || m_magazine->phase() != 0) m_behind = taken == 1;
        const float arm = led.isEmpty() ? 0 : Curve::of(led).at(carrier->back());
        m_behind = std::max(0.0f, m_behind - std::max(0.0f, arm - std::exchange(m_arm, arm))); // on its way home the arm slides over the next rib
        CartridgeStack::onUpdate();
        if (rotor) rotor->setLocalAngles({0, 0, bend * (p - float(capacity - count))});
    }
protected:
    bool isCovered() const override { return CartridgeStack::isCovered() && (!rotor || rotor->shownAs == solidMaterial); }
    // `bend` is the turn from one round to the next.
    Pose place(float depth, float) const override
    {
        const QQuaternion turned = QQuaternion::fromEulerAngles(0, 0, bend * depth);
        return {turned.rotatedVector({radius, 0, 0}) + QVector3D(-radius, 0, climb * bend / 360 * depth), turned};
    }
    float columnPressed() const override { return led.isEmpty() ? CartridgeStack::columnPressed() : m_behind; }
private:
    float m_arm = 0;    // how far that has swung
    float m_behind = 0; // so much of a place it still has to turn them
    int m_left = 0;
};

SCENE_TYPE(PanStack)
#include "panstack.moc"
