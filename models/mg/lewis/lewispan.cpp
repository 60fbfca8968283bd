#include "models/common/feeding/roundstack.h"

// The rounds of a pan that no spring turns: an arm of the action moves them on by one place for each shot, and an empty pan, too.
class LewisPan : public RoundStack {
    Q_OBJECT
    SCENE_FRACTION(advanced, false) // how far the arm has moved them to the next place, 0 .. 1. On its way back it slides over the next rib
public:
    void resetInPlace() override
    {
        RoundStack::resetInPlace();
        m_toGo = 0;
        m_turnedEmpty = 0;
    }
    void onMove() override
    {
        const bool isOnArm = m_magazine->isFitted();
        if (isOnArm && count == 0 && m_pressed < 0.01f && advanced.value() < 0.01f) { // the arm takes hold of an empty pan's next rib
            ++m_turnedEmpty;
            m_pressed = m_toGo = 1;
        }
        const float was = m_toGo;
        m_toGo = isOnArm ? std::min(m_toGo, 1 - advanced.value()) : RoundStack::columnPressed();
        if (isOnArm && was > 0 && m_toGo == 0) audio->play("latchLight");
        RoundStack::onMove();
    }
    void removeOne() override
    {
        RoundStack::removeOne();
        m_toGo = 1;
    }
protected:
    float columnPressed() const override { return m_toGo; }
    float turned() const override { return RoundStack::turned() - float(m_turnedEmpty); }
private:
    float m_toGo = 0; // how far the rounds still have to move to their next place, 1 .. 0
    int m_turnedEmpty = 0; // by how many places the arm has turned the empty pan
};

SCENE_TYPE(LewisPan)
#include "lewispan.moc"
