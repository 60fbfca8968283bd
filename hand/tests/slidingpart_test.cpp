#include "hand/modeltest.h"

static const QByteArray PartAlone = R"(import Armourer
    Node {
        RootDetail { id: receiver; Block { width: 0.2; corners: [-1,-0.1, 0,0] } }
        SlidingPart {
            fittedAt: "0,0,0"
            Stretch { to: "1,0,0"; letGo: Stretch.Goes }
            Stretch { to: "2,0,0"; letGo: Stretch.Goes }
            Block { width: 0.2; corners: [0,-0.1, 0.1,0] }
        }
        Box { id: looseBounds; size: "9,9,9" }
        Game {}
    })";

// As the table at nextStage has it, on a way of two stretches.
TEST(SlidingPart, IsPushedOverTheEndsOfItsStretches)
{
    const Push homeward{-0.1f}, outward{0.1f}, onward{0.1f, true};
    struct Case {
        int stage;
        float out;
        Push push;
        int next;
    };
    const std::vector<Case> cases = {{1, 0, homeward, SlidingPart::On},
                                     {2, 0, homeward, 1},
                                     {2, 0, onward, 2},
                                     {2, 0.5f, homeward, 2},
                                     {1, 0.5f, onward, 1},
                                     {1, 1, outward, 1},
                                     {1, 1, homeward, 1},
                                     {1, 1, onward, 2},
                                     {2, 1, outward, SlidingPart::Off},
                                     {2, 1, onward, SlidingPart::Off}};
    for (const Case &each : cases)
        EXPECT_EQ(Stretch::nextStage(each.stage, 2, each.out, each.push), each.next)
            << each.stage << " at " << each.out << ", " << each.push.by;
}

// Drawn out by less than half of its first stretch or by more, and let go, it ends where that says.
TEST(SlidingPart, GoesWhereItsStretchSaysOnceItIsLetGo)
{
    constexpr float Off = 2;
    struct Case {
        const char *goes;
        float drawn, ends; // fractions of the stretch
    };
    const std::vector<Case> cases = {{"Home", 0.7f, 0},      {"Nearer", 0.3f, 0},   {"Nearer", 0.7f, 1},
                                     {"Stays", 0.3f, 0.35f}, {"OuterEnd", 0.3f, 1}, {"Onward", 0.3f, Off}};
    startProgram();
    for (const Case &each : cases) {
        const std::unique_ptr<Scene> scene = Scene::open("alone.qml", QByteArray(PartAlone).replace("Goes", each.goes));
        ASSERT_TRUE(scene);
        auto *part = scene->find<SlidingPart>();
        scene->find<Game>()->begin(GameModes::detaching);
        part->onTouchDown({}, {}, 0);
        for (int tick = 1; float(tick) <= each.drawn * 10; ++tick) {
            part->finger.moveTo({0.1f * float(tick), 0, 0});
            scene->frame();
        }
        part->dropFinger();
        for (int ticks = 0; ticks < 50; ++ticks) scene->frame();
        EXPECT_NEAR(part->isOff() ? Off : part->out(), each.ends, 0.1f) << each.goes << ", drawn " << each.drawn;
    }
}
