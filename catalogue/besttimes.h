// The user's best times with a model, and the points and medals that they earn by the model's norms.
#pragma once
#include <QObject>
#include <array>

class BestTimes {
    Q_GADGET
public:
    enum ResultType { assembling, disassembling, disassembling_assembling };
    Q_ENUM(ResultType)
    enum MedalType { gold, silver, bronze, no_medal };
    Q_ENUM(MedalType)

    // The three kinds of run, by the names that the menus and the leaderboards use.
    struct Kind {
        ResultType type;
        const char *code;
    };
    static constexpr Kind kinds[] = {{disassembling, "d"}, {assembling, "a"}, {disassembling_assembling, "da"}};
    template <class Value> struct PerKind {
        Value assembling, disassembling, disassembling_assembling;
        Value *of(ResultType kind) // null for an unknown kind
        {
            return kind == BestTimes::assembling                 ? &assembling
                   : kind == BestTimes::disassembling            ? &disassembling
                   : kind == BestTimes::disassembling_assembling ? &disassembling_assembling
                                                                 : nullptr;
        }
        const Value *of(ResultType kind) const { return const_cast<PerKind *>(this)->of(kind); }
    };
    using Result = PerKind<float>; // s; 0: none yet
    using PtResult = PerKind<int>;
    using MedalResult = PerKind<MedalType>;

    // The time in seconds that earns a medal, and the points for a run in that time.
    struct Norm {
        float time = 0;
        int points = 0;
    };
    struct Norms : std::array<Norm, 3> { // gold, silver, bronze
        Norms() = default;
        Norms(float bronze, float silver, float gold);
    };
    using Normative = PerKind<Norms>;

    // The best times with one model. The catalogue's entry of the model adds what else is known about it.
    struct Record {
        QString gunName; // the model's name in the store
        Normative normative;
        Result result{0, 0, 0};
        PtResult ptResult{0, 0, 0};
        MedalResult medalResult{no_medal, no_medal, no_medal};
        bool isAllGold = false;

        int calcPtResult(float result, ResultType resultType) const;
        MedalType calcMedalResult(int pt_result, ResultType resultType) const;
        float goldTime(ResultType kind) const { return normative.of(kind) ? normative.of(kind)->front().time : 0; }

        void Init(); // reads the stored best times
        bool trySetResult(float res, ResultType res_type); // true: a new best time
        void refreshPtResults();
    };

    static inline int OverallPts = 0; // the points of all best times with all models
};
