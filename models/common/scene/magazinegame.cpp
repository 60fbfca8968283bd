#include "models/common/feeding/magazine.h"
#include "models/common/firing/hammer.h"

// Runs games with weapons that are fed from a magazine.
class MagazineGame : public GameController {
    Q_OBJECT
    SCENE_OPTION(bool, startsLoaded, true) // a round is in the chamber when taking apart begins; false for open bolts
    SCENE_OPTION(bool, firingLoaded, false) // there is a round in the chamber when firing mode begins, too
    SCENE_OPTION(bool, firingCocked, false) // the hammer is cocked when firing mode begins, although no round is loaded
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
