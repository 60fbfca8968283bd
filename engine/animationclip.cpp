#include "animationclip.h"
#include "curve.h"
#include "report.h"
#include <QFile>
#include <QSaveFile>
#include <QTextStream>
#include <algorithm>
#include <cmath>

Pose AnimationClip::at(const QString &track, float time) const
{
    const auto found = tracks.find(track);
    return found == tracks.end() ? Pose() : poseAt(*found, time);
}

void AnimationClip::simplify(float distance, float degrees)
{
    const auto away = [&](const Key &from, const Key &to, const Key &key) { // 1: as far as it may be
        const Pose straight = between(from.pose, to.pose, (key.time - from.time) / (to.time - from.time));
        const float turn = 2 * std::acos(std::min(1.0f, std::abs(QQuaternion::dotProduct(straight.rotation, key.pose.rotation))));
        return std::max((straight.position - key.pose.position).length() / distance, qRadiansToDegrees(turn) / degrees);
    };
    for (Track &track : tracks) track = simplified(track, away, 1);
}

static float numberIn(const QString &word, bool &isSound) // which is false from then on, if it is none
{
    constexpr float Most = 10000; // s or units
    bool isNumber = false;
    const float number = word.toFloat(&isNumber);
    isSound &= isNumber && std::abs(number) < Most; // NaN is not
    return number;
}

// Adds what a line of the file says to the clip. `track` is the one whose keys follow. Returns false if the line is damaged.
static bool addLine(AnimationClip &clip, QString &track, const QStringList &words)
{
    bool isSound = true;
    const auto number = [&](qsizetype i) { return numberIn(words[i], isSound); };
    const qsizetype count = words.size();
    if (count == 2 && words[0] == "length") clip.length = number(1);
    else if (count == 2 && words[0] == "track") track = words[1];
    else if (count > 7 && count % 3 == 2 && words[0] == "movement") {
        auto &movement = clip.movements.emplace_back(number(1), number(2), number(3), words[4]);
        for (qsizetype i = 5; i < count; i += 3) movement.changes.push_back({words[i], int(number(i + 1)), int(number(i + 2))});
    } else if (count % 2 == 1 && words[0] == "before" && !clip.movements.empty()) {
        for (qsizetype i = 1; i < count; i += 2) clip.movements.back().before[words[i]] = int(number(i + 1));
    } else if (count == 8 && !track.isEmpty()) {
        const QQuaternion rotation(number(4), number(5), number(6), number(7));
        clip.tracks[track].push_back({number(0), {{number(1), number(2), number(3)}, rotation.normalized()}});
        isSound &= !rotation.isNull();
    } else return words.isEmpty();
    return isSound;
}

// The file: a line for the length, two for each movement, then each track's name and its keys: time, position, rotation.
AnimationClip AnimationClip::load(const QString &name)
{
    AnimationClip clip;
    QFile file(name);
    if (!file.open(QIODevice::ReadOnly)) {
        report(name + ": no such clip; record it with the scripted hand");
        return {};
    }
    QTextStream in(&file);
    QString track;
    for (int line = 1; !in.atEnd(); ++line)
        if (!addLine(clip, track, in.readLine().split(' ', Qt::SkipEmptyParts))) {
            report(QString("%1:%2: not a line of a clip").arg(name).arg(line));
            return {};
        }
    return clip;
}

bool AnimationClip::save(const QString &name) const
{
    QSaveFile file(name);
    if (!file.open(QIODevice::WriteOnly)) return false;
    QTextStream out(&file);
    out.setRealNumberPrecision(4);
    out << "length " << length << '\n';
    for (const Movement &each : movements) {
        out << "movement " << each.from << ' ' << each.to << ' ' << each.letsGo << ' ' << each.taken;
        for (const Movement::Change &change : each.changes)
            out << ' ' << change.part << ' ' << change.stateBefore << ' ' << change.stateAfter;
        out << "\nbefore";
        for (const auto &[part, state] : each.before.asKeyValueRange()) out << ' ' << part << ' ' << state;
        out << '\n';
    }
    for (auto track = tracks.begin(); track != tracks.end(); ++track) {
        out << "track " << track.key() << '\n';
        for (const Key &key : track.value()) {
            const QVector3D p = key.pose.position;
            const QQuaternion r = key.pose.rotation;
            out << key.time << ' ' << p.x() << ' ' << p.y() << ' ' << p.z() << ' ' << r.scalar() << ' ' << r.x() << ' ' << r.y() << ' '
                << r.z() << '\n';
        }
    }
    out.flush();
    return out.status() == QTextStream::Ok && file.commit(); // which alone would not notice that the disk is full
}
