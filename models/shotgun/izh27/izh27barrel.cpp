#include "models/common/revolver/chambers.h"

// A barrel whose ejector throws the case out as the gun is opened. A round that sticks out is not ejected.
class Izh27Barrel : public Barrel {
    Q_OBJECT
    SCENE_WHEN(ejectsWhen, false) // the ejector throws as this begins to hold, once each time that the barrels were closed
    SCENE_WHEN(setsWhen, true) // the ejector throws only if this held as the barrels closed
    SCENE_VALUE(float, ejectorOut, 0) // how far the ejector stands out: 0 .. 1
    SCENE_TELLS(bool, throwing, m_inTheWay > 0) // true until the case has flown clear of the breech
public:
    void begin() override
    {
        m_thrown = nullptr;
        m_inTheWay = 0;
    }
    void onMove() override
    {
        if (chambers->inLineWhen()) m_ejector = setsWhen() ? Set : AtRest;
        if (m_ejector == Set && ejectsWhen()) trip();
        if (m_ejector == Out && !ejectsWhen()) m_ejector = AtRest;
        m_ejectorOut = std::clamp(ejectorOut + inPass(m_ejector == Out ? Speed : -Speed), 0.0f, 1.0f);
        constexpr float Flight = 0.04f; // s until the case is past the breech
        m_inTheWay = m_thrown ? 1 : std::max(0.0f, m_inTheWay - inPass(1 / Flight));
        if (!m_thrown) return;
        m_thrown->push(m_thrown->out() + inPass(Speed));
        if (!m_thrown->isIn()) m_thrown = nullptr;
    }
private:
    void trip()
    {
        constexpr float Home = 0.17f; // fraction of the way out: a round up to here is in
        m_ejector = Out;
        ChamberRound *round = chambers->roundIn(chamber);
        if (round && round->out() < Home) m_thrown = round;
    }
    static constexpr float Speed = 12; // of the ejector, in fractions of the way out a second
    ChamberRound *m_thrown = nullptr;
    float m_inTheWay = 0; // 1 while the case is in the chamber, then falling to 0
    enum { AtRest, Set, Out } m_ejector = AtRest;
};

SCENE_TYPE(Izh27Barrel)
#include "izh27barrel.moc"
