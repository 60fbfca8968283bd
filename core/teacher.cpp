#include "teacher.h"
#include "detaildetachable.h"
#include "gamecontroller.h"
#include "tutorialanimationcontroller.h"

const std::vector<StepRule> &Teacher::steps(GameModes::GameMode mode) const
{
    return (mode == GameModes::tutorial_detach ? game->detachSteps : game->attachSteps).rows;
}

Lesson *Teacher::lesson(GameModes::GameMode mode, int step)
{
    if (step >= int(steps(mode).size())) return nullptr;
    const QString clip = game->tutor->clipName(mode, step);
    const auto [known, isNew] = m_lessons.try_emplace(clip);
    Lesson &lesson = known->second;
    if (!isNew) return &lesson;
    lesson = {&steps(mode)[size_t(step)], mode == GameModes::tutorial_detach, AnimationClip::load(game->tutor->fileOf(clip)), {}};
    const auto partCalled = [this](const QString &name) { return qobject_cast<DetailController *>(game->scene->find(name)); };
    for (const AnimationClip::Movement &each : lesson.clip.movements) {
        Movement movement{each.from, each.to, {}, partCalled(each.taken), each.grip};
        for (const QString &name : each.parts) movement.parts += partCalled(name);
        if (movement.taken && !movement.parts.contains(nullptr)) lesson.movements.push_back(movement); // or the scene has changed since
    }
    return &lesson;
}

// --- what comes next ---

Teacher::Shown Teacher::next(Lesson &own)
{
    m_own = &own;
    Shown next = undoneSince();
    if (!next) next = firstNotDone(true);
    if (!next) next = roundToDrawOut(own);
    if (!next) own.forget(), next = firstNotDone(false); // all was done, yet in vain: a trigger pulled twice, and no slide drawn between
    return m_last = next;
}

// By the clock, he who has gone past a step need not go back to it.
Teacher::Shown Teacher::next(Lesson &own, Movement &wanted)
{
    m_own = &own;
    const Shown before = toComeBefore(wanted);
    return before ? before : Shown{&own, &wanted};
}

// What earlier steps have done, or what is to wait for later ones: he has put it back since, or taken it too early.
Teacher::Shown Teacher::undoneSince()
{
    const auto isOfThisStep = [this](const Condition &c) {
        const bool isAbout = std::ranges::any_of(m_own->step->about, [&c](const Condition &own) { return own.part == c.part; });
        return isAbout && !(c.part->liesLoose() && !m_own->moves(c.part)); // a carrier, which this step only shuts in
    };
    for (const Condition &c : m_own->step->wants)
        if (!c.holds() && !isOfThisStep(c))
            if (const Shown way = howToMove(movedFor(c), c.phase.accepts(-1))) return way;
    return {};
}

// A hole is filled by the pin that its step puts in.
DetailController *Teacher::movedFor(const Condition &condition) const
{
    if (condition.part->movesItself()) return condition.part;
    for (const StepRule &step : steps(game->gameMode))
        for (DetailController *part : brought(step, condition.part) ? step.handled : QList<DetailController *>())
            if (part != condition.part && part->comesOff() && part->liesLoose() != m_own->isDetaching) return part;
    return condition.part;
}

Teacher::Shown Teacher::firstNotDone(bool countsPast)
{
    for (Movement &movement : m_own->movements) {
        if (m_own->isDone(movement) || (countsPast && m_own->isPast(movement))) continue;
        const Shown before = toComeBefore(movement);
        return before ? before : Shown{m_own, &movement};
    }
    return {};
}

// No clip moves the rounds that a hand takes out of open chambers: the mark shows the next one, under the step's last line.
Teacher::Shown Teacher::roundToDrawOut(const Lesson &own)
{
    constexpr float Takes = 0.5f; // s
    for (const Condition &c : own.step->about)
        for (Node *node : c.holds() || c.part->comesOff() ? QList<Node *>() : game->scene->nodes) {
            auto *round = qobject_cast<DetailDetachable *>(node);
            if (!round || round->tag != "bulletShell" || round->fittedTo != c.part || round->liesLoose() || round->isLocked()) continue;
            Lesson &way = m_ownWays[round];
            if (way.step != own.step) {
                way = {own.step, own.isDetaching, {Takes, {{round->objectName(), {{0, game->rootDetail->worldPose().inverse() * round->worldPose()}}}}, {}}, own.movements};
                way.movements.push_back({0, Takes, {round}, round, round->middle()});
            }
            return {&way, &way.movements.back()};
        }
    return {};
}

