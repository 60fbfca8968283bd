#include "fingers.h"
#include <algorithm>

const std::vector<Finger> fingers{
    {"calm", 0.03f, 0, 0.2f}, {"slow", 0.008f, 0, 0.2f}, {"fast", 0.15f, 0, 0.2f},
    {"turns away at once", 0.03f, 0, 0.03f}, {"trembles by 2 pixels", 0.03f, 0.012f, 0.2f}};

using Action = WalkThrough::Action;

static bool isDone(const WalkThrough &walk, const std::vector<Action> &actions, size_t i, const Hand &hand)
{
    const Action &action = actions[i];
    const auto h = walk.handlings.value(action.part);
    if (action.kind == Action::Take && action.part->phase() != h.off.back().until)
        return false;
    if (action.kind == Action::Put && !h.on.empty() && action.part->phase() != h.on.back().until)
        return false;
    for (size_t next = i + 1; next < actions.size() && actions[next].kind == Action::Expect; ++next)
        if (actions[next].part->phase() != actions[next].number)
            return false;
    return hand.failures.isEmpty();
}

std::vector<Trial> tryFingers(Scene &scene, GameModes::GameMode mode, int spots, const std::function<void(const Trial &)> &tell)
{
    WalkThrough walk(scene);
    auto &game = *scene.find<GameController>();
    const std::vector<Action> &actions = walk.actions(mode);
    std::vector<Trial> trials;
    auto prepare = [&](size_t until) {
        Hand hand(scene);
        size_t i = 0;
        walk.play(mode, hand, [&](const Action &) { return i++ < until; });
    };
    for (size_t i = 0; i < actions.size(); ++i) {
        if (!actions[i].part || actions[i].kind == Action::Expect)
            continue;
        for (const Finger &finger : fingers) {
            Trial trial{actions[i].text, finger.name, 0, 0, {}};
            float low = 1e9f, high = -1e9f;
            QString why;
            for (int n = 0; n < spots; ++n) {
                prepare(i);
                Hand hand(scene);
                const auto seen = hand.spots(actions[i].part);
                if (seen.empty() || game.gameState == GameController::win)
                    break;
                const QVector3D spot = seen[size_t(n) * seen.size() / size_t(spots)];
                finger.guide(hand);
                walk.perform(actions[i], hand, &spot);
                const bool done = isDone(walk, actions, i, hand);
                ++trial.tried;
                trial.done += done;
                if (!done) {
                    low = std::min(low, spot.x()), high = std::max(high, spot.x());
                    why = hand.failures.value(0, QString("it is %1").arg(actions[i].part->phaseName(actions[i].part->phase())));
                }
            }
            if (trial.done < trial.tried)
                trial.where = QString("taken at x %1 to %2: %3").arg(double(low), 0, 'f', 2).arg(double(high), 0, 'f', 2).arg(why);
            trials.push_back(trial);
            tell(trial);
        }
    }
    return trials;
}
