// The rounds of a pan that lies on the weapon: all round its middle, their noses inward. Those left turn on by one place with
// each that is taken, and the rotor with them. More than fit in one turn lie in a spiral.
#pragma once
#include "carrier.h"
#include "magazine.h"

class PanStack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, radius) // of the rounds' bases
    SCENE_OPTION(float, climb, 0) // height that the spiral gains in a turn
    SCENE_OPTION(DetailController*, rotor, nullptr)
    SCENE_PART(Carrier*, carrier)
    SCENE_OPTION(QList<qreal>, led, {}) // by an arm that the carrier swings as it runs back: share of its way, share of a place, share ...; else by a spring
public:
    void onUpdate() override;
protected:
    bool isCovered() const override { return CartridgeStack::isCovered() && (!rotor || rotor->shownAs == solidMaterial); }
    Pose place(float depth, float side) const override;
    float columnPressed() const override { return led.isEmpty() ? CartridgeStack::columnPressed() : m_behind; }
private:
    float m_arm = 0;    // how far that has swung
    float m_behind = 0; // so much of a place it still has to turn them
    int m_left = 0;
};
