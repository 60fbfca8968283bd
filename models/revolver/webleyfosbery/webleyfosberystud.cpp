#include "models/common/carrier.h"

// The stud that rides in the cylinder's zigzag grooves: as the upper half recoils, it turns the cylinder half way to the
// next chamber, and as that comes home, the other half. Where the recoil stops short, it slides back in the same groove.
class webleyfosberyStud : public DetailFixed {
    Q_OBJECT
    SCENE_PART(Carrier*, slide)
    SCENE_VALUE(float, turned, 0) // share of the way to the next chamber
protected:
    void afterOnAllAttach() override { turned = 0, m_isReturning = false; }
    void afterOnUpdate() override
    {
        const float back = slide->back();
        const bool isHome = back < 0.02f;
        if (isHome && turned == 1) m_isReturning = false; // the cylinder has been told
        if (back > 0.97f) m_isReturning = true;
        turned = !m_isReturning ? back / 2 : isHome ? 1 : 1 - back / 2;
    }
private:
    bool m_isReturning = false;
};

SCENE_TYPE(webleyfosberyStud)
#include "webleyfosberystud.moc"
