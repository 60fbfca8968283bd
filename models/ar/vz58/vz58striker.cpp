#include "models/common/hammer.h"

// It rides in the carrier, and comes out with it. What the hammer tells is its place in the weapon, however far the carrier
// has run meanwhile. Drawn right back in the loose carrier it stays there, until a hand takes that.
class vz58Striker : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Hammer*, hammer)
    SCENE_FIELD(Carrier*, carrier)
    void afterOnUpdate() override
    {
        if (state != Drawn) m_wasHome = state == Fitted;
        m_row.front()->letGo = m_wasHome && !carrier->held ? Stretch::Nearer : Stretch::Home;
        SlidingPart::afterOnUpdate();
        if (state != Fitted) return;
        const float way = Bounds(firstWay()).way().length();
        rest(carrier->isIn() ? hammer->pushed() - carrier->travelled() / way : 0);
    }
    static constexpr int Drawn = 1; // its first stretch
    bool m_wasHome = false;         // before it came to be there
};

SCENE_TYPE(vz58Striker)
#include "vz58striker.moc"
