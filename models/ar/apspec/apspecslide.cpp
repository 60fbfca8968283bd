#include "models/common/carrier.h"
#include "models/common/slidingpart.h"

// Water slows it down, and without the nozzle half the gas is lost. It has a fixed striker: slammed home by hand, it fires.
class apspecSlide : public Carrier {
    Q_OBJECT
    SCENE_FIELD(SlidingPart*, gasscrew)
    void afterOnStart() override
    {
        Carrier::afterOnStart();
        m_usual = rate;
    }
    void afterOnUpdate() override
    {
        constexpr float UnderWater = 0.85f, WithoutNozzle = 0.5f, Slams = 0.06f; // of its way, in one pass
        rate = m_usual * (game->waterLevel ? UnderWater : 1) * (gasscrew->isOff() ? WithoutNozzle : 1);
        Carrier::afterOnUpdate();
        const float pushed = -shareAlong(stroke);
        if (held && state == Closed && pushed > Slams) fires->strike();
    }
    float m_usual = 0;
};

SCENE_TYPE(apspecSlide)
#include "apspecslide.moc"