Teacher::Shown Teacher::toComeBefore(const Movement &movement)
{
    if (DetailController *shut = shutAgain(movement))
        if (const Shown way = howToMove(shut)) return way;
    if (DetailController *sear = catchTakenOff(movement))
        if (const Shown way = howToMove(sear)) return way;
    DetailController *other = inTheWayOf(movement);
    if (!other) return {};
    for (Movement &earlier : m_own->movements)
        if (earlier.from < movement.from && earlier.seen != 0 && earlier.parts.contains(other)) return earlier.seen = 0, Shown{m_own, &earlier}; // in vain: a belt that was lifted, but not out
    return isOffForGood(other, movement) ? Shown() : howToMove(other);
}

// A crane that stood open when this was recorded. Not a plug, by a slide that stands open.
DetailController *Teacher::shutAgain(const Movement &movement) const
{
    const auto isShut = [&](const DetailController *part) {
        const bool isCarriedAway = part->parentNode() != game->rootDetail && !m_own->holderOf(part);
        return part->isLetGo() && part->phase() == 0 && !isCarriedAway && !Lesson::isNear(m_own->placeOf(part), m_own->placeOf(part, movement.from));
    };
    const auto shut = std::ranges::find_if(movement.parts, isShut);
    return m_own->isDetaching && shut != movement.parts.end() ? *shut : nullptr;
}

// Without it an open bolt runs home again, and never stands where the movement leaves it. Its own step is yet to come.
DetailController *Teacher::catchTakenOff(const Movement &movement) const
{
    if (!m_own->isDetaching) return nullptr;
    const auto comesLater = [this](const DetailController *part) {
        return std::ranges::any_of(game->detachSteps.rows, [&](const StepRule &step) { return &step > m_own->step && brought(step, part); });
    };
    for (const DetailController *part : movement.parts)
        if (DetailController *sear = m_own->leavesNoTrace(movement, part) ? nullptr : part->catchOff(); sear && comesLater(sear)) return sear;
    return nullptr;
}

// Not a Fedorov's bolt, which goes back on to free the barrel.
bool Teacher::isOffForGood(const DetailController *part, const Movement &movement) const
{
    const bool isWantedOff = std::ranges::any_of(m_own->step->wants, [part](const Condition &c) { return c.part == part && c.holds(); });
    return m_own->isDetaching && part->liesLoose() && isWantedOff && !Lesson::isMovedIn(m_own->after(movement), part);
}

// --- what must come before ---

static bool isAtHand(const DetailController *part) { return part->game->touchable.contains(part) && !part->liesLoose() && !part->isLocked(); }

// Of all that must be so before the part goes that way, the first that another part has yet to see to.
DetailController *Teacher::neededBy(const DetailController *part, const Way &way)
{
    const When *kept = way.off ? part->keptIn() : nullptr;
    for (const auto &[when, wanted] : part->needs(way.toHome)) {
        const bool isLock = &when == &part->locked;
        if (isLock ? !way.byFinger : kept && !(*kept)()) continue; // it comes off another way than it usually runs
        if (DetailController *other = when.atFault(wanted, part)) return other;
        if (DetailController *other = when.atFault(wanted, part, true); other && isAtHand(other)) return other; // a button that is not pressed
    }
    return kept ? kept->atFault(true, part) : nullptr;
}

DetailController *Teacher::inTheWayOf(const Movement &movement) const
{
    for (const DetailController *part : movement.parts)
        if (DetailController *other = neededIn(movement, part); other && other != movement.taken) return other;
    return keptAwayIn(movement);
}

