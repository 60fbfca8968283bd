/*
 * Checks how steps are judged and which tutorial movement is shown, on fake parts whose states the
 * tests set by hand. The first group changes `is` on two parts and then calls `judge()`, which
 * runs one pass of `Progress` over the step tables and returns the verdicts as text. Other tests
 * look at a completed `StepTable` without any progress. The last group fills
 * `TutorialStep::movements` directly, with no clip or scene, and compares what `next()` picks.
 */
#include "game/gamecontroller.h"
#include "game/tutorialstep.h"
#include <gtest/gtest.h>

namespace {

// The numbers matter: faults print the bare state, so "pin is 0" means Home and "lid is -1" means
// Off.
enum { Off = -1, Home, Back };

// A part that is wherever the test puts it.
class Fake : public Detail {
public:
    Fake(const char *name, bool comesOff) : m_comesOff(comesOff)
    {
        setObjectName(name);
        // `TutorialStep::next()` may turn to another movement if the part to take is locked. With
        // this set, only the states decide.
        isTakeableNow = true;
    }
    int state() const override { return is; }
    bool comesOff() const override { return m_comesOff; }
    // A caught part counts as put on in `Change::isMade()`, even if its state is not the recorded
    // one.
    bool isCaught() const override { return caught; }
    QMap<QString, StateSet> states() const override { return {{"On", StateSet(Home, Back)}}; }
    int is = 0;
    bool caught = false;
private:
    bool m_comesOff;
};

// A weapon of two parts: the pin comes off before the lid, and goes on after it. Both tables get
// all their rows before either is completed, since each takes its starting states from the other.
struct StepsTest : testing::Test {
    Fake pin{"pin", true}, lid{"lid", true};
    StepTable apart, together;
    Progress progress;
    StepsTest()
    {
        for (Fake *part : {&pin, &lid}) apart.add({.name = part->objectName(), .brings = {{part, Off}}});
        for (Fake *part : {&lid, &pin}) together.add({.name = part->objectName(), .brings = {{part, Home}}});
        apart.complete(together);
        together.complete(apart);
        progress.start(&apart, &together);
        judge(); // what already holds in the first pass is no fault
    }
    // Each step is marked within the loop, so a later step in the same pass finds the earlier ones
    // judged already. Steps count from 0 inside and from 1 in the text.
    QStringList judge() // as a pass does it; tells each step that is judged in it, and what is wrong with that
    {
        QStringList told;
        progress.update();
        for (int step = 0; step < progress.count(); ++step) {
            if (!progress.mustBeJudged(step)) continue;
            told += QString("%1: %2").arg(step + 1).arg(progress.isRight(step) ? "right" : progress.faults(step));
            progress.markJudged(step);
        }
        return told;
    }
};

}

TEST_F(StepsTest, AStepIsJudgedWhenAllThatItBringsAboutComesTrue)
{
    EXPECT_EQ(progress.next().step, 0);
    pin.is = Off;
    EXPECT_EQ(judge(), QStringList("1: right"));
    EXPECT_EQ(judge(), QStringList()) << "only once";
    EXPECT_EQ(progress.next().step, 1);
    // No `judge()` is needed before `next()` here: it goes by the parts as they now are, though
    // step 1 stays judged.
    pin.is = Home;
    EXPECT_EQ(progress.next().step, 0) << "it has come undone";
    lid.is = Off;
    EXPECT_EQ(judge(), QStringList("2: pin is 0")) << "the lid came off with the pin in it";
}

TEST_F(StepsTest, AStepOutOfOrderIsWrongAndIsNotChargedTwice)
{
    lid.is = Off;
    EXPECT_EQ(judge(), QStringList("2: step 1 is not judged yet"));
    pin.is = Off;
    EXPECT_EQ(judge(), QStringList("1: lid is -1"));
    lid.is = Home;
    // This pass sees the lid back on, so that taking it off again really is a second completion of
    // step 2.
    judge();
    lid.is = Off;
    EXPECT_EQ(judge(), QStringList());
    // Only the final states count here, not the verdicts: both steps were wrong, yet both parts
    // are off.
    EXPECT_TRUE(apart.isAchieved());
}

