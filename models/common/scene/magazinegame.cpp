#include "models/common/feeding/magazine.h"
#include "models/common/firing/hammer.h"

// Runs games with weapons that are fed from a magazine.
class MagazineGame : public GameController {
    Q_OBJECT
    SCENE_OPTION(bool, startsLoaded, true) // a round is in the chamber when taking apart begins; false for open bolts
    SCENE_OPTION(bool, firingLoaded, false) // there is a round in the chamber when firing mode begins, too
    SCENE_OPTION(bool, firingCocked, false) // the hammer is cocked when firing mode begins, although no round is loaded
    Q_PROPERTY(bool firing READ isFiring) // true in firing mode, for parts that come off only there
    Q_PROPERTY(bool detaching READ isDetaching) // true while the weapon is being taken apart, for parts that need not go back then
    Q_PROPERTY(bool tutorial READ isTutorial) // true in both lessons
public:
    void startGame(GameMode mode) override
    {
        GameController::startGame(mode);
        if ((isDetaching() && startsLoaded) || (isFiring() && firingLoaded)) scene->find<Feed>()->toChamber();
        for (Detail *part : std::as_const(details)) {
            if (auto *hammer = qobject_cast<Hammer *>(part); hammer && isFiring() && !firingLoaded && !firingCocked) hammer->letDown();
            if (auto *magazine = qobject_cast<Magazine *>(part)) magazine->prepare();
        }
    }
};

SCENE_TYPE(MagazineGame)
#include "magazinegame.moc"
