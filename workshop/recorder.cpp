// Records the scripted hand's movements as the clips that the tutorials show, one for each step.
#include "commands.h"
#include "game/tutorial.h"
#include <QDir>
#include <QFileInfo>

using Movement = AnimationClip::Movement;

// Whether the finger moves the same parts on, as a crane first onto its hinge and then shut. The first movement then becomes both.
static bool goesOn(Movement &first, const Movement &second)
{
    if (first.taken != second.taken) return false;
    std::vector<Movement::Change> both = first.changes;
    for (const Movement::Change &change : second.changes) {
        const auto before = std::ranges::find(both, change.part, &Movement::Change::part);
        if (before == both.end()) return false;
        const bool goesBack = change.stateAfter == before->stateBefore && change.stateAfter != change.stateBefore;
        if (goesBack) return false;
        before->stateAfter = change.stateAfter;
    }
    first.changes = both;
    first.letsGo = second.letsGo;
    return true;
}

namespace {

class Recorder {
public:
    Recorder(Scene &scene, GameModes::GameMode lesson)
        : m_scene(scene), m_game(*scene.find<GameController>()), m_tutorial(*m_game.tutorial), m_lesson(lesson), m_hand(scene)
    {
        m_hand.pace = LessonPace;
        m_hand.onFrame = [this] { onTick(); };
    }
    void record()
    {
        WalkThrough(m_scene).play(m_lesson, m_hand, [this](const WalkThrough::Action &action) {
            endLine();
            beginLine();
            m_turnsOver = action.kind == WalkThrough::Action::TurnOver;
            return true;
        });
        endLine();
        if (step() == m_game.progress.count()) return saveAll();
        const QString why = m_hand.failures.value(0, "The walk-through ends before it, or does another one first");
        report(QString("%1: the clips of %2 stay as they were, since its step \"%3\" is not done. %4")
                   .arg(m_scene.file, nameOf(m_lesson), m_game.progress.row(step()).name, why));
    }

private:
    QStringList handled() const // the parts of this step, if there is one left
    {
        QStringList names;
        if (step() < m_game.progress.count())
            for (const Mover *part : m_game.progress.row(step()).shows) names += part->objectName();
        return names;
    }
    int step() const { return int(m_clips.size()); } // that is being recorded
    QString fileOf(int step) const { return m_tutorial.fileOf(m_tutorial.clipName(m_lesson, step)); }
    void saveAll() // only now: if the recording fails, the old clips stay
    {
        for (int step = 0; const AnimationClip &clip : m_clips)
            if (const QString file = fileOf(step++); !clip.save(file)) return report(file + ": cannot be written");
        for (int old = step(); QFile::remove(fileOf(old));) ++old; // of a step that the scene no longer has
        printf("%s: %d clips\n", qPrintable(nameOf(m_lesson)), step());
    }
    Track &fingertip() { return m_clip.tracks[m_tutorial.fingertip->objectName()]; }
    float time() const { return float(m_ticks) * TickTime; } // since the clip began

    void onTick()
    {
        noteFinger();
        for (const Mover *part : m_game.parts.all)
            if (m_began.value(part, part->state()) != part->state()) m_moved += part;
        notePoses();
        for (const Detail *part : m_game.parts.details) {
            const Detail *carrier = Detail::ownerOf(part->hangsOn());
            const bool isCarried = carrier && carrier != m_game.rootDetail;
            if (isCarried && part->touchable && handled().contains(part->objectName())) m_carriers += carrier->objectName();
        }
        ++m_ticks;
    }

