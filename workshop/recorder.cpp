#include "recorder.h"
#include "core/tutorialanimationcontroller.h"
#include "engine/report.h"
#include <QDir>
#include <QFileInfo>
#include <optional>

struct Grip { float since; const DetailController *taken; QVector3D at; }; // s; in the clip, on its part

// Parts that begin to stir together, and what the finger has by then.
struct Stir {
    float from; // s
    const Grip *grip;
    QStringList parts;
    bool isOfTaken() const { return parts.contains(grip->taken->objectName()); }
};

constexpr float Tick = 0.1f; // s

static std::map<float, QStringList> stirringByTime(const AnimationClip &clip, const std::vector<Grip> &grips, const GameController &game)
{
    constexpr float Stirs = 0.025f; // units
    std::map<float, QStringList> stirring;
    for (const DetailController *part : game.touchable) {
        const QString name = part->objectName();
        bool stirs = false;
        std::optional<float> takenSince; // s, and has not stirred yet: a short pin may take two ticks for it
        for (float time = clip.tracks.contains(name) ? grips.front().since : clip.length; time < clip.length; time += Tick) {
            const auto taken = std::ranges::find_if(grips, [&](const Grip &each) { return each.taken == part && each.since > time && each.since <= time + Tick; });
            if (taken != grips.end()) stirs = false, takenSince = taken->since; // what it did before is another movement: a bolt that still swings in its carrier
            const Pose before = clip.at(name, takenSince.value_or(time));
            if (const bool stirred = std::exchange(stirs, apart(before, clip.at(name, time + Tick)) >= Stirs); stirs && !stirred) stirring[time] += name;
            if (stirs) takenSince.reset();
        }
    }
    return stirring;
}

static std::vector<Stir> stirsIn(const AnimationClip &clip, const std::vector<Grip> &grips, const GameController &game)
{
    constexpr float Reaches = 0.2f; // s: the finger is there before the part stirs
    const std::map<float, QStringList> stirring = stirringByTime(clip, grips, game);
    const auto gripAt = [&grips](float time) { return &*std::find_if(grips.rbegin(), grips.rend() - 1, [time](const Grip &each) { return each.since <= time + Tick + StepTime; }); };
    std::vector<Stir> all;
    for (auto next = stirring.begin(); next != stirring.end();) {
        const float time = next->first;
        Stir stir{std::max(0.0f, time - Reaches), gripAt(time), {}};
        const auto isTakenNext = [&] { return gripAt(next->first) != stir.grip && next->second.contains(gripAt(next->first)->taken->objectName()); };
        for (; next != stirring.end() && next->first < time + Reaches && !isTakenNext(); ++next) stir.parts += next->second;
        stir.parts.removeDuplicates();
        stir.parts.sort();
        all.push_back(stir);
    }
    return all;
}

// The finger only rested, or draws on what a catch has let go.
static bool goesOn(const Stir &last, const Stir &next)
{
    const bool isSame = next.parts == last.parts;
    if (next.grip != last.grip) return isSame && (next.grip->taken == last.grip->taken || !next.isOfTaken());
    return isSame || (!next.isOfTaken() && std::ranges::all_of(next.parts, [&last](const QString &part) { return last.parts.contains(part); }));
}

// Too short for a movement; or the part stirred before all that sits in it, or this before the part, as that was taken.
static bool onlyBegan(const Stir &last, const Stir &next)
{
    constexpr float Instant = 0.25f; // s
    const bool isSameGrip = next.grip == last.grip;
    if (isSameGrip && next.isOfTaken() && last.parts == QStringList{next.grip->taken->objectName()}) return true;
    return next.from <= last.from || (next.from < last.from + Instant && (isSameGrip || !last.isOfTaken()));
}

// A movement begins as its part stirs, and lasts until the finger goes on to another.
static std::vector<AnimationClip::Movement> movementsOf(const AnimationClip &clip, const std::vector<Grip> &grips, const GameController &game)
{
    std::vector<Stir> stirs;
    for (Stir next : stirsIn(clip, grips, game)) {
        if (!stirs.empty() && goesOn(stirs.back(), next)) continue;
        const bool hadSlipped = stirs.size() > 1 && stirs.back().parts == next.parts && stirs[stirs.size() - 2].grip == stirs.back().grip; // by itself, before the finger took it
        if (!stirs.empty() && (hadSlipped || onlyBegan(stirs.back(), next))) {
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
        const float from = all.empty() ? stir.from : std::max(stir.from, stir.grip->since); // and not while it still brings another home
        if (!all.empty()) all.back().to = from;
        all.push_back({from, clip.length, stir.grip->taken->objectName(), stir.grip->at, stir.parts});
    }
    return all;
}

int recordClips(Scene &scene, GameModes::GameMode tutorial)
{
    auto &game = *scene.find<GameController>();
    const auto *tutor = game.tutor_animation;
    if (!tutor)
        return 0;
    const QDir folder(QFileInfo(scene.file).path() + "/clips");
    folder.mkpath(".");
    for (int step = 0; !tutor->handledIn(tutorial, step).isEmpty(); ++step) // empty ones, so that nobody misses them meanwhile
        AnimationClip().save(folder.filePath(tutor->clipName(tutorial, step) + ".clip"));
    WalkThrough walk(scene);
    Hand hand(scene);
    hand.pace = 0.05f; // brisk: nobody likes to wait for a teacher
    AnimationClip clip;
    std::vector<Grip> grips;
    bool isTaken = false, isLaidAside = false; // a bolt that came off with its stop: it only lay in the way
    bool isOff = false; // what the finger has
    int steps = 0, written = 0;
    QStringList lyingBelow; // what is taken apart, or put together, there: a bolt
    QSet<const Node *> lying; // beside what the finger took: it may push them, but that is no part of the lesson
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
                if (track.empty() && !part->isShown()) continue; // a round that is still in the magazine
                const bool stays = !track.empty() && lying.contains(part);
                track.push_back({float(steps) * StepTime, stays ? track.back().pose : toFrame * part->worldPose()});
            }
        for (const DetailController *part : game.touchable)
            if (const auto *below = DetailController::looseWith(part->parentNode()); below && !lyingBelow.contains(below->objectName()) && tutor->handledIn(tutorial, written).contains(part->objectName())) lyingBelow += below->objectName();
        ++steps;
    };
    // A step often takes several movements, and goes on after it has counted: until the part lies there.
    auto finish = [&] {
        if (game.progress_step <= written)
            return;
        clip.length = float(steps) * StepTime;
        const QStringList handled = tutor->handledIn(tutorial, written);
        const auto keepOnly = [](AnimationClip &clip, const QStringList &names) { clip.tracks.removeIf([&names](auto track) { return !names.contains(track.key()) || track->empty(); }); };
        keepOnly(clip, handled + lyingBelow);
        clip.simplify(0.01f, 1);
        AnimationClip moved = clip; // what lies below may stir, but that is no movement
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
        report(QString("%1: no clip from step %2 on, which moves %3. %4").arg(scene.file).arg(written + 1)
                   .arg(tutor->handledIn(tutorial, written).join(", "), hand.failures.isEmpty() ? "The walk-through ends before it" : hand.failures.first()));
    return written;
}
