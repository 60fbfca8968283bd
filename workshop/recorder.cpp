#include "recorder.h"
#include "core/tutorial.h"
#include "engine/report.h"
#include <QDir>
#include <QFileInfo>

using Movement = AnimationClip::Movement;

// Whether the finger moves the same parts on, as a crane first onto its hinge and then shut. The first movement then becomes both.
static bool goesOn(Movement &first, const Movement &second)
{
    if (first.taken != second.taken) return false;
    std::vector<Movement::Part> both = first.parts;
    for (const Movement::Part &part : second.parts) {
        const auto before = std::ranges::find(both, part.name, &Movement::Part::name);
        if (before == both.end() || (part.ended == before->began && part.ended != part.began)) return false;
        before->ended = part.ended;
    }
    first.parts = both;
    return true;
}

int recordClips(Scene &scene, GameModes::GameMode tutorial)
{
    auto &game = *scene.find<GameController>();
    const auto *tutor = game.tutorial;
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
    Movement movement; // that the present line of the walk-through makes
    QSet<QString> moved; // the parts that have changed their state since that line began
    bool isTaken = false, isOff = false; // the finger holds a part; a loose one
    int steps = 0, written = 0;
    QStringList lyingBelow; // loose parts that carry the parts of this step, such as a bolt that is taken apart on the table
    QSet<const Node *> lying; // other loose parts on the table; the finger may push them, but that does not belong in the clip
    hand.onStep = [&] {
        const Detail *held = hand.held();
        const bool isNew = held && !std::exchange(isTaken, held);
        if (isNew && movement.taken.isEmpty())
            movement.taken = held->objectName(), movement.grip = held->worldPose().inverse() * held->grabPoint();
        for (size_t i = 0; i < movement.parts.size(); ++i)
            if (game.details[qsizetype(i)]->state() != movement.parts[i].began) moved += movement.parts[i].name;
        const auto *with = held ? Detail::looseOwnerOf(held) : nullptr;
        if (const bool wasOff = std::exchange(isOff, held && with == held); isNew || (isOff && !wasOff)) {
            lying.clear();
            for (const Detail *part : game.touchable)
                if (const auto *other = Detail::looseOwnerOf(part); other && other != with) lying += part;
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
        for (const Detail *part : game.touchable)
            if (const auto *below = Detail::looseOwnerOf(part->parentNode());
                below && !lyingBelow.contains(below->objectName()) && tutor->handledIn(tutorial, written).contains(part->objectName()))
                lyingBelow += below->objectName();
        ++steps;
    };
    const auto beginLine = [&] {
        movement = {float(steps) * StepTime, 0, {}, {}, {}};
        for (const Detail *part : game.details) movement.parts.push_back({part->objectName(), part->state(), 0});
        moved.clear();
    };
    // A line that changes none of the step's parts only prolongs the movement before it, and so does one that moves the same part on.
    const auto endLine = [&] {
        QStringList names = tutor->handledIn(tutorial, written);
        if (!names.isEmpty())
            for (const StepCondition &c : game.steps()->rows[size_t(written)].doneWhen) names += c.part->objectName();
        std::erase_if(movement.parts, [&](const auto &part) { return !moved.contains(part.name) || !names.contains(part.name); });
        for (auto &part : movement.parts) part.ended = qobject_cast<Detail *>(scene.find(part.name))->state();
        const bool isNew = !movement.taken.isEmpty() && !movement.parts.empty();
        if (isNew && (clip.movements.empty() || !goesOn(clip.movements.back(), movement))) clip.movements.push_back(movement);
        if (!clip.movements.empty()) clip.movements.back().to = float(steps) * StepTime;
    };
    // Writes the clip once its step has counted. This is called before the next action, because a step often goes on
    // after that moment, until the part has been laid down.
    auto finish = [&] {
        if (game.stepsDone <= written) return;
        clip.length = float(steps) * StepTime;
        QStringList shown = tutor->handledIn(tutorial, written) + lyingBelow;
        for (const auto &each : clip.movements)
            for (const auto &part : each.parts) shown += part.name;
        clip.tracks.removeIf([&shown](auto track) { return !shown.contains(track.key()) || track->empty(); });
        clip.simplify(0.01f, 1);
        clip.save(folder.filePath(tutor->clipName(tutorial, written) + ".clip"));
        written = game.stepsDone;
        clip = {};
        lyingBelow.clear();
        steps = 0;
    };
    walk.play(tutorial, hand, [&](const WalkThrough::Action &) {
        endLine();
        finish();
        beginLine();
        return true;
    });
    endLine();
    finish();
    if (!tutor->handledIn(tutorial, written).isEmpty())
        report(QString("%1: no clip from step %2 on, which moves %3. %4")
                   .arg(scene.file)
                   .arg(written + 1)
                   .arg(tutor->handledIn(tutorial, written).join(", "),
                        hand.failures.isEmpty() ? "The walk-through ends before it" : hand.failures.first()));
    return written;
}
