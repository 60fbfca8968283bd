#include "engine/curve.h"
#include "models/common/feeding/cases.h"
#include "models/common/moving/carrier.h"
#include <deque>

// Throws nothing past the shooter's face: what the extractor draws out of the chamber is lifted above it, and the closing
// carrier pushes it into a tube beside the barrel. There each pushes the one before it, until the first falls out ahead.
class Fnf2000Tube : public Cases { // its port: the tube's front end
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, carrier)
    SCENE_REQUIRED(QVector3D, drawnOut) // where the extractor leaves a case's base
    SCENE_REQUIRED(QVector3D, lifted) // where that then is, above the bolt's way
    SCENE_REQUIRED(QVector3D, inTube) // where the carrier pushes it
    SCENE_REQUIRED(QVector3D, atMouth) // where it falls out
    SCENE_REQUIRED(float, caseLength)
    SCENE_REQUIRED(float, roundLength)
    SCENE_NEIGHBOUR(Node *, aside) // its z axis is the way out of the opened receiver
    SCENE_WHEN(openWhen, false)
    SCENE_WHEN(shutWhen, true) // the carrier can push a case into the tube only while this holds
    // a case sticks before the tube
    SCENE_TELLS(bool, jammed, !m_cases.empty() && m_cases[0].gone + 0.01f < pushed())
    SCENE_TELLS(float, front, m_cases.empty() ? 0 : m_cases.back().gone / whole()) // how far the first one is on its way: 0 .. 1
public:
    void begin() override
    {
        Cases::begin();
        m_cases.clear();
    }
    Round *ejectNext(bool isFired) override
    {
        m_cases.push_front({nextCase(isFired), 0});
        if (openWhen()) return throwAside();
        m_cases[0].round->hangOn(this);
        return nullptr;
    }
    void onTick() override
    {
        if (!m_cases.empty()) push();
        for (const Case &each : m_cases) {
            constexpr float Tilt = 14; // degrees, half way to the tube
            const float up = std::min(1.0f, each.gone / toTube());
            each.round->setLocalPosition(at(each.gone));
            each.round->setLocalAngles({0, 4 * Tilt * up * (1 - up), 0});
        }
    }
private:
    struct Case {
        Round *round;
        float gone; // units from the chamber
    };
    Round *throwAside()
    {
        Round *round = m_cases[0].round;
        m_cases.pop_front();
        return throwOut(round, aside, 0.5f, 0.5f, 0);
    }
    float lift() const { return (lifted - drawnOut).length(); } // units that a case has gone when it is lifted
    float toTube() const { return lift() + (inTube - lifted).length(); } // and when it is in the tube
    float pushed() const { return lift() + (toTube() - lift()) * std::clamp(1.2f - 2 * carrier->back(), 0.0f, 1.0f); }
    float whole() const { return toTube() + (atMouth - inTube).length(); } // and when it falls out
    QVector3D at(float gone) const
    {
        if (gone < lift()) return between(drawnOut, lifted, gone / lift());
        if (gone < toTube()) return between(lifted, inTube, (gone - lift()) / (toTube() - lift()));
        return between(inTube, atMouth, (gone - toTube()) / (whole() - toTube()));
    }
    void push()
    {
        const float speed = 12 * TickTime * game->tempo.ofParts;
        float pushedTo = std::min(m_cases[0].gone + speed, shutWhen() ? pushed() : lift());
        for (Case &each : m_cases) {
            each.gone = std::max(each.gone, pushedTo);
            pushedTo = each.gone + (each.round->isFired ? caseLength : roundLength); // the case ahead of this one
        }
        if (openWhen() && m_cases[0].gone < toTube()) {
            throwAside();
        } else if (front() >= 1) {
            throwOut(m_cases.back().round, port, flyOutForce, maxRandomForce, 50);
            m_cases.pop_back();
        }
    }
    std::deque<Case> m_cases; // the newest first
};

SCENE_TYPE(Fnf2000Tube)
#include "fnf2000tube.moc"
