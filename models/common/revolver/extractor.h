// The star of a barrel that breaks open: pushed out as that opens, it slips off near the end and snaps home, and is caught
// again once the barrel is nearly shut.
#pragma once
#include "core/detaildetachable.h"

class Extractor : public DetailFixed { // its bounds: home .. out
    Q_OBJECT
    Q_PROPERTY(QQmlScriptString by READ byText WRITE setBy) // how far the barrel is open, a share
    SOUND_FIELD(soundRelease)
public:
    QQmlScriptString byText() const { return by.text; }
    void setBy(const QQmlScriptString &text) { by = When(text, true); }
protected:
    void afterOnAllAttach() override { m_isCaught = true, setInCurrentBoundsPercentPosition(0); }
    void afterOnAllDetach() override { m_isCaught = false, setInCurrentBoundsPercentPosition(0); }
    void afterOnUpdate() override;
private:
    When by{false};
    bool m_isCaught = true;
};
