// The user's best times with a model, which the store keeps, and the points and medals that they earn by the model's norms.
#pragma once
#include "gamemode.h"
#include <array>

class BestTimes {
    Q_GADGET
public:
    enum Medal { gold, silver, bronze, noMedal };
    Q_ENUM(Medal)

    static constexpr GameModes::GameMode timedModes[] = {GameModes::detaching, GameModes::attaching, GameModes::detaching_attaching};
    static_assert(std::size(timedModes) == GameModes::firing); // the timed modes come first, so that they can index these:
    template <class Value> using PerTimedMode = std::array<Value, std::size(timedModes)>;
    // as the leaderboards call them, in the order of GameMode: attaching, detaching, both in one run
    static constexpr PerTimedMode<const char *> codes{"a", "d", "da"};

    // The time in seconds that earns a medal, and the points for a run in that time.
    struct Norm {
        float time = 0;
        int points = 0;
    };

    QString name; // of the model, as in the store
    PerTimedMode<std::array<Norm, 3>> norms; // of gold, silver, bronze

    int pointsFor(float seconds, GameModes::GameMode mode) const;
    Medal medalFor(int points, GameModes::GameMode mode) const;

    float best(GameModes::GameMode mode) const; // s; 0: none yet
    bool setIfBest(float seconds, GameModes::GameMode mode) const;
    int points(GameModes::GameMode mode) const { return pointsFor(best(mode), mode); } // for the best time
    Medal medal(GameModes::GameMode mode) const { return medalFor(points(mode), mode); }
    bool isAllGold() const;

    QString keyOf(GameModes::GameMode mode) const; // of its best time, in the store
};
