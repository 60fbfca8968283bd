// The stud that rides in the cylinder's zigzag grooves: as the upper half recoils, it turns the cylinder half way to the
// next chamber, and as that comes home, the other half. Where the recoil stops short, it slides back in the same groove.
#pragma once
#include "models/common/carrier.h"

class webleyfosberyStud : public DetailFixed {
    Q_OBJECT
    SCENE_PART(Carrier*, slide)
    Q_PROPERTY(float turned MEMBER m_turned) // share of the way to the next chamber
protected:
    void afterOnAllAttach() override { m_turned = 0, m_isReturning = false; }
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnUpdate() override;
private:
    float m_turned = 0;
    bool m_isReturning = false;
};
