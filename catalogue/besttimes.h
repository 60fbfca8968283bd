// The user's best times with a model, and the points and medals that they earn by the model's norms.
#pragma once
#include <QObject>
#include <array>

class BestTimes {
    Q_GADGET
public:
    enum Run { assembling, disassembling, disassembling_assembling };
    Q_ENUM(Run)
    enum Medal { gold, silver, bronze, noMedal };
    Q_ENUM(Medal)

    // The three runs, in the menus' order and with the names that the leaderboards use.
    static constexpr std::pair<Run, const char *> runs[] = {{disassembling, "d"}, {assembling, "a"}, {disassembling_assembling, "da"}};
    template <class Value> using PerRun = std::array<Value, std::size(runs)>; // indexed by Run

    // The time in seconds that earns a medal, and the points for a run in that time.
    struct Norm {
        float time = 0;
        int points = 0;
    };
    struct MedalNorms : std::array<Norm, 3> { // gold, silver, bronze
        MedalNorms() = default;
        MedalNorms(float bronze, float silver, float gold);
    };

    QString name; // of the model, as in the store
    PerRun<MedalNorms> norms;
    PerRun<float> times{}; // s; 0: none yet

    int pointsFor(float result, Run run) const;
    Medal medalFor(int earned, Run run) const;
    int points(Run run) const { return pointsFor(times[run], run); } // for the best time
    Medal medal(Run run) const { return medalFor(points(run), run); }
    bool isAllGold() const;

    void readStoredTimes();
    bool setIfBest(float seconds, Run run);

private:
    QString keyOf(Run run) const;
};