DetailController *Teacher::neededIn(const Movement &movement, const DetailController *part) const
{
    const bool isTaken = part == movement.taken, isLast = Lesson::isNear(m_own->placeOf(part, movement.to), m_own->placeOf(part, m_own->clip.length));
    const Condition *asked = isLast ? m_own->asked(part) : nullptr;
    if (!isTaken && goesAlong(part, movement.parts)) return nullptr; // of that nothing is asked
    if (!isTaken && !asked && !part->liesLoose()) return nullptr; // its spring stirs it, as the finger takes something else: a striker as its catch opens; or that turns it, as a hammer its cylinder
    const bool mayStandHalfWay = asked && (!asked->phase.accepts(0) || (asked->phase.mask & Is(1, Is::Last).mask)); // for now: a bushing that is yet to be turned
    const bool comesByItself = std::ranges::any_of(game->details, [part](const DetailController *other) { return other->letsGo() == part; }); // off its catch
    return neededBy(part, {.toHome = isLast && !mayStandHalfWay, .byFinger = isTaken && !comesByItself, .off = asked && asked->phase.accepts(-1)});
}

// A slide that its stop holds open stands nowhere where the movement has it, and waits for that to let it go.
DetailController *Teacher::keptAwayIn(const Movement &movement) const
{
    for (const DetailController *part : movement.parts) {
        if (part == movement.taken || part->liesLoose() || goesAlong(part, movement.parts)) continue;
        const auto isAsAt = [&](float time) { return Lesson::isNear(m_own->placeOf(part), m_own->placeOf(part, time)); };
        if (DetailController *keeps = isAsAt(movement.from) || isAsAt(movement.to) ? nullptr : neededBy(part, {.toHome = true})) return keeps;
    }
    return nullptr;
}

// What still holds it: a pin that was put in too early, over a part that must come off again.
DetailController *Teacher::lockOf(const DetailController *part, bool comesOff)
{
    DetailController *other = part->liesLoose() ? nullptr : neededBy(part, {.off = comesOff});
    return other && !other->liesLoose() ? other : nullptr;
}

// --- how a part is moved ---

// All movements of all steps, in their order: first of this lesson, whose words suit him best.
std::vector<Teacher::Shown> Teacher::all()
{
    std::vector<Shown> all;
    std::array modes{GameModes::tutorial_detach, GameModes::tutorial_attach};
    if (!m_own->isDetaching) std::ranges::reverse(modes);
    for (const GameModes::GameMode mode : modes)
        for (int step = 0; step < int(steps(mode).size()); ++step)
            for (Lesson *lesson = this->lesson(mode, step); Movement &movement : lesson->movements) all.push_back({lesson, &movement});
    return all;
}

// A charging handle that was drawn half way out again, and not a pin over which something else has yet to pass.
bool Teacher::isToGoHome(const DetailController *part) const
{
    const auto wantsIt = [part](const Condition &c) { return c.part == part && !c.holds() && !c.phase.accepts(-1); };
    return part->phase() > 0 && std::ranges::any_of(m_own->step->wants, wantsIt) && !neededBy(part, {.toHome = true});
}

// What is yet to be put on fits only while it is off: a carrier that went in without its springs.
bool Teacher::isToComeOff(const DetailController *part) const
{
    const auto asksForIt = [part](const When::Term &term) { return term.kind == When::Term::State && term.part == part && !term.phase.accepts(0) && !term.holds(); };
    return std::ranges::any_of(m_own->step->wants, [&](const Condition &c) {
        return c.part->liesLoose() && !c.holds() && std::ranges::any_of(c.part->needs(false), [&](const DetailController::Need &need) { return need.wanted && std::ranges::any_of(need.when.all(), asksForIt); });
    });
}

