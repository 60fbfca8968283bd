#include "game/guicontroller.h"
#include "hand/modeltest.h"

// Whatever keeps a weapon from firing, its user is told what to do about that; and only if no shot comes.
TEST(WhyNoShot, IsToldOfEachPartThatStopsIt)
{
    struct Case {
        const char *model, *lines, *part;
        Texts::TextLine told;
    };
    const Case cases[] = {
        {"oc14", "draw launcherTrigger back hold 30", "", Texts::SafetyIsOn}, // it works the rifle, too
        {"an94", "draw trigger back hold 30", "Bolt carrier", Texts::NotReady}, // its magazine is full
        {"oc14", "move launcherSelector up > Launcher, draw launcherTrigger back hold 30", "Launcher trigger", Texts::NothingToFire},
        {"krag1894", "turn over, draw cutoff up, draw trigger back hold 30", "Bolt", Texts::NothingToFire}, // its magazine is cut off
        {"tt", "draw trigger back hold 30", "", Texts::HammerHoldsIt}, // the hammer rests in its safety notch
        {"uzi", "take cover, draw trigger back hold 30", "", Texts::NotAssembled}, // without it the bolt has no handle
        {"ak", "take magazine, move selector down > Auto, take cover, take spring, take carrier, put magazine, draw trigger back hold 30",
         "", Texts::NotAssembled}, // the carrier that is to be drawn lies on the table
        {"suomi", "take magazine, take cap, take bolt, draw trigger back hold 30", "", Texts::NotAssembled}, // its handle stays on
        {"pkm", "move cover up > Open, move belt up > Stowed, draw handle back, draw trigger back, draw trigger back hold 30", "",
         Texts::NoBeltInFeed},
        {"c96", "draw bolt back, move safety up > OnMiddle, draw trigger back hold 30", "", Texts::SafetyIsOn},
        {"nambu14", "draw bolt back, take magazine, draw trigger back hold 30", "", Texts::MagazineNotHome},
        {"deagle", "draw slide back, draw slideLock down, draw trigger back hold 30", "", Texts::NotAssembled},
        {"vector", "draw boltPusher back, take pin3, take pin4, take recoil, draw trigger back hold 30", "", Texts::NotAssembled},
        {"nagant", "draw trigger back, move gate down > Open, draw trigger back, draw trigger back hold 30", "",
         Texts::StandsOpen}, // it turns no further
        {"izh27", "draw safety forward, draw frontTrigger back hold 30, draw frontTrigger back hold 30", "Barrels", Texts::NotReady},
    };
    startProgram();
    for (const Case &each : cases) {
        const std::unique_ptr<Scene> scene = openModel(each.model);
        auto *game = scene->find<GameController>();
        WalkThrough walk(*scene);
        Hand hand(*scene);
        game->startGame(GameModes::firing);
        hand.wait(30);
        for (const QString &line : QString(each.lines).split(", ")) {
            EXPECT_EQ(game->gui->text, "") << each.model << ", before " << qPrintable(line);
            walk.perform(walk.readAction(line, each.model), hand);
        }
        EXPECT_EQ(game->gui->text, Translation::textAbout(each.told, each.part)) << each.lines;
        EXPECT_EQ(hand.failures, QStringList()) << each.lines;
    }
}
