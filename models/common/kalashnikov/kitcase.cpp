#include "models/common/slidingpart.h"

// The cleaning kit's case in the butt: pressed in, it comes out on its spring and opens the trap's lid.
class KitCase : public SlidingPart {
    Q_OBJECT
    SCENE_PART(DetailController*, springEnd) // its own bounds are the spring's travel
    SCENE_PART(DetailController*, lid)
public:
    QString fault() const override { return springEnd && !springEnd->track ? "its springEnd needs a way: slidesTo" : ""; }
protected:
    void press(float share);
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    float m_pressed = 0; // 0 .. 1
    bool m_isPushed = false; // right in
};

SCENE_TYPE(KitCase)

void KitCase::press(float share)
{
    m_pressed = std::clamp(share, 0.0f, 1.0f);
    constexpr float Gives = 0.08f; // units by which it can be pressed in
    rest(-m_pressed * Gives / Bounds(seatWay()).way().length());
    lid->setFromToAnglePercentRotation(1, 1 - std::cos(m_pressed * float(M_PI) / 2));
}

void KitCase::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    m_isPushed = isHome() && (held || m_isPushed); // a short touch does it, too
    if (isHome()) press(m_pressed + (m_isPushed ? 5 : -5) * StepTime);
    else lid->SpringRotate(720 * StepTime, isOff() ? lid->fromAngle : lid->toAngle);
    springEnd->keepInBounds({}, isOff() ? springEnd->track : this);
}

void KitCase::onCheckState()
{
    if (!isHome()) SlidingPart::onCheckState();
    else if (m_pressed == 1) m_pressed = 0, giveWay();
}

#include "kitcase.moc"
