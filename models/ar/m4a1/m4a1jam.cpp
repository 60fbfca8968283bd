#include "models/common/moving/carrier.h"
#include <QRandomGenerator>

// Now and then the carrier stops short of its closed position, until the forward assist has closed it or the charging handle has drawn it
// back. This is one of the carrier's stops, and stands where the carrier jams: `FrontStop { on: jam; when: jam.Jammed }`.
class M4a1Jam : public Mover {
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_WHEN(cleanedWhen, false) // while this holds, a jam is cleared, and the shots until the next one are counted again
    SCENE_WHEN(jamsWhen, true) // else it runs on, and the shot does not count
    SCENE_OPTION(int, shotsLeft, {}) // until it jams: each game draws its own number
    SCENE_STATES(Free, Jammed)
public:
    int state() const override { return m_isJammed ? Jammed : Free; }
protected:
    void resetInPlace() override
    {
        m_isJammed = false;
        shotsLeft = 250 + QRandomGenerator::global()->bounded(51);
    }
    void onMove() override
    {
        constexpr float DrawnBack = 0.4f; // fraction of the carrier's stroke
        if (cleanedWhen()) resetInPlace();
        if (carrier->hitsRear && jamsWhen() && shotsLeft-- == 0) {
            m_isJammed = true;
            game->addJam();
            m_at = 0.14f;
            shotsLeft = QRandomGenerator::global()->bounded(76);
            game->trace(objectName() + ": jammed");
        }
        if (carrier->state() == Carrier::Closed || (carrier->handle->held && carrier->back() > DrawnBack)) m_isJammed = false;
        m_at = std::min(m_at, carrier->back()); // pushed on, it sticks there
        putOnWay(m_at, carrier->stroke);
    }
private:
    bool m_isJammed = false;
    float m_at = 0; // fraction of the carrier's stroke
};

SCENE_TYPE(M4a1Jam)
#include "m4a1jam.moc"
