/*
 * Turns the steps that a scene writes into two tables, one for taking apart and one for putting
 * together, and works out how the parts must stand after each step. readSteps gathers every Step
 * as a row, and StepTable::add merges rows of one name. Only when both tables have their rows may
 * complete run, because each table begins with how the opposite one leaves the parts. It carries
 * that state from row to row into toBeRight and at last into endsAs, by which Progress judges.
 */
#include "steps.h"
#include "engine/report.h"

SCENE_TYPE(Step)
SCENE_TYPE(TakeApart)
SCENE_TYPE(PutTogether)

// A part has one requirement in the list: the last one counts.
static void replace(QList<Requirement> &all, const QList<Requirement> &by)
{
    for (const Requirement &each : by) {
        const auto known = std::ranges::find(all, each.part, &Requirement::part);
        if (known == all.end()) all += each;
        else *known = each;
    }
}

static QList<Requirement> read(const When &when, const QObject *writtenIn)
{
    QList<Requirement> all;
    for (const When::Term &term : when.all()) {
        if (term.kind == When::Term::Number) continue; // a fault that has been reported, or an optional part that this scene lacks
        if (term.kind != When::Term::State) {
            report(writtenIn, "a step can only ask for the states of parts, and join them by &&");
            continue;
        }
        const auto known = std::ranges::find(all, term.part, &Requirement::part);
        if (known == all.end()) all += {term.part, term.states};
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
    StepRow row{.name = name, .brings = read(brings, this), .reaches = read(reaches, this), .still = read(still, this)};
    // Any does two things later: complete finds the part already asked for and adds no demand of
    // the whole table, and follow passes the freedom on to the steps after this one.
    for (Mover *part : partsListed(ignores)) replace(row.still, {{part, Any}});
    row.shows = partsListed(shows);
    row.judgedWhen = judgedWhen;
    row.through = nodesListed(through);
    row.writtenIn = this;
    return row;
}

// A known name extends its row where it stands, so the order of steps is that of their first
// mention. Rows without a name never merge; fillIn names them only afterwards.
void StepTable::add(const StepRow &row)
{
    const auto known = std::ranges::find(rows, row.name, &StepRow::name);
    if (row.name.isEmpty() || known == rows.end()) return rows.push_back(row);
    known->brings += row.brings;
    known->reaches += row.reaches;
    replace(known->still, row.still);
    known->shows += row.shows;
    known->through += row.through;
    if (row.judgedWhen.isGiven()) known->judgedWhen = row.judgedWhen;
    known->writtenIn = row.writtenIn;
}

bool StepTable::moves(const Mover *part) const
{
    return std::ranges::any_of(rows, [part](const StepRow &row) { return asksFor(row.toBeDone(), part); });
}

// How this step leaves the parts: what it brings about stays so. What it reaches or ignores may be as it likes from now on, but a part that
// was on the weapon to reach that stays there.
static void follow(QList<Requirement> &left, const StepRow &row)
{
    // A demand wholly within On leaves the part On; one that also allows a state outside it leaves
    // Any. For a part that never comes off, ~on is empty, so it gets Any.
    for (const Requirement &each : row.reaches) {
        const StateSet on = each.part->comesOff() ? each.part->states()["On"] : Any;
        replace(left, {{each.part, each.allowed.sharesAny(~on) ? Any : on}});
    }
    for (const Requirement &each : row.still)
        if (each.allowed == Any) replace(left, {each});
    // Comes last, so that it wins over a reached or ignored state of the same part.
    replace(left, row.brings);
}

static void reportFaults(const StepRow &row)
{
    if (row.toBeDone().isEmpty()) report(row.writtenIn, "it brings nothing about, and extends no step of its name");
    const QList<Requirement> asked = row.toBeDone() + row.still;
    // Each requirement also meets itself here, which reports a set of states that read has
    // narrowed to nothing.
    for (const Requirement &one : asked)
        for (const Requirement &other : asked)
            if (one.part == other.part && !one.allowed.sharesAny(other.allowed))
                report(row.writtenIn, one.part->objectName() + " can never be all that this step asks for");
}

static void fillIn(StepRow &row)
{
    QList<Mover *> moved;
    QStringList names;
    for (const Requirement &each : row.toBeDone()) {
        moved += each.part;
        names += each.part->objectName();
    }
    names.removeDuplicates(); // of what stands in both `brings` and `reaches`
    if (row.shows.isEmpty()) row.shows = moved;
    if (row.name.isEmpty()) row.name = names.join(", ");
}

void StepTable::complete(const StepTable &opposite)
{
    QList<Requirement> left; // how the steps before have left the parts
    for (const StepRow &row : opposite.rows) follow(left, row);
    // A part that only the opposite game moves puts no demand on these steps.
    left.removeIf([this](const Requirement &each) { return !moves(each.part); });
    for (StepRow &row : rows) {
        for (const Requirement &each : std::as_const(still))
            if (!asksFor(row.toBeDone() + row.still, each.part)) row.still += each;
        reportFaults(row);
        fillIn(row);
        // Takes the state before this step, then its own demands; follow comes after. If the first
        // step brings A off and the second B, the second wants both off, but the first still wants
        // B as the opposite game left it.
        row.toBeRight = left;
        replace(row.toBeRight, row.reaches + row.brings + row.still);
        follow(left, row);
    }
    endsAs = left;
}

// A part that the scene's condition names is judged by that condition alone, the others by their
// place. Needs endsAs, so complete must have run.
bool StepTable::isAssembled(const When &assembledWhen) const
{
    const auto isInPlace = [&](const Requirement &each) { return assembledWhen.asksFor(each.part) || each.isInPlace(); };
    return assembledWhen() && std::ranges::all_of(endsAs, isInPlace);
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
    for (const Steps *list : scene->findChildren<Steps *>()) {
        StepTable &table = qobject_cast<const TakeApart *>(list) ? detach : attach;
        replace(table.still, read(list->still, list));
        for (const Step *step : list->findChildren<Step *>()) table.add(step->row());
    }
    if (detach.rows.empty() || attach.rows.empty()) report(scene, "it needs a Step inside TakeApart, and one inside PutTogether");
    detach.complete(attach);
    attach.complete(detach);
}