    // Notes what the finger takes, and which loose parts lie on the table then.
    void noteFinger()
    {
        const Detail *held = m_hand.taken();
        const Detail *carried = held ? Detail::looseOwnerOf(held) : nullptr; // the loose part that it belongs to, or is
        const bool isOff = held && carried == held;
        const bool takesNow = held && !m_held, letsGoNow = !held && m_held, comesOffNow = isOff && !m_isOff;
        if (held || m_held) noteFingertip(held ? *held : *m_held, takesNow); // a lever that clicks lets the finger go as it moves
        if (letsGoNow) noteLetGo();
        m_held = held;
        m_isOff = isOff;
        if (!takesNow && !comesOffNow) return;
        m_lying.clear();
        for (const Detail *part : m_game.parts.details)
            if (const auto *loose = Detail::looseOwnerOf(part); loose && loose != carried && part->touchable) m_lying += part;
    }

    // As long as it moves anything: what it draws on against a stop, nobody needs to copy. It is noted at the height at which it has taken
    // the part, since users may look at that from another side.
    void noteFingertip(const Detail &held, bool isNew)
    {
        std::vector<Pose> poses{held.localPose()}; // also of a round, which is no part
        for (const Mover *part : m_game.parts.all) poses.push_back(part->localPose());
        const bool isStill = std::ranges::equal(poses, m_poses, [](auto &a, auto &b) { return areNear(a, b, 0.001f, 0.999999f); });
        m_poses = poses;
        if (isNew) {
            m_touchedHeight = held.finger.grabPoint().y();
            m_touchedWeapon = m_game.rootDetail->worldPose();
            m_inVain = m_aside = m_ahead = {};
        }
        const QVector3D touched = m_touchedWeapon.inverse() * m_scene.camera->rayThrough(held.finger.at).atHeight(m_touchedHeight);
        const QVector3D step = isNew ? QVector3D() : touched - m_touched;
        m_touched = touched;
        if (isStill && !isNew) {
            m_inVain += step;
            return;
        }
        const bool wasNeeded = QVector3D::dotProduct(m_inVain.normalized(), step.normalized()) > 0.7f; // as for a lever that clicks
        if (!wasNeeded) m_aside += m_inVain;
        if (!step.isNull()) m_ahead = step.normalized();
        m_inVain = {};
        const Pose onWeapon{touched - m_aside, {}};
        if (m_movement.taken.isEmpty()) {
            m_movement.taken = held.objectName();
            fingertip().push_back({m_movement.from, onWeapon});
        }
        fingertip().push_back({time(), onWeapon});
    }

    // It goes a little further than it had to: whoever copies it may fall short.
    void noteLetGo()
    {
        constexpr float Further = 0.08f; // units
        fingertip().push_back({time(), {fingertip().back().pose.position + m_ahead * Further, {}}});
        m_movement.letsGo = time();
    }

    // In a movement that goes on with this line the finger need not let go in between, and take the part elsewhere.
    void stayOnPart()
    {
        auto key = std::ranges::find_if(fingertip(), [this](const Key &each) { return each.time >= m_movement.from; });
        const QVector3D aside = (key - 1)->pose.position - key->pose.position;
        for (; key != fingertip().end(); ++key) key->pose.position += aside;
    }

    void notePoses()
    {
        const Pose toFrame = m_game.rootDetail->worldPose().inverse();
        for (const Node *part : m_tutorial.hinted()) {
            auto &track = m_clip.tracks[part->objectName()];
            if (track.empty() && !part->isShown()) continue; // a part that is not visible yet, such as a round in the magazine
            const bool stays = !track.empty() && m_lying.contains(part);
            track.push_back({time(), stays ? track.back().pose : toFrame * part->worldPose()});
        }
    }

    void beginLine()
    {
        m_movement = {time(), 0, 0, {}, {}, {}};
        for (const Mover *part : m_game.parts.all) {
            m_began[part] = part->state();
            if (part->state() != 0 && !part->objectName().isEmpty()) m_movement.before[part->objectName()] = part->state();
        }
        m_moved.clear();
    }