TEST_F(StepsTest, ALastStepIsAwaitedAlsoIfNothingOfItNeedsToStay)
{
    StepTable checked;
    checked.add({.name = "lid off", .brings = {{&lid, Off}}});
    checked.add({.name = "safe", .reaches = {{&pin, Back}}});
    checked.complete({});
    lid.is = Off;
    // The lid is off as it must stay, but the last row still waits for the pin to be Back.
    EXPECT_FALSE(checked.isAchieved());
    pin.is = Back;
    EXPECT_TRUE(checked.isAchieved());
}

// The example in steps.h.
TEST(StepTableTest, AStepIsRightIfThePartsAreAsTheStepsBeforeHaveLeftThem)
{
    constexpr int Like = 9; // it may be as it likes
    Fake magazine("magazine", true), feed("feed", false), bolt("bolt", true), pin("pin", true);
    StepTable apart, together;
    together.add({.name = "all on", .brings = {{&pin, Home}, {&bolt, Home}, {&magazine, Home}}});
    apart.add({.name = "magazine", .brings = {{&magazine, Off}}});
    apart.add({.name = "chamber checked", .reaches = {{&feed, Home}, {&bolt, Back}}});
    apart.add({.name = "pin", .brings = {{&pin, Off}}});
    apart.add({.name = "bolt", .brings = {{&bolt, Off}}, .still = {{&feed, Home}}});
    apart.complete(together);
    // Reduces a set of allowed states to one number for comparison, trying Off, then Home, then
    // Back. A part that the row does not name, or that may be in any state, gives Like.
    const auto asked = [](const StepRow &row, const Fake &part) {
        const auto found = std::ranges::find(row.toBeRight, &part, &Requirement::part);
        if (found == row.toBeRight.end() || found->allowed == Any) return Like;
        return found->allowed.accepts(Off) ? int(Off) : found->allowed.accepts(Home) ? int(Home) : int(Back);
    };
    // Columns are magazine, feed, bolt, pin. The bolt is asked to be Back only in the second row;
    // in the third it is Home again, because a state that was merely reached does not carry over.
    const std::vector<std::vector<int>> all{
        {Off, Like, Home, Home}, {Off, Home, Back, Home}, {Off, Like, Home, Off}, {Off, Home, Off, Off}};
    for (size_t step = 0; step < all.size(); ++step) {
        const StepRow &row = apart.rows[step];
        const std::vector<int> told{asked(row, magazine), asked(row, feed), asked(row, bolt), asked(row, pin)};
        EXPECT_EQ(told, all[step]) << qPrintable(row.name);
    }
}

// The two demands on the lid exclude each other, so there can be no fault only if the step's own
// Back replaces the table's Home.
TEST_F(StepsTest, WhatAStepSaysItselfCountsMoreThanWhatATableSaysOfAll)
{
    StepTable table;
    table.still = {{&lid, Home}};
    table.add({.name = "pin", .brings = {{&pin, Off}}, .still = {{&lid, Back}}});
    table.complete({});
    pin.is = Off;
    lid.is = Back;
    EXPECT_EQ(table.rows[0].faults(), "");
}

TEST_F(StepsTest, WhatIsSoFromTheStartCountsAsSoonAsItsTurnComes)
{
    StepTable checked;
    checked.add({.name = "lid off", .brings = {{&lid, Off}}});
    checked.add({.name = "safe", .reaches = {{&pin, Home}}});
    checked.complete({});
    progress.start(&checked, &together);
    // The pin is Home already, but step 2 must wait: judged now, it would be charged with coming
    // before step 1.
    EXPECT_EQ(judge(), QStringList());
    lid.is = Off;
    EXPECT_EQ(judge(), QStringList({"1: right", "2: right"}));
}

