/*
 * For each weapon listed, empties a full drum round by round, checking at each count that the
 * rounds in sight match it, the next lies near the lips and no two crowd each other.
 */
#include "hand/modeltest.h"

struct Weapon {
    const char *model, *magazine;
};

class Drum : public ModelTest, public testing::WithParamInterface<Weapon> {
protected:
    Drum() : ModelTest(GetParam().model) {}
};
INSTANTIATE_TEST_SUITE_P(Weapons, Drum,
                         testing::Values(Weapon{"PPSh41", "magazine"}, Weapon{"m1928", "drum"}, Weapon{"usas12", "magazine"}));

// However many are left, they lie side by side, and the next one at the lips.
TEST_P(Drum, KeepsItsRoundsApart)
{
    start(GameModes::firing);
    RoundStack *rounds = part<Magazine>(GetParam().magazine)->stack;
    game->setSeeThroughLevel(1);
    rounds->reload(rounds->capacity);
    for (int left = rounds->capacity; left > 0; --left) {
        // removeOne() leaves the column a whole place low, and it rises only over later passes, so
        // it needs this wait before it is measured.
        hand->wait(40);
        QList<QVector3D> places;
        for (Node *round : rounds->childNodes())
            if (qobject_cast<Round *>(round) && round->visible) places += round->localPosition();
        ASSERT_EQ(places.size(), left);
        EXPECT_LT(places[0].length(), 0.4f * rounds->pitch) << left; // a closed bolt presses it down
        // Compares each pair once: with 3 left, 1 with 0, then 2 with 0 and 1.
        for (int i = 0; i < left; ++i)
            for (int j = 0; j < i; ++j)
                ASSERT_GT((places[i] - places[j]).length(), 0.94f * rounds->pitch) << i << " and " << j << " of " << left;
        rounds->removeOne();
    }
}
