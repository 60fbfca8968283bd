#include "steps.h"
#include "engine/report.h"

SCENE_TYPE(Step)
SCENE_TYPE(TakeApart)
SCENE_TYPE(PutTogether)

QList<Requirement> Step::read(const When &when, Requirement::Kind kind) const
{
    QList<Requirement> all;
    for (const When::Term &term : when.all()) {
        if (term.kind == When::Term::Number) continue; // a fault that has been reported, or an optional part that this scene lacks
        if (term.kind != When::Term::State) {
            report(this, "a step can only ask for the states of parts, and join them by &&");
            continue;
        }
        const auto known = std::ranges::find(all, term.part, &Requirement::part);
        if (known == all.end()) all += {term.part, term.states, kind};
        else known->allowed = known->allowed & term.states; // one demand: carrier.On && !carrier.FarBack
    }
    return all;
}

QList<Mover *> Step::partsListed(const QQmlScriptString &names) const
{
    QList<Mover *> parts;
    for (Node *node : nodesListed(names))
        if (auto *part = qobject_cast<Mover *>(node)) parts += part;
        else report(this, node->objectName() + " is a node that never moves, and no part");
    return parts;
}

StepRow Step::row() const
{
    StepRow row{.name = name, .writtenIn = this};
    // the last one for a part counts when the step is judged
    row.requirements = read(reaches, Requirement::Reaches) + read(brings, Requirement::Brings) + read(still, Requirement::Still);
    if (const auto *table = qobject_cast<const Steps *>(parent())) row.always = read(table->still, Requirement::Still);
    for (Mover *part : partsListed(ignores)) row.requirements += {part, Any, Requirement::Still};
    row.shows = partsListed(shows);
    row.through = nodesListed(through);
    row.judgedWhen = judgedWhen;
    return row;
}

// A part has one requirement in the list: this one replaces an earlier one.
static void replace(QList<Requirement> &all, const Requirement &one)
{
    const auto known = std::ranges::find(all, one.part, &Requirement::part);
    if (known == all.end()) all += one;
    else *known = one;
}

bool StepTable::moves(const Mover *part) const
{
    for (const StepRow &row : rows)
        if (std::ranges::count(row.toBeDone(), part, &Requirement::part) > 0) return true;
    return false;
}

void StepTable::add(const StepRow &row)
{
    const auto known = std::ranges::find(rows, row.name, &StepRow::name);
    if (row.name.isEmpty() || known == rows.end()) return rows.push_back(row);
    known->requirements += row.requirements;
    known->always = row.always + known->always; // the first one for a part counts
    known->shows += row.shows;
    known->through += row.through;
    if (row.judgedWhen.isGiven()) known->judgedWhen = row.judgedWhen;
    known->writtenIn = row.writtenIn;
}

// What comes off with a `reaches` may be put back in the same game, but lies loose when the next one begins.
QList<Requirement> StepTable::leavesFor(const StepTable &next) const
{
    QList<Requirement> leftAs;
    for (const StepRow &row : rows)
        for (const Requirement &each : row.requirements) {
            const bool comesOff = each.isToBeDone() && each.allowed == DetailDetachable::Off;
            const bool lasts = each.kind == Requirement::Brings || comesOff;
            if (lasts && next.moves(each.part)) replace(leftAs, each);
        }
    return leftAs;
}

static bool exclude(const Requirement &a, const Requirement &b) { return a.part == b.part && !a.allowed.sharesAny(b.allowed); }

void StepRow::fillIn()
{
    for (const Requirement &each : always)
        if (!std::ranges::count(requirements, each.part, &Requirement::part)) requirements += each;
    for (const Requirement &each : std::as_const(requirements))
        if (std::ranges::any_of(requirements, [&each](const Requirement &other) { return exclude(each, other); }))
            report(writtenIn, each.part->objectName() + " can never be all that this step asks for");
    QList<Mover *> moved;
    QStringList names;
    for (const Requirement &each : toBeDone()) {
        moved += each.part;
        names += each.part->objectName();
    }
    if (moved.isEmpty()) report(writtenIn, "it brings nothing about, and extends no step of its name");
    if (shows.isEmpty()) shows = moved;
    if (name.isEmpty()) name = names.join(", ");
}

QList<Requirement> StepRow::toBeDone() const
{
    QList<Requirement> all;
    std::ranges::copy_if(requirements, std::back_inserter(all), &Requirement::isToBeDone);
    return all;
}

// Asked of every step in every pass.
bool StepRow::isDone() const
{
    return std::ranges::all_of(requirements, [](const Requirement &each) { return !each.isToBeDone() || each.isMet(); });
}

// Follows the parts from step to step. A step is right if all are as the steps before have left them, but for what it changes itself.
// After `Step { brings: pin.Off }`, `Step { brings: lid.Off }` is done when the lid is off, and right if the pin is still off then, and
// what comes off later still on.
void StepTable::complete(const StepTable &opposite)
{
    QList<Requirement> leftAs = opposite.leavesFor(*this);
    for (StepRow &row : rows) {
        row.fillIn();
        row.toBeRight = leftAs;
        for (const Requirement &each : row.requirements) {
            replace(row.toBeRight, each);
            if (each.kind == Requirement::Brings) replace(leftAs, each);
            if (each.kind == Requirement::Reaches) replace(leftAs, {each.part, Any}); // from now on it may be as it likes
        }
    }
    endsAs = leftAs;
}

QString StepRow::faults() const
{
    QStringList faults;
    for (const Requirement &each : toBeRight)
        if (!each.isMet()) faults += each.part->objectName() + " is " + each.part->stateName(each.part->state());
    return faults.join(", ");
}

void readSteps(const QObject *scene, StepTable &detach, StepTable &attach)
{
    for (const Step *step : scene->findChildren<Step *>()) {
        if (qobject_cast<const TakeApart *>(step->parent())) detach.add(step->row());
        else if (qobject_cast<const PutTogether *>(step->parent())) attach.add(step->row());
        else report(step, "a Step stands inside TakeApart or PutTogether");
    }
    if (detach.rows.empty() || attach.rows.empty()) report(scene, "it needs a Step inside TakeApart, and one inside PutTogether");
    detach.complete(attach);
    attach.complete(detach);
}