TEST_F(StepsTest, ASafetyThatTheNextStepWantsSetIsAskedForAgain)
{
    StepTable checked;
    checked.add({.name = "safe", .reaches = {{&pin, Back}}});
    checked.add({.name = "lid off", .brings = {{&lid, Off}}, .still = {{&pin, Back}}});
    checked.complete({});
    progress.start(&checked, &together);
    judge();
    pin.is = Back;
    judge();
    EXPECT_EQ(progress.next().step, 1);
    // Step 2 has the pin in its `still`, so losing Back leads to step 1 again, although a reached
    // state need not otherwise last.
    pin.is = Home;
    EXPECT_EQ(progress.next().step, 0);
}

// The example in tutorialstep.h: a slide that comes off in four movements.
TEST(TutorialStepTest, ShowsWhatIsLeftToDoAndWhatHasComeUndone)
{
    Fake slide("slide", true), lever("lever", false);
    TutorialStep step;
    step.movements = {{0, 1, 1, {{&slide, Home, Back}}, &slide},
                      {1, 2, 2, {{&lever, Home, Back}}, &lever},
                      {2, 3, 3, {{&slide, Back, Home}}, &slide},
                      {3, 4, 4, {{&slide, Home, Off}}, &slide}};
    // The last movement that is undone and can begin wins. At {Home, Back} the first looks undone
    // again, as the slide is Home, but the fourth can begin too: the slide and the lever are as
    // the third and second left them.
    const struct {
        int slide, lever, shown;
    } moments[] = {{Home, Home, 1}, {Back, Home, 2}, {Back, Back, 3}, {Home, Back, 4}};
    for (const auto &moment : moments) {
        slide.is = moment.slide;
        lever.is = moment.lever;
        EXPECT_EQ(step.next() - step.movements.data() + 1, moment.shown) << "slide " << moment.slide << ", lever " << moment.lever;
    }
}

TEST(TutorialStepTest, ABoltThatIsCockedAfterItWasPutOnNeedsNotBePutOnAgain)
{
    Fake bolt("bolt", true), cover("cover", true);
    TutorialStep step;
    step.movements = {{0, 1, 1, {{&bolt, Off, Home}}, &bolt}, {1, 2, 2, {{&cover, Off, Home}}, &cover}};
    cover.is = Off;
    bolt.is = Back;
    EXPECT_EQ(step.next(), &step.movements[0]) << "it is not home yet";
    // At Back the bolt does not match the recorded Home, and the cover's movement does not move
    // it, so that cannot begin. Being caught makes the first change count as made.
    bolt.caught = true;
    EXPECT_EQ(step.next(), &step.movements[1]);
}

TEST(TutorialStepTest, ABoltThatWasPushedInFurtherIsDrivenHomeFromThere)
{
    // A state that no movement records. The first movement is thus not done, but the second may
    // still begin, because it moves the bolt itself and the bolt has not come off again.
    constexpr int Midway = 2;
    Fake bolt("bolt", true), spring("spring", true);
    TutorialStep step;
    step.movements = {{0, 1, 1, {{&bolt, Off, Back}}, &bolt}, {1, 2, 2, {{&spring, Off, Home}, {&bolt, Back, Home}}, &spring}};
    spring.is = Off;
    bolt.is = Midway;
    EXPECT_EQ(step.next(), &step.movements[1]);
}

TEST(TutorialStepTest, ABoltIsDrawnBackOnlyOnceTheRoundIsOut)
{
    Fake bolt("bolt", false), round("round", false), latch("latch", false);
    TutorialStep step;
    step.movements = {{0, 1, 1, {{&bolt, Home, Back}, {&round, Home, Back}}, &bolt}, {1, 2, 2, {{&latch, Home, Back}}, &latch}};
    // One of two changes is not enough: the round is still Home, and the latch's movement does not
    // move it, so the first movement stays next.
    bolt.is = Back;
    EXPECT_EQ(step.next(), &step.movements[0]);
    round.is = Back;
    EXPECT_EQ(step.next(), &step.movements[1]);
}
