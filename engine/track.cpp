#include "track.h"
#include <algorithm>
#include <cmath>

constexpr float Step = 0.02f; // s: so finely a track is searched

Pose poseAt(const Track &track, float time)
{
    const auto next = std::ranges::find_if(track, [time](const Key &key) { return key.time > time; });
    if (next == track.end()) return track.back().pose;
    if (next == track.begin()) return next->pose;
    const Key &last = *(next - 1);
    return between(last.pose, next->pose, (time - last.time) / (next->time - last.time));
}

float timeNearest(const Track &track, const Pose &pose, QVector3D farEnd, float from, float until)
{
    constexpr float Clearly = 0.01f; // units: where it stands twice, the first time counts
    float best = from, least = INFINITY;
    for (float time = from; time < until; time += Step) {
        const Pose then = poseAt(track, time);
        const float away = (then.position - pose.position).length() + (then * farEnd - pose * farEnd).length();
        if (away > least - Clearly) continue;
        least = away;
        best = time;
    }
    return best;
}

float timeNear(const Track &track, std::span<const QVector3D> places, float from, float until)
{
    constexpr float Near = 0.5f; // units: loose parts are carried above their seats
    const auto isNear = [&](float time) {
        const QVector3D there = poseAt(track, time).position;
        return std::ranges::any_of(places, [there](QVector3D place) { return (there - place).length() < Near; });
    };
    for (float time = from; time < until; time += Step)
        if (isNear(time)) return time;
    return until;
}
