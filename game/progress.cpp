#include "progress.h"

void Progress::start(const StepTable *table)
{
    m_table = table;
    m_isJudged.fill(false, table ? qsizetype(table->rows.size()) : 0);
    m_wasReady.fill(true, m_isJudged.size()); // what holds from the start is no fault of the user
}

// A step is judged at the moment when all that it brings about comes true. If that is true from the start, the step counts
// as soon as it is its turn.
bool Progress::mustBeJudged(int step)
{
    const bool isReady = row(step).isDone() || row(step).judgedWhen();
    const bool wasReady = std::exchange(m_wasReady[step], isReady);
    return isReady && !m_isJudged[step] && (!wasReady || isRight(step));
}

QString Progress::faults(int step) const
{
    const int previous = step; // as users count, from 1
    return isPreviousJudged(step) ? row(step).faults() : QString("step %1 is not judged yet").arg(previous);
}

// One of these demands asks for what a step has brought about. What that only `reaches` need not last, unless they ask for it by `still`.
static bool isAskedFor(const Requirement &brought, const QList<Requirement> &demands)
{
    return std::ranges::any_of(demands, [&brought](const Requirement &demand) {
        const bool isSame = demand.part == brought.part && demand.allowed == brought.allowed;
        const bool mustLast = brought.kind == Requirement::Brings || demand.kind == Requirement::Still;
        return isSame && mustLast;
    });
}

// The first step that is not judged. If something that this step needs has come undone, the step that brings it about.
int Progress::next() const
{
    if (count() == 0) return 0;
    const int next = int(std::ranges::find(m_isJudged, false) - m_isJudged.begin());
    const QList<Requirement> &needed = row(std::min(next, count() - 1)).toBeRight; // after the last step, what that one needed
    for (int step = 0; step < next; ++step)
        for (const Requirement &each : row(step).requirements)
            if (each.isToBeDone() && !each.isMet() && isAskedFor(each, needed)) return step;
    return next;
}

QList<const StepRow *> Progress::due() const
{
    QList<const StepRow *> due;
    for (int step = 0, next = this->next(); step < count(); ++step)
        if (step == next || (!m_isJudged[step] && isPreviousJudged(step))) due += &row(step);
    return due;
}
