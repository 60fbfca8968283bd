#include "models/common/firing/projectile.h"
#include "models/common/firing/hammer.h"

// Barrel and action recoil together inside the outer body. The first two rounds follow so fast that both are out before they
// arrive at its rear end, and only then does the shooter feel anything.
class An94Unit : public SlidingPart {
    Q_OBJECT
    SCENE_REQUIRED(Way *, recoil) // home .. right back
    SCENE_NEIGHBOUR(Hammer *, hammer)
    SCENE_NEIGHBOUR(Projectile *, bullet)
    SCENE_WHEN(pairsWhen, true) // the first round of a pull brings another along
    SCENE_WHEN(jamsWhen, false) // a shot then drives it back a little only
    SCENE_VALUE(float, recoiled, 0) // fraction of its recoil
    SCENE_TELLS(bool, pairing, hammer->strokes < 2 && m_isRecoiling && pairsWhen()) // the second round of a pair is still to come
protected:
    bool isDrawn() const override { return recoiled == 0 && SlidingPart::isDrawn(); } // pressed against its spring it first comes home
    void onMove() override
    {
        constexpr float Jammed = 0.25f; // fraction of its recoil that a round which blocks it leaves
        SlidingPart::onMove();
        if (bullet->fireCount > std::exchange(m_shots, bullet->fireCount)) {
            m_isRecoiling = m_isExtraDue = true;
            m_reach = jamsWhen() ? Jammed : 1;
        }
        if (isFitted()) runBack();
    }
    void resetInPlace() override
    {
        SlidingPart::resetInPlace();
        m_recoiled = 0;
        m_isRecoiling = m_isExtraDue = false;
        m_shots = bullet->fireCount;
    }
private:
    void runBack() // and home again
    {
        constexpr float Back = 0.05f, Forward = 0.04f; // s
        constexpr float Pressed = 0.6f; // fraction of its recoil by which a hand can press it back
        if (held) m_reach = Pressed;
        const float step = held ? finger.fractionDrawn(recoil) : inPass(m_isRecoiling ? 1 / Back : -1 / Forward);
        m_recoiled = std::clamp(recoiled + step, 0.0f, m_reach);
        putOnWay(recoiled, recoil);
        if (m_isRecoiling && recoiled == m_reach) {
            m_isRecoiling = false;
            game->recoils();
        }
        if (pairing() && game->tempo.ofParts == 1) hurry();
    }
    // The second shot would come too late, as a pass is too long for so fast a pair: in every other pass its parts are updated twice.
    void hurry()
    {
        m_isExtraDue = !m_isExtraDue;
        if (!m_isExtraDue) return;
        bullet->early = 2 / 3.0f * Game::PassTime;
        for (Detail *part : game->parts.details)
            if (part != this && part->isWithin(this)) part->update();
        bullet->early = 0;
    }
    int m_shots = 0;
    float m_reach = 1; // fraction of its recoil to which it runs back
    bool m_isRecoiling = false, m_isExtraDue = false;
};

SCENE_TYPE(An94Unit)
#include "an94unit.moc"
