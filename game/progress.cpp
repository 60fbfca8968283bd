#include "progress.h"

void Progress::start(const StepTable *table)
{
    m_table = table;
    m_isJudged.fill(false, table ? qsizetype(table->rows.size()) : 0);
    m_wasReady = m_isReady.fill(true, count()); // what holds from the start is no fault of the user
}

void Progress::update()
{
    m_wasReady = m_isReady;
    for (int step = 0; step < count(); ++step) m_isReady[step] = row(step).isDone() || row(step).judgedWhen();
}

// A step is judged as soon as it is ready. One that was so from the start counts once it is right.
bool Progress::mustBeJudged(int step) const { return m_isReady[step] && !m_isJudged[step] && (!m_wasReady[step] || isRight(step)); }

QString Progress::faults(int step) const
{
    const int previous = step; // as users count, from 1
    return isPreviousJudged(step) ? row(step).faults() : QString("step %1 is not judged yet").arg(previous);
}

// Something that was brought about, and is needed, is no longer so.
static bool isUndone(const QList<Requirement> &broughtAbout, const QList<Requirement> &needed)
{
    return std::ranges::any_of(broughtAbout, [&needed](const Requirement &each) { return !each.isMet() && needed.contains(each); });
}

// The first step that is not judged. If something that this step needs has come undone, the step that brings it about: what that one only
// `reaches` need not last, unless this one says `still`.
int Progress::next() const
{
    if (count() == 0) return 0;
    const int next = int(std::ranges::find(m_isJudged, false) - m_isJudged.begin());
    const StepRow &inNeed = row(std::min(next, count() - 1)); // after the last step, that one
    for (int step = 0; step < next; ++step)
        if (isUndone(row(step).brings, inNeed.toBeRight) || isUndone(row(step).reaches, inNeed.still)) return step;
    return next;
}

QList<const StepRow *> Progress::due() const
{
    QList<const StepRow *> due;
    for (int step = 0, next = this->next(); step < count(); ++step)
        if (step == next || (!m_isJudged[step] && isPreviousJudged(step))) due += &row(step);
    return due;
}
