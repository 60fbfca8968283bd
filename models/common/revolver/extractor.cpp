#include "core/gamecontroller.h"

// The star of a barrel that breaks open: pushed out as that opens, it slips off near the end and snaps home, and is caught
// again once the barrel is nearly shut.
class Extractor : public DetailFixed { // its bounds: home .. out
    Q_OBJECT
    SCENE_SHARE(by, false) // how far the barrel is open, a share
    SOUND_FIELD(soundRelease)
protected:
    void afterOnAllAttach() override { m_isCaught = true, setInCurrentBoundsPercentPosition(0); }
    void afterOnAllDetach() override { m_isCaught = false, setInCurrentBoundsPercentPosition(0); }
    void afterOnUpdate() override
    {
        constexpr float Slips = 0.93f, Caught = 0.13f; // of the barrel's way
        const float open = by.value();
        if (m_isCaught && open > Slips) soundCtrl->PlaySound(soundRelease);
        m_isCaught = m_isCaught ? open <= Slips : open < Caught;
        if (m_isCaught) setInCurrentBoundsPercentPosition(std::clamp((open - Caught) / (Slips - Caught - 0.05f), 0.0f, 1.0f));
        else slide(false, 4 * game->timeScale);
    }
private:
    bool m_isCaught = true;
};

SCENE_TYPE(Extractor)
#include "extractor.moc"
