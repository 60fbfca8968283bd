#include "core/game.h"
#include <QRandomGenerator>

// A sound that is heard as something comes to be so: a rattle, or a remark of the weapon's owner, who makes none in slow motion.
//
//     Noise { plays: "groovy"; when: rounds.renewed; onlyWhen: !gun.inSlowMotion; chance: 0.25; after: 0.5 }
class Noise : public Mover {
    Q_OBJECT
    SCENE_REQUIRED(QString, plays)
    SCENE_WHEN(when, false) // it can be heard when this becomes true,
    SCENE_WHEN(onlyWhen, true) // if this holds, too
    SCENE_OPTION(float, chance, 1) // how likely it is then: 0 .. 1
    SCENE_OPTION(float, after, 0) // s from then until it is heard
    SCENE_VALUE(bool, heard, false) // it has been heard, and `when` still holds
public:
    void begin() override { m_wasTrue = true, m_heard = false; }
    void onMove() override
    {
        const bool comesTrue = when() && !m_wasTrue;
        m_wasTrue = when();
        m_heard = heard && m_wasTrue;
        if (!comesTrue || !onlyWhen() || QRandomGenerator::global()->generateDouble() >= double(chance)) return;
        scene->callLater(this, "play", after, [this] {
            audio->play(plays);
            m_heard = m_wasTrue;
        });
    }
private:
    bool m_wasTrue = true;
};

SCENE_TYPE(Noise)
#include "noise.moc"