    // A line that leaves the step's parts as they were only prolongs the movement before it, and so does one that moves the same part on.
    // Turning the weapon over doesn't: poses are those on the weapon, so what lies on the table would jump to its other side.
    void endLine()
    {
        QStringList names = handled();
        if (!names.isEmpty())
            for (const Requirement &c : m_game.progress.row(step()).toBeDone()) names += c.part->objectName();
        for (const Mover *part : m_game.parts.all)
            if (m_moved.contains(part) && names.contains(part->objectName()))
                m_movement.changes.push_back({part->objectName(), m_began[part], part->state()});
        auto &all = m_clip.movements;
        const bool isLasting = std::ranges::any_of(m_movement.changes, [](auto &each) { return each.stateBefore != each.stateAfter; });
        const bool isNew = !m_movement.taken.isEmpty() && isLasting;
        if (isNew && !all.empty() && goesOn(all.back(), m_movement)) stayOnPart();
        else if (isNew) all.push_back(m_movement);
        if (!all.empty() && !m_turnsOver) all.back().to = time() - TickTime; // when the last poses were noted
        if (m_game.progress.judgedCount() > step()) endClip();
    }

    // Not as soon as the step has counted, because it often goes on after that moment, until the part has been laid down.
    void endClip()
    {
        m_clip.length = time();
        QStringList shown = handled() + m_carriers.values() + QStringList{m_tutorial.fingertip->objectName()};
        for (const Movement &each : m_clip.movements) shown += each.taken;
        m_clip.tracks.removeIf([&shown](auto track) { return !shown.contains(track.key()) || track->empty(); });
        m_clip.simplify(0.01f, 1);
        m_clips.push_back(std::exchange(m_clip, {}));
        for (; m_game.progress.judgedCount() > step(); m_clips.push_back({}))
            report(QString("%1: %2 stays empty: one line of the walk-through does this step and the one before it. Join the steps")
                       .arg(m_scene.file, m_tutorial.clipName(m_lesson, step())));
        m_carriers.clear();
        m_ticks = 0;
    }

    Scene &m_scene;
    GameController &m_game;
    const Tutorial &m_tutorial;
    const GameModes::GameMode m_lesson;
    Hand m_hand;
    std::vector<AnimationClip> m_clips; // of the steps that are done
    AnimationClip m_clip; // of the present one
    int m_ticks = 0; // since it began
    Movement m_movement; // that the present line of the walk-through makes
    QMap<const Mover *, int> m_began; // the state of each part as that line began
    QSet<const Mover *> m_moved; // the parts that have changed theirs since
    std::vector<Pose> m_poses; // of all parts, as the finger last held one
    QVector3D m_touched, m_ahead; // the place under the finger, on the weapon; which way it last moved something
    QVector3D m_inVain, m_aside; // how far the finger has drawn on against a stop: now, and at all those before, which the clip leaves out
    float m_touchedHeight = 0; // y of the place where it has taken that
    Pose m_touchedWeapon; // as it then lay: some rise while a part of them is moved
    bool m_turnsOver = false; // by the present line
    const Detail *m_held = nullptr; // by the finger
    bool m_isOff = false; // that is a loose one
    QSet<QString> m_carriers; // what carries the parts of this step, such as a bolt that is taken apart on the table
    QSet<const Node *> m_lying; // other loose parts on the table; the finger may push them, but that does not belong in the clip
};

} // namespace

// Empty ones, because the lessons that are recorded would report them.
static void addMissingClips(const GameController &game)
{
    for (const auto lesson : {GameModes::tutorial_detach, GameModes::tutorial_attach})
        for (int step = 0; step < int(game.stepTableOf(lesson).rows.size()); ++step) {
            const QString file = game.tutorial->fileOf(game.tutorial->clipName(lesson, step));
            QDir().mkpath(QFileInfo(file).path());
            if (!QFile::exists(file)) AnimationClip().save(file);
        }
}

int recordModel(Scene &scene)
{
    const qsizetype known = reported().size();
    addMissingClips(*scene.find<GameController>());
    for (const auto lesson : {GameModes::tutorial_detach, GameModes::tutorial_attach}) Recorder(scene, lesson).record();
    return reported().size() > known;
}
