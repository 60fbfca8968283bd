#include "core/bulletfired.h"
#include "core/flameemmiter.h"
#include "core/gamecontroller.h"
#include "models/common/hammer.h"
#include "models/common/slidingpart.h"
#include <algorithm>

// Barrel and action recoil together inside the outer body. The first two rounds follow so fast that both are out before they
// arrive at its rear end, and only then does the shooter feel anything.
class an94Unit : public SlidingPart {
    Q_OBJECT
    SCENE_FIELD(Segment*, recoil, recoil) // home .. right back
    SCENE_FIELD(Carrier*, carrier, carrier)
    SCENE_FIELD(Hammer*, hammer, hammer)
    SCENE_FIELD(BulletFired*, bullet, bullet)
    SCENE_WHEN(pairs, true) // the first round of a pull brings another along
protected:
    void afterOnAllAttach() override
    {
        SlidingPart::afterOnAllAttach();
        m_at = 0;
        m_isRecoiling = false;
        m_shots = bullet->FireCount;
    }
    void afterOnUpdate() override
    {
        constexpr float Fast = 1800, Steady = 600; // rounds a minute
        constexpr float Back = 0.05f, Forward = 0.04f; // s
        SlidingPart::afterOnUpdate();
        carrier->rate = pairs() && hammer->falls == 0 ? Fast : Steady;
        m_isRecoiling |= bullet->FireCount > m_shots;
        m_shots = bullet->FireCount;
        if (!isHome()) return;
        const float pass = StepTime / GameController::UpdateMultiplier * game->TimeScale;
        m_at = std::clamp(m_at + (m_isRecoiling ? pass / Back : -pass / Forward), 0.0f, 1.0f);
        setInCurrentBoundsPercentPosition(m_at, recoil);
        if (m_at < 1) return;
        m_isRecoiling = false;
        scene->find<FireShaker>()->Shake(game->rootDetail->isFlipped);
    }
private:
    int m_shots = 0;
    float m_at = 0; // share of its recoil
    bool m_isRecoiling = false;
};

SCENE_TYPE(an94Unit)
#include "an94unit.moc"
