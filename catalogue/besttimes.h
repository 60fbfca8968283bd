// The user's best times with a model, and the points and medals that they earn by the model's norms.
#pragma once
#include <QObject>
#include <array>

class BestTimes {
    Q_GADGET
public:
    enum RunKind { assembling, disassembling, disassembling_assembling };
    Q_ENUM(RunKind)
    enum Medal { gold, silver, bronze, noMedal };
    Q_ENUM(Medal)

    // The three kinds of run, by the names that the menus and the leaderboards use.
    struct Kind {
        RunKind type;
        const char *code;
    };
    static constexpr Kind kinds[] = {{disassembling, "d"}, {assembling, "a"}, {disassembling_assembling, "da"}};
    template <class Value> struct PerKind {
        Value assembling, disassembling, disassembling_assembling;
        Value *of(RunKind kind) // null for an unknown kind
        {
            return kind == BestTimes::assembling                 ? &assembling
                   : kind == BestTimes::disassembling            ? &disassembling
                   : kind == BestTimes::disassembling_assembling ? &disassembling_assembling
                                                                 : nullptr;
        }
        const Value *of(RunKind kind) const { return const_cast<PerKind *>(this)->of(kind); }
    };

    // The time in seconds that earns a medal, and the points for a run in that time.
    struct Norm {
        float time = 0;
        int points = 0;
    };
    struct MedalNorms : std::array<Norm, 3> { // gold, silver, bronze
        MedalNorms() = default;
        MedalNorms(float bronze, float silver, float gold);
    };

    // The best times with one model. The catalogue's entry of the model adds what else is known about it.
    struct Record {
        QString name; // in the store
        PerKind<MedalNorms> norms;
        PerKind<float> times{0, 0, 0}; // s; 0: none yet
        PerKind<int> points{0, 0, 0};
        PerKind<Medal> medals{noMedal, noMedal, noMedal};
        bool isAllGold = false;

        int pointsFor(float result, RunKind kind) const;
        Medal medalFor(int points, RunKind kind) const;
        float goldTime(RunKind kind) const { return norms.of(kind) ? norms.of(kind)->front().time : 0; }

        void readStoredTimes();
        bool setIfBest(float seconds, RunKind kind);
        void countPointsAndMedals();
    };

    static inline int pointsOfAllModels = 0;
};
