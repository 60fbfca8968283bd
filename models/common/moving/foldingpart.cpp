#include "core/game.h"

// A part that rests at either end of its way: stocks, bipods, dust covers, sights, handles, and what slides along its own way. Pieces
// that move with it follow its `openFraction` or, where the plan has it unfolded, its `foldedFraction`:
//
//     Driven { by: stock.foldedFraction; led: [0.5,0, 1,1] }
class FoldingPart : public DetailFixed { // homeAngles: folded; endAngles: open
    Q_OBJECT
    SCENE_OPTION(bool, startsOpen, false) // the part is open when a game begins
    SCENE_WHEN(apartOpen, false) // the same when one begins with the weapon taken apart; default: startsOpen
    SCENE_OPTION(bool, swungForPicture, false) // icons show its other end: a weapon on its side does not stand on its bipod
    SCENE_OPTION(float, time, 0.17f) // s from end to end, after it is let go
    SCENE_ABOVE_0(time)
    SCENE_OPTION(float, snapsAt, 0.5f) // the openFraction beyond which it opens when it is let go; before, it folds
    SCENE_OPTION(float, liftsTo, 1) // from open, it rises to this openFraction by itself while a finger rests on it
    SCENE_WHEN(opensWhen, false) // another part throws it open while this holds
    SCENE_WHEN(foldsWhen, false) // another part folds it while this holds
    SCENE_WHEN(staysWhen, false) // while this holds, it stays wherever it is let go
    SCENE_FRACTION(blocked, false) // fraction of its way that the table or a sight bars; it always gives a little, and springs back
    SCENE_VALUE(float, openFraction, 0) // 0 .. 1
    SCENE_TELLS(float, foldedFraction, 1 - openFraction)
    SOUND_OPTION(soundOpen)
    SOUND_OPTION(soundClose)
    SCENE_OPTION(QString, soundTaken, {}) // played when a finger takes it at either end, as the hand lifts its latch: stocks, bipods
    SCENE_OPTION(QString, soundLetGo, {}) // played when the finger leaves it there
    SCENE_OPTION(QStringList, called, {}) // its two states, if not Folded and Open
    SCENE_STATES(Folded, Open) // the end to which it goes when it is let go
    QString stateName(int state) const override { return called.value(state, DetailFixed::stateName(state)); }
    void onClick() override // too short to press it all the way
    {
        if (isPushButton() && !blocked()) headFor(m_from == Open ? Folded : Open);
    }
protected:
    void onTaken() override
    {
        m_pace = Unslowed;
        if (hasArrived()) audio->play(soundTaken);
    }
    void onLetGo() override
    {
        if (hasArrived() && !m_clicks) audio->play(soundLetGo);
        const bool isStopped = blocked() && openFraction == (m_state == Open ? barred() : 1 - barred());
        if (isStopped && (finger.hasMoved || isPushButton())) emit game->movedInVain(this, Texts::HeldInPlace);
    }
    void useSounds(const QString &away, const QString &home) override { soundOpen = away, soundClose = home; }
    void setUp() override
    {
        DetailFixed::setUp();
        m_openFraction = startsOpen; // what carries the part is built first, and may follow it
    }
    void onPortrait() override
    {
        if (swungForPicture) rest(!startsOpen);
    }
    void resetInPlace() override { rest(game->isAttaching() && apartOpen.isGiven() ? apartOpen() : startsOpen); }
    void onAllBegun() override // another part holds it there already
    {
        if (opensWhen() || foldsWhen()) rest(opensWhen());
    }
    void onMove() override
    {
        // What bars its way keeps it off the end to which it does not belong, or pushes it away from there
        const float pushed = inPass(1 / time, Unslowed); // by what bars its way only now: the table, as the weapon is turned over
        const float least = held && m_state == Open ? std::min(barred(), openFraction + pushed) : 0;
        const float most = held && m_state == Folded ? std::max(1 - barred(), openFraction - pushed) : 1;
        m_openFraction = std::clamp(openFraction + step(), least, most);
        setFraction(openFraction);
        if (hasArrived()) arrive();
    }
    void onCheckState() override
    {
        if (opensWhen() || foldsWhen()) flingTo(opensWhen() ? Open : Folded);
        else if (held && !blocked() && !handsFingerOn()) headFor(openFraction > snapsAt ? Open : Folded);
    }
private:
    float barred() const { return std::min(0.95f, blocked.value()); }
    bool hasArrived() const { return openFraction == (m_state == Open ? 1 : 0); } // at the end to which it goes
    float step() const // in this pass
    {
        const float snaps = staysWhen() ? 0 : inPass(1 / time, m_pace);
        if (!held) return m_state == Open ? snaps : -snaps;
        const bool isPushedBack = isPushButton() && m_from == Open;
        const float drawn = isPushedBack ? -finger.fractionDrawn() : finger.fractionDrawn();
        const bool risesByItself = m_from == Open && openFraction > liftsTo;
        const float rise = std::max(-snaps, liftsTo - openFraction); // below 0, away from open
        return risesByItself ? std::min(drawn, rise) : drawn;
    }
    void arrive()
    {
        m_from = m_state;
        if (!m_clicks) return;
        dropFinger();
        m_clicks = false;
        audio->play(m_state == Open ? soundOpen : soundClose);
    }
    void flingTo(int to)
    {
        if (to == m_state) return;
        dropFinger();
        m_pace = Slowed;
        headFor(to);
    }
    void rest(bool isOpen)
    {
        m_state = m_from = isOpen ? Open : Folded;
        m_clicks = false;
        setFraction(m_openFraction = isOpen);
    }
    void headFor(int to)
    {
        if (to == m_state) return;
        enter(to);
        m_clicks = true;
    }
    int m_from = Folded; // the end at which it last rested
    bool m_clicks = false; // it clicks when it arrives
    Pace m_pace = Unslowed; // slow motion also slows it once another part has thrown it
};

SCENE_TYPE(FoldingPart)
#include "foldingpart.moc"
