#include "models/common/feeding/toploadedstack.h"

// An interrupter lets only the top round up to the lips. Once that is gone, it keeps the others a place lower until the bolt is closed; and
// when they fall out of the open magazine, it holds the top one.
class MosinStack : public TopLoadedStack {
    Q_OBJECT
    SCENE_WHEN(letUpWhen, false) // a click tells it
public:
    bool hasTop() const override { return !m_isHeldBelow && TopLoadedStack::hasTop(); }
    void resetInPlace() override
    {
        TopLoadedStack::resetInPlace();
        m_isHeldBelow = false;
    }
    void onMove() override
    {
        if (letUpWhen() && std::exchange(m_isHeldBelow, false) && count > 0) audio->play("latchLight");
        TopLoadedStack::onMove();
    }
    void removeOne() override
    {
        TopLoadedStack::removeOne();
        m_isHeldBelow = true;
    }
    void takeIn(bool isFired) override
    {
        m_isHeldBelow = false;
        TopLoadedStack::takeIn(isFired);
    }
protected:
    float columnPressed() const override { return m_isHeldBelow ? 1 : std::max(pressedIn(), 0.4f * RoundStack::columnPressed()); }
    bool keepsTop() const override { return !m_isHeldBelow && (!isUnderBolt() || isTopTaken()); }
private:
    bool m_isHeldBelow = false;
};

SCENE_TYPE(MosinStack)
#include "mosinstack.moc"
