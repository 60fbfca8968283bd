#include "progress.h"

void Progress::start(const StepTable *table, const StepTable *opposite)
{
    m_table = table;
    m_opposite = opposite;
    m_steps = QList<Step>(table ? qsizetype(table->rows.size()) : 0); // what holds from the start is no fault of the user
}

void Progress::update()
{
    for (int step = 0; step < count(); ++step)
        m_steps[step].wasReady = std::exchange(m_steps[step].isReady, row(step).isDone() || row(step).judgedWhen());
}

// A step is judged as soon as it is ready. One that was so from the start counts once it is right.
bool Progress::mustBeJudged(int step) const
{
    const auto &[isJudged, isReady, wasReady] = m_steps[step];
    return isReady && !isJudged && (!wasReady || isRight(step));
}

QString Progress::faults(int step) const
{
    const int previous = step; // as users count, from 1
    return isPreviousJudged(step) ? row(step).faults() : QString("step %1 is not judged yet").arg(previous);
}

// Whether this step puts that right: it brings the part there to stay, or asks for the very same.
static bool putsRight(const StepRow &row, const Requirement &wrong)
{
    const auto isSo = [&wrong](const Requirement &each) { return each.part == wrong.part && each.allowed.sharesAny(wrong.allowed); };
    return std::ranges::any_of(row.brings, isSo) || row.reaches.contains(wrong);
}

// The first step that is not judged. But if another part is not as this step wants to find it, because it has come undone or was moved too
// early, the step that puts that right: an earlier one, or one of the opposite game.
Progress::Shown Progress::next() const
{
    if (count() == 0) return {};
    const int next = int(std::ranges::find(m_steps, false, &Step::isJudged) - m_steps.begin());
    const StepRow &inNeed = row(std::min(next, count() - 1));
    QList<Requirement> wrong = next < count() ? inNeed.toBeRight : m_table->endsAs;
    wrong.removeIf([&](const Requirement &each) {
        const bool isShown = inNeed.shows.contains(each.part) && !each.part->isOff(); // one that lies loose must first go on again
        return each.isMet() || (next < count() && (asksFor(inNeed.toBeDone(), each.part) || isShown));
    });
    for (const auto &[table, steps] : {std::pair(m_table, next), {m_opposite, int(m_opposite->rows.size())}})
        for (int step = 0; step < steps; ++step)
            for (const Requirement &each : std::as_const(wrong))
                if (putsRight(table->rows[size_t(step)], each)) return {table, step};
    for (int step = 0; step < next; ++step) // one that moves it without asking for it, as a magazine's floor to let the rounds out
        for (const Requirement &each : std::as_const(wrong))
            if (row(step).shows.contains(each.part) && !asksFor(row(step).toBeDone(), each.part)) return {m_table, step};
    return {m_table, next};
}

QList<const StepRow *> Progress::due() const
{
    QList<const StepRow *> due;
    for (int step = 0; step < count(); ++step)
        if (!m_steps[step].isJudged && isPreviousJudged(step)) due += &row(step);
    if (const StepRow *shown = next().row(); shown && !due.contains(shown)) due += shown;
    return due;
}
