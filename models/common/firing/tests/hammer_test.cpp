#include "hand/modeltest.h"
#include "models/common/firing/hammer.h"

// One that does not rebound is cocked from where it has fallen; how far moves the trigger of a revolver.
TEST(Hammer, WithASingleNotchTellsHowFarItIsCocked)
{
    startProgram();
    const std::unique_ptr<Scene> scene = openModel("boomstick");
    scene->find<GameController>()->startGame(GameModes::attaching);
    EXPECT_EQ(scene->find("rightHammer")->property("cockedFraction").toFloat(), 1);
}

class Primer : public Fireable {
    Q_OBJECT
public:
    void strike() override {}
    Texts::TextLine whyNoShot() const override { return Texts::NoText; }
};
SCENE_TYPE(Primer)

TEST(Hammer, RestsOnItsFurthestSearWhicheverWayItSwings)
{
    startProgram();
    for (const QByteArray away : {"110", "20"}) {
        const QByteArray text = R"(import Armourer
            Node {
                RootDetail { id: receiver; Block { width: 0.2; corners: [-1,-0.1, 0,0] } }
                Primer {}
                Hammer {
                    swings: [130 - AWAY, AWAY]; startsCocked: true
                    Sear { state: Hammer.HalfCocked; at: 65 }
                    Sear { state: Hammer.Cocked; at: AWAY }
                    Block { width: 0.2; corners: [0,-0.1, 0.1,0] }
                }
                Box { id: looseBounds; size: "9,9,9" }
                Game {}
            })";
        const std::unique_ptr<Scene> scene = Scene::open("alone.qml", QByteArray(text).replace("AWAY", away));
        ASSERT_TRUE(scene);
        scene->find<Game>()->begin(GameModes::detaching);
        EXPECT_EQ(scene->find<Hammer>()->state(), Hammer::Cocked) << away.data();
    }
}

class SingleAction : public ModelTest {
protected:
    SingleAction() : ModelTest("coltsaa") {}
};

TEST_F(SingleAction, HammerIsHeardAsItSlipsBackOntoItsNotchAtEverySpeed)
{
    auto *hammer = part<Hammer>("hammer");
    for (const int slow : {0, 1, 2}) {
        start(GameModes::firing);
        game->setSlowMotionLevel(slow);
        int clicks = 0;
        Sound::played = [&](const QString &sound, float) { clicks += sound == "latchLight" && !hammer->held; };
        hand->hasEnough = [hammer] { return hammer->back() > 0.7f; };
        draw(hammer, back);
        hand->hasEnough = [] { return false; };
        hand->wait(200);
        Sound::played = {};
        EXPECT_EQ(hammer->state(), Hammer::Notched) << slow;
        EXPECT_EQ(clicks, 1) << slow;
    }
}

TEST_F(SingleAction, HammerThatSlipsAsAGameBeginsAnewIsNotHeardInThat)
{
    auto *hammer = part<Hammer>("hammer");
    start(GameModes::firing);
    game->setSlowMotionLevel(2);
    hand->hasEnough = [hammer] { return hammer->back() > 0.7f; };
    hand->grab(hammer, walk->handlings[hammer].spot);
    hand->pullToStop(hammer, back);
    hand->hasEnough = [] { return false; };
    hand->lift();
    ASSERT_GT(hammer->back(), 0.6f);
    int clicks = 0;
    Sound::played = [&](const QString &sound, float) { clicks += sound == "latchLight"; };
    start(GameModes::attaching); // with the hammer in its notch
    Sound::played = {};
    EXPECT_EQ(clicks, 0);
}

// Half the way back does not do, or a trembling finger would fire on.
TEST(Hammer, FallsOnlyOnceUntilTheTriggerIsLetGo)
{
    startProgram();
    for (const auto &[model, bolt] : {std::pair{"m1carbine", "carrier"}, {"sks", "carrier"}, {"p320", "slide"}}) {
        const std::unique_ptr<Scene> scene = openModel(model);
        auto *game = scene->find<GameController>();
        game->startGame(GameModes::firing);
        Hand hand(*scene);
        hand.wait(30);
        WalkThrough(*scene).perform({WalkThrough::Action::Draw, qobject_cast<Detail *>(scene->find(bolt)), {{QVector3D(1, 0, 0)}}}, hand);
        auto *trigger = scene->find<Trigger>();
        ASSERT_TRUE(hand.grab(trigger, {})) << model << hand.failures;
        for (const float way : {1, -1, 1}) {
            hand.hasEnough = [=] { return way < 0 && trigger->pulled < 0.5f; };
            hand.pullToStop(trigger, {way, 0, 0});
            hand.hasEnough = [] { return false; };
            hand.wait(30);
        }
        EXPECT_EQ(game->shots(), 1) << model << hand.failures;
    }
}

#include "hammer_test.moc"