// By the movement, of any step, that begins as the part now is, and leaves it otherwise. What stands half way begins nowhere, nor
// does what went off with the part that it sits on: it is shown how that goes on, or comes off.
Teacher::Shown Teacher::howToMove(DetailController *part, bool comesOff)
{
    if (DetailController *lock = lockOf(part, comesOff); lock && !lockOf(lock, false))
        if (const Shown way = howToMove(lock)) return way;

    const bool isLoose = part->liesLoose(), isPutOn = !m_own->isDetaching && !isToComeOff(part), goesHome = isPutOn && isToGoHome(part);
    const auto isTaken = [part](const Shown &s) { return s.movement->taken == part; };
    const auto isMoved = [&](const Shown &s) { return s.movement->parts.contains(part) && (isLoose || !s.movement->taken->liesLoose()); }; // not a slide that a plug draws forward
    const auto isAsked = [part](const Shown &s) { return s.lesson->asked(part) != nullptr; };
    const auto isStill = [part](const Shown &s) { return s.lesson->leavesNoTrace(*s.movement, part); };
    const auto begins = [&](const Shown &s) {
        if (!isMoved(s)) return false;
        const bool isThere = isLoose ? !s.lesson->isDetaching : Lesson::isNear(s.lesson->placeOf(part), s.lesson->placeOf(part, s.movement->from));
        return isThere && !isStill(s) && !(goesHome && s.lesson->isDetaching && isAsked(s));
    };
    const std::vector<Shown> all = this->all();
    const auto first = [&](auto fits) { const auto found = std::ranges::find_if(all, fits); return found == all.end() ? Shown() : *found; };
    const auto last = [&](auto fits) { const auto found = std::find_if(all.rbegin(), all.rend(), fits); return found == all.rend() ? Shown() : *found; };

    if (const Shown way = first([&](const Shown &s) { return begins(s) && (!comesOff || isAsked(s)); })) return way;
    if (const Shown way = first(begins)) return way; // there it is only drawn back, to look into the chamber
    if (DetailController *keeps = isLoose ? nullptr : neededBy(part, {.toHome = true})) // from running home: the catch on which a carrier rests
        if (const Shown way = ownWay(keeps)) return way;
    if (isPutOn && part->phase() > 0 && part->comesOff())
        if (const Shown on = last([&](const Shown &s) { return isMoved(s) && !s.lesson->isDetaching && isAsked(s); })) return on;
    if (!isLoose && part->comesOff() && part->parentNode() != game->rootDetail)
        if (const Shown off = last([&](const Shown &s) { return isMoved(s) && s.lesson->isDetaching; })) return off;

    if (!part->comesOff())
        if (const Shown pressed = last([&](const Shown &s) { return isMoved(s) && isTaken(s) && isStill(s); })) return pressed; // a decocker
    const bool isKnown = std::ranges::any_of(all, [&](const Shown &s) { return (s.movement->parts.contains(part) || isTaken(s)) && !goesAlong(part, s.movement->parts); }); // not where a finger only lifts by it what it sits on
    return isKnown ? Shown() : ownWay(part);
}

static Pose otherEnd(const DetailController *part)
{
    const Bounds way(part->track);
    const auto turned = [part](QVector3D angles) { return Pose{part->worldPosition(), part->parentNode()->worldRotation() * QQuaternion::fromEulerAngles(angles)}; };
    const Pose now = part->worldPose(), from = part->slides() ? Pose{way.start(), now.rotation} : turned(part->fromAngle), to = part->slides() ? Pose{way.start() + way.way(), now.rotation} : turned(part->toAngle);
    return apart(now, from) > apart(now, to) ? from : to;
}

// No step moves it, as a pump's action lock: it goes the one way that it has.
Teacher::Shown Teacher::ownWay(DetailController *part)
{
    if (!isAtHand(part)) return {};
    if (m_last.named == part) return m_last; // as it was when that began
    constexpr float Takes = 0.5f; // s
    const Pose toFrame = game->rootDetail->worldPose().inverse();
    Lesson &way = m_ownWays[part];
    way = {m_own->step, m_own->isDetaching, {Takes, {{part->objectName(), {{0, toFrame * part->worldPose()}, {Takes, toFrame * otherEnd(part)}}}}, {}}, {{0, Takes, {part}, part, part->middle()}}};
    return {&way, &way.movements.front(), part};
}
