// How far the user has come through the steps of a game, or of its second half: which of them have been judged, and what comes next.
#pragma once
#include "steps.h"

class Progress {
public:
    void start(const StepTable *table, const StepTable *opposite); // null: a game without steps
    int count() const { return int(m_steps.size()); } // of all steps
    int judgedCount() const { return int(std::ranges::count(m_steps, true, &Step::isJudged)); }
    struct Shown {
        const StepTable *table = nullptr;
        int step = 0; // from 0; the number of all steps once all are done
        const StepRow *row() const { return table && step < int(table->rows.size()) ? &table->rows[size_t(step)] : nullptr; }
        bool operator==(const Shown &) const = default;
    };
    Shown next() const; // what the tutorial shows; also a step of the opposite game, to put back what was moved too early
    const StepRow &row(int step) const { return m_table->rows[size_t(step)]; }
    QList<const StepRow *> due() const; // all that can be done now: the next one, and those that follow a judged one
    void update(); // in every pass, once all parts have moved
    bool mustBeJudged(int step) const; // in this pass
    bool isRight(int step) const { return isPreviousJudged(step) && allMet(row(step).toBeRight); }
    QString faults(int step) const; // in words
    void markJudged(int step) { m_steps[step].isJudged = true; } // right or wrong: no step is charged twice
private:
    // Only the step right before it counts. After one that was judged too early, both what was left out and what follows are due.
    bool isPreviousJudged(int step) const { return step == 0 || m_steps[step - 1].isJudged; }
    const StepTable *m_table = nullptr, *m_opposite = nullptr;
    struct Step {
        bool isJudged = false;
        bool isReady = true, wasReady = true; // to be judged: it is done, or its `judgedWhen` holds. `was`: in the pass before
    };
    QList<Step> m_steps;
};
