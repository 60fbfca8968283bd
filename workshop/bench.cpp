#include "bench.h"
#include "copies.h"

void Bench::begin(GameModes::GameMode mode)
{
    for (Hand *each : {&hand, &other}) each->lift(), each->failures.clear();
    resetView(game);
    game.startGame(mode);
    hand.wait(30);
}

void Bench::findFirstShots()
{
    begin();
    int shotsBefore = 0;
    for (const Action &action : walk.actions(GameModes::firing)) {
        perform(action);
        (shooting.empty() ? loading : cycle).push_back(action);
        if (shots() > shotsBefore && shooting.empty()) {
            loading.pop_back();
            shooting = {action};
        } else if (shots() > shotsBefore) {
            break;
        }
        shotsBefore = shots();
    }
}

void Bench::load()
{
    begin();
    for (const Action &action : loading) perform(action);
    hand.failures.clear();
}

bool Bench::perform(const Action &action, const QVector3D *spot)
{
    hand.failures.clear();
    walk.perform(action, hand, spot);
    return hand.failures.isEmpty();
}

int Bench::pull()
{
    const int before = shots();
    for (Action action : shooting) {
        action.number = 5;
        perform(action);
    }
    wait(0.3f);
    return shots() - before;
}

bool Bench::holdTrigger()
{
    if (shooting.empty() || !other.grab(shooting[0].part, walk.handlings.value(shooting[0].part).spot)) return false;
    for (const WalkThrough::Pull &pull : shooting[0].pulls) other.pullToStop(shooting[0].part, pull.direction);
    return true;
}

bool Bench::turn(Detail *lever, const QString &to)
{
    static constexpr QVector3D ways[] = {{1, 0, 0}, {-1, 0, 0}, {0, 0, 1}, {0, 0, -1}, {1, 0, 1}, {-1, 0, -1}, {1, 0, -1}, {-1, 0, 1}};
    for (int i = 0; i < 16 && lever->stateName(lever->state()) != to; ++i) perform({Action::Draw, lever, {{ways[i % 8], 0}}, 0, {}});
    return lever->stateName(lever->state()) == to;
}

void Bench::tryEach(int count, const std::function<QStringList(int)> &attempt)
{
    const auto all = tryFromHere<Text<6000>>(
        count,
        [&](int n, auto &told) {
            told = "the program hangs or crashes";
            told = attempt(n).join('\n');
        },
        20);
    for (const QString told : all) found += told.split('\n', Qt::SkipEmptyParts);
}
