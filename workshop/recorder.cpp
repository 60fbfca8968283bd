#include "recorder.h"
#include "core/tutorialanimationcontroller.h"
#include "engine/report.h"
#include <QDir>
#include <QFileInfo>
#include <optional>

// when the finger took the part, s; the part; the point on it, in the part's coordinates
struct Grip {
    float since;
    const DetailController *taken;
    QVector3D at;
};

// Parts that begin to move at the same time, and the part that the finger holds then.
struct Stir {
    float from; // s
    const Grip *grip;
    QStringList parts;
    bool isOfTaken() const { return parts.contains(grip->taken->objectName()); }
};

constexpr float Tick = 0.1f; // s
constexpr float Stirs = 0.015f; // units in a tick: less is no movement

static std::map<float, QStringList> stirringByTime(const AnimationClip &clip, const std::vector<Grip> &grips, const GameController &game)
{
    std::map<float, QStringList> stirring;
    for (const DetailController *part : game.touchable) {
        const QString name = part->objectName();
        bool stirs = false;
        // time at which the finger took the part, s, if it has not moved since: a short pin may need two ticks to move noticeably
        std::optional<float> takenSince;
        for (float time = clip.tracks.contains(name) ? grips.front().since : clip.length; time < clip.length; time += Tick) {
            const auto taken = std::ranges::find_if(
                grips, [&](const Grip &each) { return each.taken == part && each.since > time && each.since <= time + Tick; });
            // movements before the finger took the part count separately: a bolt may still swing in its carrier
            if (taken != grips.end()) stirs = false, takenSince = taken->since;
            const Pose before = clip.at(name, takenSince.value_or(time));
            if (const bool stirred = std::exchange(stirs, apart(before, clip.at(name, time + Tick)) >= Stirs); stirs && !stirred)
                stirring[time] += name;
            if (stirs) takenSince.reset();
        }
    }
    return stirring;
}

static std::vector<Stir> stirsIn(const AnimationClip &clip, const std::vector<Grip> &grips, const GameController &game)
{
    constexpr float Reaches = 0.2f; // s; the movement begins this much earlier, so that the finger is seen to arrive
    const std::map<float, QStringList> stirring = stirringByTime(clip, grips, game);
    const auto gripAt = [&grips](float time) {
        return &*std::find_if(grips.rbegin(), grips.rend() - 1, [time](const Grip &each) { return each.since <= time + Tick + StepTime; });
    };
    std::vector<Stir> all;
    for (auto next = stirring.begin(); next != stirring.end();) {
        const float time = next->first;
        Stir stir{std::max(0.0f, time - Reaches), gripAt(time), {}};
        const auto isTakenNext = [&] {
            return gripAt(next->first) != stir.grip && next->second.contains(gripAt(next->first)->taken->objectName());
        };
        for (; next != stirring.end() && next->first < time + Reaches && !isTakenNext(); ++next) stir.parts += next->second;
        stir.parts.removeDuplicates();
        stir.parts.sort();
        all.push_back(stir);
    }
    return all;
}

// Whether the second movement continues the first: the finger only paused, or it
// now draws the part that a catch has released.
static bool goesOn(const Stir &last, const Stir &next)
{
    const auto hasMoved = [&last](const QString &part) { return last.parts.contains(part); };
    const bool isSamePart = next.grip->taken == last.grip->taken, isByItself = !last.isOfTaken() && !next.isOfTaken();
    return (isSamePart || isByItself) && std::ranges::all_of(next.parts, hasMoved);
}

// Whether the finger is still drawing its part: what stirs meanwhile is only pushed by it, and no movement of its own.
static bool isPushed(const AnimationClip &clip, const Stir &last, const Stir &next)
{
    const QString drawn = last.grip->taken->objectName();
    return next.grip == last.grip && last.isOfTaken() && !next.isOfTaken() &&
           apart(clip.at(drawn, next.from), clip.at(drawn, next.from + Tick)) >= Stirs;
}

// Whether the first movement was only the beginning of the second: it is too short, because a part moved just before the pieces in it,
// or the other way round.
static bool onlyBegan(const Stir &last, const Stir &next)
{
    constexpr float Instant = 0.25f; // s
    return next.from <= last.from || (next.from < last.from + Instant && (next.grip == last.grip || !last.isOfTaken()));
}

