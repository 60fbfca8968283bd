#include "models/common/slidingpart.h"

// The gas key closes the gas block ahead of the piston. A tap turns it to its other setting, which shuts the gas off: then
// every shot is loaded by hand. Held, it comes out.
class sig516GasKey : public SlidingPart {
    Q_OBJECT
    Q_PROPERTY(bool shut MEMBER m_isShut)
    SCENE_FIELD(float, shutAt) // degrees round its own length
public:
    void onTaken() override
    {
        m_isTapped = isHome();
        m_heldSince = game->time();
    }
    void onTouchUp() override
    {
        constexpr float Tap = 0.25f; // s
        if (held && m_isTapped && state <= 1 && state != Loose && game->time() - m_heldSince < Tap) {
            m_isShut = !m_isShut;
            game->say(objectName() + (m_isShut ? ": shut" : ": open"));
            soundCtrl->PlaySound("latchLight");
        }
        m_isTapped = false;
        SlidingPart::onTouchUp();
    }
protected:
    void afterOnAllAttach() override
    {
        afterOnAllDetach();
        SlidingPart::afterOnAllAttach();
    }
    void afterOnAllDetach() override { m_isShut = false, m_roll = 0; }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (state == Loose) return afterOnAllDetach(); // it goes on again at its usual setting
        const float turn = 240 * StepTime, left = (m_isShut ? shutAt : 0) - m_roll;
        m_roll += std::clamp(left, -turn, turn);
        if (left != 0) show();
    }
private:
    bool m_isShut = false, m_isTapped = false;
    float m_heldSince = 0; // s
};

SCENE_TYPE(sig516GasKey)
#include "sig516gaskey.moc"
