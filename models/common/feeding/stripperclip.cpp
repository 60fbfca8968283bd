// A clip, set into its guide over the open action. A finger presses its rounds into the magazine.
#include "feed.h"
#include "refillable.h"
#include "toploadedstack.h"

class StripperClip : public SlidingPart, public Refillable { // its stretch leads from its place in the guide to above it
    Q_OBJECT
    SCENE_NEIGHBOUR(TopLoadedStack *, stack)
    SCENE_NEIGHBOUR(Node *, column) // the position of its lowest round's base; it moves down with the finger
    SCENE_REQUIRED(float, pitch) // distance from one round to the next
    SCENE_OPTION(float, drops, 0) // additional distance that the lowest round moves into the magazine
    SCENE_OPTION(int, capacity, 5)
    // the other of two that share a guide: if empty, it is filled as this one comes out. A single clip is filled as the stack restocks
    SCENE_OPTION(StripperClip *, other, nullptr)
    SCENE_VALUE(int, count, 5)
public:
    StripperClip() { accessory = true; }
    void layOnTable() override
    {
        SlidingPart::layOnTable();
        m_count = capacity;
        m_pressed = 0;
        layOut();
    }
    bool takesRounds() const override { return count < capacity; }
    Texts::TextLine whyNoShot() const override { return isOff() ? Texts::NoText : Texts::ClipIsIn; }
    void fill() override
    {
        layOnTableAnew();
        audio->play("soundReload");
        game->trace(objectName() + ": filled");
    }

protected:
    void onLetGo() override
    {
        if (isFitted() && count > 0 && stack->full() && finger.offset().z() < 0) game->tell(Texts::FullyLoaded);
        SlidingPart::onLetGo();
    }
    bool isHeldAtHome() const override { return true; } // the same finger then presses its rounds in
    bool canFit(const Seat &seat) const override { return SlidingPart::canFit(seat) && (!other || other->isOff()); }
    Texts::TextLine whyNotOn() const override { return stack->openWhen() ? SlidingPart::whyNotOn() : Texts::BoltForward; }
    void setUp() override
    {
        SlidingPart::setUp();
        stack->clips += this;
        m_columnAt = column->localPosition(); // as in the plan
        for (int i = 0; i < capacity; ++i) m_rounds.push_back(scene->create<Round>(game->round, column));
    }
    void onFitted() override { stack->feed->giveBack(); }
    void onMove() override
    {
        if (isFitted()) press();
        if (stack->isRestocked && !other && isOff() && !held && takesRounds()) fill();
        SlidingPart::onMove();
    }
    void onCheckState() override
    {
        const bool wasIn = !isOff();
        if (m_pressed == 0) SlidingPart::onCheckState();
        if (other && wasIn && isOff() && other->count == 0) other->fill();
    }
private:
    // The finger pushes the whole column of rounds. One long push empties the clip.
    void press()
    {
        constexpr float Push = 0.5f; // the finger's movement that empties a full clip, in units
        const bool isPushed = held && count > 0 && stack->openWhen();
        m_pressed += isPushed ? -finger.drawnOnWeapon().z() * float(capacity) / Push : -inPass(20, Unslowed);
        while (m_pressed >= 1 && count > 0 && stack->letsRoundIn()) { // a fast push moves more than one in a pass
            --m_pressed;
            --m_count;
            stack->takeIn();
        }
        const float free = stack->letsRoundIn() ? 1 : 0.3f; // fraction of the lowest round's way: onto a full magazine it goes a little
        stack->pressedByClip = m_pressed = std::clamp(m_pressed, 0.0f, count > 0 ? free : 0);
        layOut();
    }
    void layOut()
    {
        column->setWorldPosition(planToWorld() * (m_columnAt - QVector3D(0, 0, m_pressed * pitch)));
        for (int i = 0; i < capacity; ++i) {
            m_rounds[size_t(i)]->visible = i < count;
            m_rounds[size_t(i)]->setLocalPosition({0, 0, i > 0 ? float(i) * pitch : -m_pressed * drops}); // the lowest moves ahead
        }
    }
    std::vector<Round *> m_rounds; // the lowest first
    QVector3D m_columnAt;
    float m_pressed = 0; // how far the lowest round has moved into the magazine, 0 .. 1
};

SCENE_TYPE(StripperClip)
#include "stripperclip.moc"