// A movement begins when its part begins to move, and lasts until the finger begins the next one.
static std::vector<AnimationClip::Movement> movementsOf(const AnimationClip &clip, const std::vector<Grip> &grips,
                                                        const GameController &game)
{
    std::vector<Stir> stirs;
    for (Stir next : stirsIn(clip, grips, game)) {
        if (!stirs.empty() && goesOn(stirs.back(), next)) continue;
        if (!stirs.empty() && isPushed(clip, stirs.back(), next)) {
            Stir &last = stirs.back(); // what springs back again is not worth a word
            for (const QString &part : std::as_const(next.parts))
                if (!last.parts.contains(part) && apart(clip.at(part, last.from), clip.at(part, clip.length)) >= Stirs) last.parts += part;
            last.parts.sort();
            continue;
        }
        if (!stirs.empty() && onlyBegan(stirs.back(), next)) {
            const Stir last = stirs.back();
            stirs.pop_back();
            next.from = last.from;
            if (next.grip == last.grip || !last.isOfTaken()) next.parts += last.parts;
            next.parts.removeDuplicates();
            next.parts.sort();
        }
        stirs.push_back(next);
    }
    std::vector<AnimationClip::Movement> all;
    for (const Stir &stir : stirs) {
        // the finger may still be moving the previous part home
        const float from = all.empty() ? stir.from : std::max(stir.from, stir.grip->since);
        if (!all.empty()) all.back().to = from;
        all.push_back({from, clip.length, stir.grip->taken->objectName(), stir.grip->at, stir.parts});
    }
    return all;
}

int recordClips(Scene &scene, GameModes::GameMode tutorial)
{
    auto &game = *scene.find<GameController>();
    const auto *tutor = game.tutor_animation;
    WalkThrough walk(scene);
    if (!walk.isValid()) return 0; // its faults have been reported
    const QDir folder(QFileInfo(scene.file).path() + "/clips");
    folder.mkpath(".");
    // empty clips, because missing ones would be reported while recording
    for (int step = 0; !tutor->handledIn(tutorial, step).isEmpty(); ++step)
        AnimationClip().save(folder.filePath(tutor->clipName(tutorial, step) + ".clip"));
    Hand hand(scene);
    hand.pace = 0.05f; // fairly fast, so that users need not wait for the tutorial
    AnimationClip clip;
    std::vector<Grip> grips;
    // the finger puts a loose part aside that is only in the way, such as a bolt that came off with its stop
    bool isTaken = false, isLaidAside = false;
    bool isOff = false; // the finger holds a loose part
    int steps = 0, written = 0;
    QStringList lyingBelow; // loose parts that carry the parts of this step, such as a bolt that is taken apart on the table
    QSet<const Node *> lying; // other loose parts on the table; the finger may push them, but that does not belong in the clip
    hand.onStep = [&] {
        const DetailController *held = hand.held();
        const bool isNew = held && !std::exchange(isTaken, held);
        if (isNew && !isLaidAside) grips.push_back({float(steps) * StepTime, held, held->worldPose().inverse() * held->grabPoint()});
        const auto *with = held ? DetailController::looseWith(held) : nullptr;
        if (const bool wasOff = std::exchange(isOff, held && with == held); isNew || (isOff && !wasOff)) {
            lying.clear();
            for (const DetailController *part : game.touchable)
                if (const auto *other = DetailController::looseWith(part); other && other != with) lying += part;
        }
        isTaken = held;
        const Pose toFrame = game.rootDetail->worldPose().inverse();
        for (const QString &name : tutor->actors.keys())
            if (const Node *part = scene.find(name)) {
                auto &track = clip.tracks[name];
                if (track.empty() && !part->isShown()) continue; // a part that is not visible yet, such as a round in the magazine
                const bool stays = !track.empty() && lying.contains(part);
                track.push_back({float(steps) * StepTime, stays ? track.back().pose : toFrame * part->worldPose()});
            }
        for (const DetailController *part : game.touchable)
            if (const auto *below = DetailController::looseWith(part->parentNode());
                below && !lyingBelow.contains(below->objectName()) && tutor->handledIn(tutorial, written).contains(part->objectName()))
                lyingBelow += below->objectName();
        ++steps;
    };
    // Writes the clip once its step has counted. This is called before the next action, because a step often goes on
    // after that moment, until the part has been laid down.
    auto finish = [&] {
        if (game.progress_step <= written) return;
        clip.length = float(steps) * StepTime;
        const QStringList handled = tutor->handledIn(tutorial, written);
        const auto keepOnly = [](AnimationClip &clip, const QStringList &names) {
            clip.tracks.removeIf([&names](auto track) { return !names.contains(track.key()) || track->empty(); });
        };
        keepOnly(clip, handled + lyingBelow);
        clip.simplify(0.01f, 1);
        AnimationClip moved = clip; // the parts that carry those of this step may move a little, which is not a movement of the lesson
        keepOnly(moved, handled);
        if (!grips.empty()) clip.movements = movementsOf(moved, grips, game);
        clip.save(folder.filePath(tutor->clipName(tutorial, written) + ".clip"));
        written = game.progress_step;
        clip = {};
        grips.clear();
        lyingBelow.clear();
        steps = 0;
    };
    walk.play(tutorial, hand, [&](const WalkThrough::Action &action) {
        finish();
        isLaidAside = action.kind == WalkThrough::Action::Take && action.part->liesLoose();
        return true;
    });
    finish();
    if (!tutor->handledIn(tutorial, written).isEmpty())
        report(QString("%1: no clip from step %2 on, which moves %3. %4")
                   .arg(scene.file)
                   .arg(written + 1)
                   .arg(tutor->handledIn(tutorial, written).join(", "),
                        hand.failures.isEmpty() ? "The walk-through ends before it" : hand.failures.first()));
    return written;
}
