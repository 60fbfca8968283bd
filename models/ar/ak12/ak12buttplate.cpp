#include "models/common/slidingpart.h"

// The butt plate clicks from notch to notch along the stock's end, for tall shooters and small ones. Right down it opens the
// chamber behind it, and past the highest notch it comes off.
class ak12ButtPlate : public SlidingPart {
    Q_OBJECT
    SCENE_FIELD(Segment*, slide) // right down .. home: its highest notch
    SCENE_WHEN(closes, true) // what lies in the chamber is out of its way
    SOUND_FIELD(soundToggle)
public:
    static constexpr int Open = 20, Highest = 6, Middle = 4, Shut = 2; // a phase; notches
    int phase() const override { return isHome() && m_notch < Shut ? Open : state; }
    QString phaseName(int phase) const override { return phase == Open ? "Open" : SlidingPart::phaseName(phase); }
    void onAllDetach() override
    {
        SlidingPart::onAllDetach();
        rest(0);
    }

protected:
    void afterOnAllAttach() override
    {
        SlidingPart::afterOnAllAttach();
        rest(Middle);
    }
    bool isDrawn() override { return m_at == 1 && SlidingPart::isDrawn(); }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (!isHome()) return void(m_at = 1);
        const float notch = 1.0f / Highest, springs = 2 * StepTime;
        if (held) m_at += shareAlong(slide);
        else m_at = std::clamp(m_notch * notch, m_at - springs, m_at + springs);
        m_at = std::clamp(m_at, 0.0f, closes() ? 1 : notch);
        setInCurrentBoundsPercentPosition(m_at, slide);
        const int next = int(std::lround(m_at / notch));
        if (next == m_notch) return;
        m_notch = next;
        soundCtrl->PlaySound(soundToggle);
    }
private:
    void rest(int notch)
    {
        m_notch = notch;
        m_at = float(notch) / Highest;
        setInCurrentBoundsPercentPosition(m_at, slide);
    }
    int m_notch = Middle;
    float m_at = 0; // share of its slide
};

SCENE_TYPE(ak12ButtPlate)
#include "ak12buttplate.moc"
