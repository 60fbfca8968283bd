#include "core/gamecontroller.h"
#include <QRandomGenerator>

// A remark that the weapon's owner sometimes makes when the weapon has done something impressive. Never in slow motion.
//
//     Quip { says: "groovy"; when: rounds.renewed; chance: 0.25; after: 0.5 }
class Quip : public Mover {
    Q_OBJECT
    SCENE_REQUIRED(QString, says) // the sound
    SCENE_WHEN(when, false) // the remark can be made when this becomes true
    SCENE_OPTION(float, chance, 1) // how likely it is then: 0 .. 1
    SCENE_OPTION(float, after, 0) // s from then until it is said
    SCENE_VALUE(bool, said, false) // the remark has been made, and `when` still holds
public:
    void begin() override { m_wasTrue = said = false; }
    void onUpdate() override
    {
        const bool isTrue = when() && game->isFiring(), comesTrue = !std::exchange(m_wasTrue, isTrue) && isTrue;
        said = said && isTrue;
        if (comesTrue && !isSlow() && QRandomGenerator::global()->generateDouble() < double(chance))
            scene->callLater(this, "say", after, [this] { say(); });
    }
private:
    bool isSlow() const { return game->tempo.slowMotionLevel != 0; }
    void say()
    {
        if (isSlow() || !game->isFiring()) return;
        audio->play(says);
        said = m_wasTrue;
    }
    bool m_wasTrue = false;
};

SCENE_TYPE(Quip)
#include "quip.moc"
