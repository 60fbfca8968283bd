// The two sears that hold the hammer while the carrier runs.
#pragma once
#include "core/detaildetachable.h"

class m4a1Sear : public DetailFixed { // the disconnector sits on the trigger and goes along; fromAngle: clear of the hammer
    Q_OBJECT
public:
    bool isHammerReleased() const { return localAngles().y() > fromAngle.y() - 1; }
protected:
    void afterOnAllDetach() override { afterOnAllAttach(); }
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override;
};

class m4a1AutoSear : public DetailFixed { // the closing carrier trips it; fromAngle: clear of the hammer
    Q_OBJECT
public:
    bool isHammerReleased() const;
protected:
    void afterOnAllDetach() override { setLocalAngles(toAngle); }
    void afterOnAllAttach() override { setLocalAngles(fromAngle); }
    void afterOnUpdate() override;
};
