// How something moves: its poses at some times, the earliest first. In between it goes straight from one to the next.
#pragma once
#include "pose.h"
#include <span>
#include <vector>

struct Key {
    float time; // s
    Pose pose;
};
using Track = std::vector<Key>;

Pose poseAt(const Track &track, float time);

// From `from` to `until`: when it first comes as near to this pose as it gets. Its far end counts, too, or a lever would never turn.
float timeNearest(const Track &track, const Pose &pose, QVector3D farEnd, float from, float until);
// When it first comes near to one of these places, or else `until`.
float timeNear(const Track &track, std::span<const QVector3D> places, float from, float until);
