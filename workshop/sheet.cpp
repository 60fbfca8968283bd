// Draws every step of taking apart, putting together and firing on one sheet; or a film of one part, or of one shot.
#include "commands.h"
#include "bench.h"
#include "catalogue/modelscenes.h"
#include "engine/report.h"
#include "photographer.h"
#include <QPainter>
#include <algorithm>

using Taken = QList<std::pair<QString, QImage>>; // pictures with their captions
constexpr GameModes::GameMode modes[] = {GameModes::detaching, GameModes::attaching, GameModes::firing};

static Taken everyStep(Scene &scene, Photographer &pictures)
{
    Taken taken;
    WalkThrough walk(scene);
    for (const auto mode : modes) {
        Hand hand(scene);
        QString last = QStringList{"laid out", "assembled", "", "", "ready to fire"}.value(mode);
        walk.play(mode, hand, [&](const WalkThrough::Action &action) {
            if (action.kind == WalkThrough::Action::Expect || action.kind == WalkThrough::Action::Wait) return true;
            taken.append({last, pictures.takeClose()});
            last = action.text;
            return true;
        });
        taken.append({last + (hand.failures.isEmpty() ? "" : "  FAILED: " + hand.failures.first()), pictures.takeClose()});
    }
    auto &game = *scene.find<GameController>();
    game.startGame(GameModes::detaching);
    setGlass(game, 1);
    taken.append({"as glass", pictures.takeClose()});
    setGlass(game, 2);
    taken.append({"as edges", pictures.takeClose()});
    return taken;
}

static Taken film(const Node *part, Scene &scene, Photographer &pictures)
{
    constexpr int Each = 6; // steps
    Taken taken;
    WalkThrough walk(scene);
    for (const auto mode : modes) {
        Hand hand(scene);
        QString moving;
        hand.onStep = [&] {
            if (!moving.isEmpty() && scene.steps % Each == 0)
                taken.append({moving, pictures.takeClose(part, 160)}); // the margin shows the surroundings in which the part moves
        };
        walk.play(mode, hand, [&](const WalkThrough::Action &action) {
            moving = action.part == part ? action.text : QString();
            return true;
        });
    }
    return taken;
}

// Films the first shot in slow motion, with the weapon see-through, and what a hand does until the next one. The view does
// not move, and a picture is taken only when something has changed.
static Taken firstShot(const Node *middle, Scene &scene, Photographer &pictures)
{
    constexpr int Most = 48, Each = 4, Still = 5; // pictures; steps; pictures without a change
    Bench bench(scene);
    bench.load();
    setSlowMotion(bench.game, 1);
    setGlass(bench.game, 1);
    if (middle && middle->shownAs == Node::Solid) setGlass(bench.game, 2);
    const QRect near = pictures.closeUp(middle ? middle : bench.game.rootDetail, middle ? 250 : 60);
    Taken taken;
    QString said;
    QImage last;
    int still = 0;
    bench.game.say = [&](const QString &line) { said += line.simplified() + "  "; };
    bench.hand.onStep = [&] {
        if (taken.size() >= Most || scene.steps % Each) return;
        const QImage now = pictures.take(30).copy(near);
        still = now == last ? still + 1 : 0;
        if (!still) taken.append({std::exchange(said, {}), last = now});
    };
    if (!bench.firstShot) return taken;
    std::vector<Action> actions{*bench.firstShot};
    for (const Action &next : bench.cycle) {
        if (next.part == actions.front().part) break;
        if (next.kind == Action::Draw || next.kind == Action::Wait) actions.push_back(next);
    }
    for (const Action &action : actions)
        for (bench.perform(action), still = 0; taken.size() < Most && still < Still;) bench.hand.wait(1);
    return taken;
}

int drawSheet(const QString &model, const QString &picture, const QString &part, bool isShot)
{
    const std::unique_ptr<Scene> scene = openModel(model);
    if (!scene) return 2;
    const Node *filmed = part.isEmpty() ? nullptr : scene->find(part); // most nodes have no name, so an empty one must not be searched
    if (!part.isEmpty() && !filmed) return report(model + " has no part " + part), 1;
    Photographer pictures(*scene, isShot && filmed ? QSize(3840, 2160) : QSize(1920, 1080));
    const Taken taken = isShot   ? firstShot(filmed, *scene, pictures)
                        : filmed ? film(filmed, *scene, pictures)
                                 : everyStep(*scene, pictures);

    const int Columns = isShot ? 3 : 4, Width = isShot ? 800 : 640, Height = Width * 9 / 16;
    QImage sheet(Columns * Width, int(taken.size() + Columns - 1) / Columns * Height, QImage::Format_RGB32);
    sheet.fill(Qt::black);
    QPainter painter(&sheet);
    painter.setPen(Qt::white);
    QFont font = painter.font();
    font.setPixelSize(18);
    painter.setFont(font);
    for (int i = 0; i < taken.size(); ++i) {
        const QRect place(i % Columns * Width, i / Columns * Height, Width, Height);
        painter.drawImage(place, taken[i].second);
        painter.drawText(place.adjusted(10, 6, -10, -6), Qt::TextWordWrap, QString("%1  %2").arg(i + 1).arg(taken[i].first));
    }
    painter.end();
    return !sheet.save(picture);
}
