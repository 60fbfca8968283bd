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
    for (const Action &action : walk.actions(GameModes::firing)) {
        const int before = shots();
        perform(action);
        const bool hasFired = shots() > before;
        if (firstShot) cycle.push_back(action);
        else if (hasFired) firstShot = action;
        else loading.push_back(action);
        if (hasFired && !cycle.empty()) return;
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

int Bench::pullTrigger()
{
    const int before = shots();
    if (firstShot) perform({Action::Draw, firstShot->part, firstShot->pulls, 5});
    wait(0.3f);
    return shots() - before;
}

bool Bench::holdTrigger()
{
    if (!firstShot || !other.grab(firstShot->part, walk.handlings.value(firstShot->part).spot)) return false;
    for (const WalkThrough::Pull &pull : firstShot->pulls) other.pullToStop(firstShot->part, pull.direction);
    return true;
}

bool Bench::turn(Detail *lever, const QString &to)
{
    static constexpr QVector3D directions[] = {{1, 0, 0}, {-1, 0, 0},  {0, 0, 1},  {0, 0, -1},
                                               {1, 0, 1}, {-1, 0, -1}, {1, 0, -1}, {-1, 0, 1}};
    for (int i = 0; i < 16 && lever->stateName(lever->state()) != to; ++i) perform({Action::Draw, lever, {{directions[i % 8]}}});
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
