#include "recorder.h"
#include "core/tutorialanimationcontroller.h"
#include "engine/report.h"
#include <QDir>
#include <QFileInfo>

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
    int steps = 0, written = 0;
    hand.onStep = [&] {
        const Pose toFrame = game.rootDetail->worldPose().inverse();
        for (const QString &name : tutor->actors.keys())
            if (const Node *part = scene.find(name))
                clip.tracks[name].push_back({float(steps) * StepTime, toFrame * part->worldPose()});
        if (hand.isDown())
            clip.tracks["finger"].push_back({float(steps) * StepTime, toFrame * Pose{hand.finger(), {}}});
        ++steps;
    };
    // A step often takes several movements, and goes on after it has counted: until the part lies there.
    auto finish = [&] {
        if (game.stepsDone <= written)
            return;
        clip.length = float(steps) * StepTime;
        const QStringList handled = tutor->handledIn(tutorial, written);
        for (const QString &name : clip.tracks.keys())
            if (name != "finger" && !handled.contains(name))
                clip.tracks.remove(name);
        clip.simplify(0.01f, 1);
        clip.save(folder.filePath(tutor->clipName(tutorial, written) + ".clip"));
        written = game.stepsDone;
        clip = {};
        steps = 0;
    };
    walk.play(tutorial, hand, [&](const WalkThrough::Action &) { finish(); return true; });
    finish();
    if (!tutor->handledIn(tutorial, written).isEmpty())
        report(QString("%1: no clip from step %2 on, which moves %3. %4").arg(scene.file).arg(written + 1)
                   .arg(tutor->handledIn(tutorial, written).join(", "), hand.failures.isEmpty() ? "The walk-through ends before it" : hand.failures.first()));
    return written;
}
