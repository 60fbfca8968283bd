#pragma once
#include "rockingmagazine.h"

class KalashnikovMagazine : public RockingMagazine {
    Q_OBJECT
protected:
    void onUnlatched() override;
    void onOut() override;
    void onHome() override;
};
