#include "models/common/revolver/cylinder.h"
#include "models/common/feeding/feed.h"

// Let go between its two chambers, it stays there.
class Landstad1900Cylinder : public Cylinder {
    Q_OBJECT
    SCENE_TELLS(float, pastChamber, m_past) // fraction of its turn to the next one
protected:
    void settle(float) override {}
};

// The rounds' way through two chambers: the slide pushes one from the magazine into the lower chamber, half a turn brings it
// up before the barrel, and there the slide takes it out again, fired or not.
class Landstad1900Feed : public Feed { // its chamberWay: out of the upper chamber; its feedWay ends in the lower one
    Q_OBJECT
    SCENE_NEIGHBOUR(Chambers *, chambers)
    SCENE_TELLS(bool, hasRoom, chambers->chamberAt(Lower) >= 0 && !chambers->roundIn(chambers->chamberAt(Lower))) // in the lower chamber
public:
    int state() const override { return m_state == Empty && chambers->state() != Chambers::Empty && !at(Upper) ? RoundBelow : m_state; }
    QString stateName(int state) const override { return state == RoundBelow ? "RoundBelow" : Feed::stateName(state); }
    QMap<QString, StateSet> states() const override
    {
        QMap<QString, StateSet> states = Feed::states();
        states.insert("Empty", StateSet(Empty, RoundBelow)); // it moves none
        return states;
    }
    void begin() override
    {
        m_wasClosed = true;
        Feed::begin();
    }
    void onMove() override
    {
        const bool wasClosed = std::exchange(m_wasClosed, carrier->state() == Carrier::Closed);
        const bool opens = wasClosed && !m_wasClosed;
        if (m_state == Empty && opens && at(Upper)) drawOut(*at(Upper));
        if (m_state == Chambered && m_wasClosed) { // it was not drawn far enough to be thrown out
            chambers->loadCarried(nearest(Upper), isFired());
            unload();
        }
        Feed::onMove();
    }
    // Pushed home by the slide: it lies in the lower chamber.
    void toChamber() override
    {
        if (fallsOutWhen()) {
            Feed::toChamber();
            return eject();
        }
        unload();
        well.stack->removeOne();
        chambers->loadCarried(nearest(Lower), false);
    }
    void strike() override
    {
        ChamberRound *upper = at(Upper);
        if (!upper || upper->isFired()) return;
        upper->show(true);
        fire();
        m_round->show(false); // it is not this one yet
    }
    Texts::TextLine whyNoShot() const override { return at(Upper) && !at(Upper)->isFired() ? Texts::NoText : Feed::whyNoShot(); }
private:
    void drawOut(ChamberRound &upper)
    {
        putOn(Chambered, chamberWay);
        m_round->show(upper.isFired());
        upper.hide(); // it is carried
        setLocalAngles({});
    }
    ChamberRound *at(float degrees) const { return chambers->inLineWhen() ? chambers->roundIn(chambers->chamberAt(degrees)) : nullptr; }
    int nearest(float degrees) const { return chambers->chamberAt(degrees, 360); } // also while the cylinder turns
    static constexpr float Upper = 0, Lower = 180; // degrees
    static constexpr int RoundBelow = Empty + 1; // one waits to be turned up before the barrel
    bool m_wasClosed = true; // the slide: as it leaves, its extractor takes the upper round along
};

SCENE_TYPE(Landstad1900Cylinder)
SCENE_TYPE(Landstad1900Feed)
#include "landstad1900feed.moc"
