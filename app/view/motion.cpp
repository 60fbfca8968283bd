#include "motion.h"
#include "engine/scene.h"

constexpr float Leap = 1; // units; a part that moves further in one step was put there, and is not drawn on the way

// The pose in which the node is drawn after Node::glide().
static Pose gliding(const Node *node, const Pose &to)
{
    const float fraction = node->glidesSince < 0 ? 1 : (node->scene->time() - node->glidesSince) / Node::GlideTime;
    if (fraction >= 1 || fraction < 0) return to;
    const float eased = fraction * fraction * (3 - 2 * fraction);
    return between(node->glidesFrom, to, eased);
}

void Motion::follow(const Node *node)
{
    for (; node && !m_tracks.contains(node); node = node->hangsOn())
        m_tracks[node] = {.parent = node->hangsOn(), .to = node->localPose(), .seen = node->worldPose(), .shown = node->isShown()};
}

void Motion::stepped()
{
    const auto lastSeen = [this](const Node *node) {
        const auto found = m_tracks.find(node);
        return found != m_tracks.end() ? found->second.seen : node->worldPose();
    };
    for (auto &[node, track] : m_tracks) {
        const Node *parent = node->hangsOn();
        const bool hasMoved = node->localPose() != track.to || parent != track.parent;
        if (hasMoved) track.from = parent ? lastSeen(parent).inverse() * track.seen : track.seen; // on what it hangs on now
        track.parent = parent;
        track.to = node->localPose();
        track.travels = track.shown && hasMoved && (track.from.position - track.to.position).length() < Leap;
        track.shown = node->isShown();
    }
    settle();
}

void Motion::settle()
{
    for (auto &[node, track] : m_tracks) {
        track.travels = track.travels && node->localPose() == track.to && node->hangsOn() == track.parent;
        track.parent = node->hangsOn();
        track.to = node->localPose();
        track.seen = node->worldPose();
    }
}

Pose Motion::at(const Node *node, float tickFraction) const
{
    const auto found = m_tracks.find(node);
    if (found == m_tracks.end()) return node->worldPose();
    const Track &track = found->second;
    const Pose own = track.travels ? between(track.from, track.to, tickFraction) : track.to;
    return gliding(node, node->hangsOn() ? at(node->hangsOn(), tickFraction) * own : own);
}
