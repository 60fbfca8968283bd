#include "progress.h"

void Progress::start(const StepTable *table)
{
    m_table = table;
    m_isJudged.fill(false, table ? qsizetype(table->rows.size()) : 0);
    m_wasReady.fill(true, m_isJudged.size()); // what holds from the start is no fault of the user
}

// A step is judged at the moment when all that it brings about comes true. If that is true from the start, the step counts
// as soon as it is its turn.
bool Progress::noteReady(int step)
{
    const bool isReady = allMet(row(step).toBeDone) || row(step).judgedWhen(), wasReady = std::exchange(m_wasReady[step], isReady);
    return isReady && !m_isJudged[step] && (!wasReady || isRight(step));
}

QString Progress::faults(int step) const
{
    return isPreviousJudged(step) ? row(step).faults() : QString("step %1 is not judged yet").arg(step); // the one before, counted from 1
}

// The first step that is not judged. If something that this step needs has come undone, the step that brings it about. What a step only
// `reaches` need not last, unless the next one asks for it by `still`.
int Progress::next() const
{
    if (count() == 0) return 0;
    const int next = int(std::ranges::find(m_isJudged, false) - m_isJudged.begin());
    const QList<Requirement> &needed = row(std::min(next, count() - 1)).toBeRight;
    const auto isUndone = [&needed](const Requirement &each) {
        const auto asksForIt = [&each](const Requirement &other) {
            const bool lasts = each.kind == Requirement::Brings || other.kind == Requirement::Still;
            return lasts && other.part == each.part && other.allowed == each.allowed;
        };
        return each.kind != Requirement::Still && !each.isMet() && std::ranges::any_of(needed, asksForIt);
    };
    for (int step = 0; step < next; ++step)
        if (std::ranges::any_of(row(step).requirements, isUndone)) return step;
    return next;
}
