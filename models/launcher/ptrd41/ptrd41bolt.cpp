#include "models/common/boltaction/turnbolt.h"

// Barrel and receiver recoil within the stock. Running back they turn the handle up, and the bolt stays behind as they return.
class Ptrd41Bolt : public TurnBolt {
    Q_OBJECT
    SCENE_REQUIRED(float, recoils) // units by which the weapon runs back, but for its butt
    SCENE_VALUE(float, recoil, 0) // 0 at rest .. 1
protected:
    void resetInPlace() override
    {
        TurnBolt::resetInPlace();
        m_isOpening = false;
        runBack(0);
    }
    void turn() override
    {
        if (!m_isOpening) TurnBolt::turn();
    }
    void onMove() override
    {
        if (hitsRear) m_isOpening = lift < 1; // a shot: its lugs stop the closed bolt at once
        const float step = inPass(10);
        runBack(std::clamp(recoil + (m_isOpening ? step : -step / 2), 0.0f, 1.0f));
        if (m_isOpening) m_lift = std::max(lift, recoil);
        if (m_isOpening && lift == 1) {
            m_isOpening = false;
            m_fliesBack = true;
            audio->play("boltTurnUp");
        }
        TurnBolt::onMove();
    }
private:
    void runBack(float to)
    {
        m_recoil = to;
        game->rootDetail->shift(game->rootDetail->localRotation().rotatedVector({recoils * to, 0, 0}));
    }
    bool m_isOpening = false;
};

SCENE_TYPE(Ptrd41Bolt)
#include "ptrd41bolt.moc"
