#pragma once
#include "magazinefeed.h"

class KalashnikovFeed : public MagazineFeed {
    Q_OBJECT
protected:
    void throwBack() override;
    void onRimPassed() override;
};
