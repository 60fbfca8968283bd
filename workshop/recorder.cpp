#include "recorder.h"
#include "core/tutorialanimationcontroller.h"
#include "engine/report.h"
#include <QDir>
#include <QFileInfo>

struct Grip { float since; const DetailController *taken; QVector3D at; }; // s; in the clip, on its part

// A movement begins as its part stirs, and lasts until the finger goes on to another.
static std::vector<AnimationClip::Movement> movementsOf(const AnimationClip &clip, const std::vector<Grip> &grips, const GameController &game)
{
    constexpr float Tick = 0.1f, Reaches = 0.2f, Stirs = 0.025f; // s; the finger is there before the part stirs; units
    std::map<float, QStringList> stirring; // the parts that begin to, by the time
    for (const DetailController *part : game.touchable) {
        const QString name = part->objectName();
        bool stirs = false;
        const auto isTakenAt = [&](float time) { return std::ranges::any_of(grips, [&](const Grip &each) { return each.taken == part && each.since > time - Tick && each.since <= time; }); };
        for (float time = clip.tracks.contains(name) ? grips.front().since : clip.length; time < clip.length; time += Tick) {
            if (isTakenAt(time)) stirs = false; // a bolt that still swings in its carrier as the finger takes it
            if (const bool stirred = std::exchange(stirs, apart(clip.at(name, time), clip.at(name, time + Tick)) >= Stirs); stirs && !stirred) stirring[time] += name;
        }
    }
    std::vector<AnimationClip::Movement> all;
    for (auto next = stirring.begin(); next != stirring.end();) {
        const float time = next->first, from = std::max(0.0f, time - Reaches);
        QStringList parts; // that stir together
        for (; next != stirring.end() && next->first < time + Reaches; ++next) parts += next->second;
        parts.removeDuplicates();
        parts.sort();
        const Grip &grip = *std::find_if(grips.rbegin(), grips.rend() - 1, [time](const Grip &each) { return each.since <= time + Tick + StepTime; });
        if (!all.empty() && all.back().parts == parts) { // it only rested, or had slipped by itself before the finger took it
            if (parts.contains(grip.taken->objectName())) all.back().taken = grip.taken->objectName(), all.back().grip = grip.at;
            continue;
        }
        if (!all.empty() && from <= all.back().from) { // nor is an instant a movement
            all.back().parts = parts;
            continue;
        }
        if (!all.empty()) all.back().to = from;
        all.push_back({from, clip.length, grip.taken->objectName(), grip.at, parts});
    }
    return all;
}

int recordClips(Scene &scene, GameModes::GameMode tutorial)
{
    auto &game = *scene.find<GameController>();
    const auto *tutor = game.tutor;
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
    bool isTaken = false;
    int steps = 0, written = 0;
    QSet<const Node *> lying; // beside what the finger took: it may push them, but that is no part of the lesson
    hand.onStep = [&] {
        const DetailController *held = hand.held();
        if (held && !std::exchange(isTaken, true)) {
            grips.push_back({float(steps) * StepTime, held, held->worldPose().inverse() * held->grabPoint()});
            lying.clear();
            for (const DetailController *part : game.touchable)
                if (const auto *with = DetailController::looseWith(part); with && with != DetailController::looseWith(held)) lying += part;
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
        ++steps;
    };
    // A step often takes several movements, and goes on after it has counted: until the part lies there.
    auto finish = [&] {
        if (game.stepsDone <= written)
            return;
        clip.length = float(steps) * StepTime;
        const QStringList handled = tutor->handledIn(tutorial, written);
        for (const QString &name : clip.tracks.keys())
            if (!handled.contains(name) || clip.tracks[name].empty())
                clip.tracks.remove(name);
        clip.simplify(0.01f, 1);
        if (!grips.empty()) clip.movements = movementsOf(clip, grips, game);
        clip.save(folder.filePath(tutor->clipName(tutorial, written) + ".clip"));
        written = game.stepsDone;
        clip = {};
        grips.clear();
        steps = 0;
    };
    walk.play(tutorial, hand, [&](const WalkThrough::Action &) { finish(); return true; });
    finish();
    if (!tutor->handledIn(tutorial, written).isEmpty())
        report(QString("%1: no clip from step %2 on, which moves %3. %4").arg(scene.file).arg(written + 1)
                   .arg(tutor->handledIn(tutorial, written).join(", "), hand.failures.isEmpty() ? "The walk-through ends before it" : hand.failures.first()));
    return written;
}
