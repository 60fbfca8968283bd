#include "models/common/moving/carrier.h"

// The fore-end of a pump gun, with its action bars: only hands move it, and it stays where they leave it.
class ForeEnd : public Carrier {
    Q_OBJECT
public:
    ForeEnd()
    {
        thrownBackWhen = sprungWhen = When(false);
        soundFront = "pumpFront";
        soundBack = "pumpBack";
        soundFallDown = "fallWood";
    }
protected:
    Texts::TextLine whyNotBack() const override { return Texts::PumpIsLocked; }
};

SCENE_TYPE(ForeEnd)
#include "foreend.moc"
