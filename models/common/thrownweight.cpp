#include "carrier.h"

// What slows a weapon's fire: the carrier, thrown back by a shot, knocks a weight along its way, and what keeps the carrier
// at the rear waits until a spring has brought that home again: `FrontStop { at: 0.6; when: !weight.Home }`.
class ThrownWeight : public DetailFixed { // its own bounds: home .. thrown
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_WHEN(meets, true) // that reaches it
    SCENE_OPTION(float, there, 0.03f) // s
    SCENE_OPTION(float, back, 0.03f) // s
    SCENE_OPTION(QString, soundThrown, {})
    SCENE_OPTION(QString, soundHome, {})
    SCENE_STATES(Home, Thrown, Returning)
protected:
    void afterOnAllAttach() override
    {
        state = Home;
        m_wasThrownBack = false;
        goTo(m_at = 0);
    }
    void afterOnUpdate() override
    {
        const bool isHit = std::exchange(m_wasThrownBack, carrier->thrownBack) && !carrier->thrownBack && carrier->back() > 0.9f;
        if (state == Home && isHit && meets()) state = Thrown;
        if (state == Home) return;
        const float pass = StepTime / GameController::UpdateMultiplier * game->timeScale;
        goTo(m_at = std::clamp(m_at + (state == Thrown ? pass / there : -pass / back), 0.0f, 1.0f));
        if (m_at > 0 && m_at < 1) return;
        soundCtrl->PlaySound(m_at == 1 ? soundThrown : soundHome);
        state = m_at == 1 ? Returning : Home;
    }
private:
    float m_at = 0; // share of its way
    bool m_wasThrownBack = false;
};

SCENE_TYPE(ThrownWeight)
#include "thrownweight.moc"
