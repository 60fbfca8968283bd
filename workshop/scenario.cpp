#include "scenario.h"
#include "catalogue/prefscontroller.h"
#include "models/common/bulletfired.h"
#include "core/cameracontroller.h"
#include "core/guicontroller.h"
#include "core/tutorialanimationcontroller.h"
#include "fingers.h"
#include "models/common/magazine.h"
#include <QIODevice>
#include <QQmlContext>
#include <QRegularExpression>
#include <cmath>

const char *const Scenario::Usage =
    R"(Lines of a scenario, or several in one with " / " between them: those of a walk-through (take, put, move, draw, load, unload, wait, turn over), and
    start firing                      a new round, as users see it; every scenario begins so
    hold trigger back                 a second finger draws it as far as it goes, and keeps it
    let go                            that finger
    draw slide back until slide.back > 0.5    lets go at once; `hold` stays there
    wait until slide.Closed
    tap trigger                       touches it, and lets go at once
    tug barrel forward                pulls at it, even if it cannot be taken
    carry magazine 1.5,-0.4           lays it on the table there, or on another part: carry magazine slide;
                                      several places: past them, in one go
    mouse 470,445 530,265             drags over these pixels of a picture, at 1280 x 720; one alone is a tap
    mouse barrel home+20,-15          a part, and where it belongs, or so many pixels beside
    refill magazine                   takes it to the box of rounds; fitted, it must come off first
    finger slow                       calm, slow, fast, hasty or trembling
    slow 2, glass 1, water 1          levels of slow motion, see-through and water
    leave 3 magazine                  rounds in it, without anybody's hand
    play detaching                    all that the walk-through does there, in this round
    show slide slide.back             how they stand now
    watch slide.back feed             and whenever they change; `ghosts`: what a tutorial shows, and says
    expect 3 shots                    since the round began; expect 0.5 penalty: seconds
    expect slide.Closed && !trigger.touchedDown    a condition, as scenes write them
    expect won
    cannot take magazine              any line that must fail
)";

// Evaluates a condition that is written as in scenes.
class Question : public QObject {
    Q_OBJECT
    SCENE_WHEN(holds, false)
};
SCENE_TYPE(Question)

Scenario::Scenario(Scene &scene) : m_scene(scene), m_game(*scene.find<GameController>()), m_walk(scene)
{
    PrefsController::penaltyIsGameOver = false;
    m_hand.onStep = m_other.onStep = [this] { tellChanges(); };
}

QStringList Scenario::play(QIODevice &file, const QString &name)
{
    QStringList failures;
    m_file = name;
    for (m_line = 1; !file.atEnd(); ++m_line) {
        const QString written = QString::fromUtf8(file.readLine()).section('#', 0, 0).simplified();
        for (const QString &line : written.split(" / ", Qt::SkipEmptyParts)) {
            m_game.say(QString("[%1]").arg(line));
            perform(line);
            if (!m_hand.failures.isEmpty())
                failures += QString("%1:%2: %3: %4").arg(name).arg(m_line).arg(line, m_hand.failures.join(", "));
            m_hand.failures.clear();
        }
        if (!written.isEmpty()) afterLine(written);
    }
    return failures;
}

void Scenario::fail(const QString &why)
{
    m_hand.failures += why;
    m_game.say("  FAILED: " + why);
}

When Scenario::condition(const QString &text)
{
    QQmlComponent component(qmlEngine(m_scene.root));
    const QByteArray above(m_line - 1, '\n'); // empty lines, so that faults are reported with the scenario's line
    component.setData("import Armourer;" + above + "Question { holds: " + text.toUtf8() + " }", QUrl::fromLocalFile(m_file));
    auto *question = component.isReady() ? qobject_cast<Question *>(component.create(qmlContext(m_scene.root))) : nullptr;
    if (!question) {
        fail(component.errorString().trimmed());
        return When(false);
    }
    question->setParent(m_scene.root);
    When::readAll();
    return question->holds;
}

QString Scenario::value(const QString &name) const
{
    if (name == "ghosts") return m_game.tutor_animation->shown().join(", ") + ": " + m_game.guiCtrl->txtTutorHelp;
    const QString id = name.section('.', 0, 0), property = name.section('.', 1);
    const Node *node = m_scene.find(id);
    if (!node) return "there is no " + id;
    const auto *part = qobject_cast<const DetailController *>(node);
    if (part && (property.isEmpty() || part->phases().contains(property))) return part->phaseName(part->phase());
    const QVariant is = node->property(qPrintable(property));
    return is.canConvert<double>() && is.typeId() != QMetaType::Bool
               ? QString::number(is.toDouble(), 'f', is.typeId() == QMetaType::Int ? 0 : 2)
               : is.toString();
}

static bool isOther(const QString &now, const QString &before)
{
    bool isNumber = false;
    const double number = now.toDouble(&isNumber);
    return isNumber ? std::abs(number - before.toDouble()) > 0.1 : now != before;
}

void Scenario::tellChanges()
{
    for (auto each = m_watched.begin(); each != m_watched.end(); ++each)
        if (const QString now = value(each.key()); isOther(now, *each)) m_game.say(QString("  %1: %2").arg(each.key(), *each = now));
}

void Scenario::setLevel(int GameController::*level, void (GameController::*next)(), int to)
{
    for (int i = 0; i < 3 && m_game.*level != to; ++i) (m_game.*next)();
}

void Scenario::start(GameModes::GameMode mode)
{
    m_other.lift();
    for (const char *level : {"slow 0", "glass 0", "water 0"}) perform(level);
    m_game.cameraCtrl->ResetPosition();
    m_game.cameraCtrl->ShowAll();
    m_game.StartGame(mode);
    m_hand.wait(30);
}

void Scenario::expect(const QString &what)
{
    static const QRegularExpression count("^([\\d.]+) (shots?|penalty)$"), asked("\\w+\\.\\w+");
    if (const auto counted = count.match(what); counted.hasMatch()) {
        const float is = counted.captured(2) == "penalty" ? m_game.penalty : float(m_scene.find<BulletFired>()->fireCount);
        if (is != counted.captured(1).toFloat()) fail(QString("there are %1").arg(is));
    } else if (what == "won") {
        if (m_game.gameState != GameController::win) fail("the round is not won");
    } else if (!condition(what)()) {
        QStringList is;
        for (auto each = asked.globalMatch(what); each.hasNext();) is += each.next().captured();
        for (QString &name : is) name += " is " + value(name);
        fail(is.isEmpty() ? "it is not" : is.join(", "));
    }
}

// Performs a line of the walk-through. With `holds`, the second hand does it and keeps the part.
void Scenario::work(const QString &line, bool holds)
{
    const int faults = m_walk.faults();
    const QString until = line.section(" until ", 1);
    const WalkThrough::Action action = m_walk.action(line.section(" until ", 0, 0), QString("%1:%2").arg(m_file).arg(m_line));
    if (m_walk.faults() > faults) return fail("it is not understood");
    Hand &hand = holds ? m_other : m_hand;
    bool wasSo = until.isEmpty();
    if (!wasSo) hand.hasEnough = [&wasSo, enough = condition(until)] { return wasSo |= enough(); };
    if (!holds) {
        m_walk.perform(action, hand);
    } else if (hand.grab(action.part, m_walk.handlings.value(action.part).spot)) {
        hand.wait(3);
        for (const WalkThrough::Pull &pull : action.pulls) hand.pullToStop(action.part, pull.way);
    }
    hand.hasEnough = [] { return false; };
    if (!wasSo) fail("never " + until);
    m_hand.failures += std::exchange(m_other.failures, {});
}

void Scenario::carry(DetailController *part, const QList<QVector3D> &places)
{
    if (!m_hand.grab(part, m_walk.handlings.value(part).spot)) return;
    m_hand.wait(2);
    part = m_hand.held(); // the finger may have taken a pin in the part instead of the part itself
    for (const QVector3D place : places)
        // Hand::carry ends at each change of phase, so it is repeated
        for (int phase = INT_MIN; part && part->phase() != phase && part->touchedDown;) phase = part->phase(), m_hand.carry(part, place);
    m_hand.wait(3);
    m_hand.lift();
    m_hand.wait(40);
}

// The pixel for a place in a `mouse` line, from the lower left corner. `spot`:
// where the part is taken, in the weapon's drawing.
std::optional<QVector2D> Scenario::pixel(const QString &place, const DetailController *taken, QVector3D spot) const
{
    static const QRegularExpression form("^([a-zA-Z]\\w*)?\\+?(-?[\\d.]+,-?[\\d.]+)?$");
    const auto read = form.match(place);
    const QString name = read.captured(1), beside = read.captured(2);
    const QVector2D by(beside.section(',', 0, 0).toFloat(), -beside.section(',', 1).toFloat());
    if (!read.hasMatch() || place.isEmpty()) return {};
    if (name.isEmpty()) return QVector2D(0, float(m_scene.camera->screen.height())) + by;
    // the part that carries it may also lie on the table, or be open
    const auto *off = name == "home" ? qobject_cast<const DetailDetachable *>(taken) : nullptr;
    const auto *on =
        off ? qobject_cast<const DetailController *>(off->fittedTo) : qobject_cast<const DetailController *>(m_scene.find(name));
    if (!on && !off) return {};
    if (!on) on = m_game.rootDetail;
    return m_scene.camera
               ->toScreen(on->worldPose() * on->drawing *
                          (on == taken || off ? spot : m_walk.handlings.value(const_cast<DetailController *>(on)).spot))
               .toVector2D() +
           by;
}

// Drags the mouse as fast as a user who knows where to go.
void Scenario::drag(const QStringList &places)
{
    constexpr float Pace = 15; // pixels a step
    auto *taken = qobject_cast<DetailController *>(m_scene.find(places[0].section('+', 0, 0)));
    QVector3D spot = taken ? m_walk.handlings.value(taken).spot : QVector3D();
    const std::vector<QVector3D> seen = taken ? m_hand.spots(taken) : std::vector<QVector3D>();
    if (!seen.empty()) spot = *std::ranges::min_element(seen, {}, [spot](QVector3D each) { return (each - spot).lengthSquared(); });
    std::vector<QVector2D> way; // calculated before the first movement
    for (const QString &place : places) {
        const std::optional<QVector2D> there = pixel(place, taken, spot);
        if (!there) return fail("write: mouse 470,445 530,265, or mouse PART home+20,-15");
        way.push_back(*there);
    }
    QVector2D at = way[0];
    m_scene.input.point(at);
    m_scene.input.press(Input::Left, true);
    m_hand.wait(3);
    for (const QVector2D to : way)
        for (; at != to; m_hand.wait(1)) {
            const QVector2D left = to - at;
            at = left.length() < Pace ? to : at + left.normalized() * Pace;
            m_scene.input.point(at);
        }
    m_hand.wait(5);
    m_scene.input.press(Input::Left, false);
    m_hand.wait(60);
}

void Scenario::perform(const QString &line)
{
    const QString word = line.section(' ', 0, 0), rest = line.section(' ', 1), second = line.section(' ', 1, 1),
                  third = line.section(' ', 2, 2);
    const int number = second.toInt();
    auto *part = qobject_cast<DetailController *>(m_scene.find(second));
    if (word == "cannot") {
        perform(rest);
        if (m_hand.failures.isEmpty()) fail("but it can");
        else m_hand.failures.clear();
    } else if (word == "start") {
        modeCalled(second) < 0 ? fail("there is no such mode") : start(GameModes::GameMode(modeCalled(second)));
    } else if (word == "play") {
        if (modeCalled(second) < 0) return fail("there is no such mode");
        for (const auto &action : m_walk.actions(GameModes::GameMode(modeCalled(second)))) m_walk.perform(action, m_hand);
    } else if (word == "hold") {
        work("draw " + rest, true);
    } else if (line == "let go") {
        m_other.lift();
        m_other.wait(10);
    } else if (word == "wait" && second == "until") {
        const When enough = condition(line.section(' ', 2));
        for (int i = 0; i < 3000 && !enough(); ++i) m_hand.wait(1);
        if (!enough()) fail("it never is");
    } else if (word == "tap") {
        if (!part) return fail("there is no such part");
        if (m_hand.grab(part, m_walk.handlings.value(part).spot)) m_hand.wait(3);
        m_hand.lift();
        m_hand.wait(40);
    } else if (word == "tug") {
        const WalkThrough::Action action = part ? m_walk.action("draw " + rest, m_file) : WalkThrough::Action();
        if (action.pulls.empty()) return fail("write: tug PART WAY");
        if (!m_hand.tug(part, m_walk.handlings.value(part).spot, action.pulls[0].way)) fail("it is not to be seen");
        m_hand.wait(40);
    } else if (word == "carry") {
        QList<QVector3D> places;
        for (const QString &place : line.split(' ').mid(2)) {
            const Node *there = m_scene.find(place);
            if (!there && !place.contains(',')) return fail("write: carry PART x,z, or carry PART OTHER");
            places += there ? there->worldPosition() : QVector3D(place.section(',', 0, 0).toFloat(), 0, place.section(',', 1).toFloat());
        }
        if (!part || places.isEmpty()) return fail("write: carry PART x,z, or carry PART OTHER");
        carry(part, places);
    } else if (word == "mouse") {
        drag(rest.split(' '));
    } else if (word == "refill") {
        auto *magazine = qobject_cast<Magazine *>(part);
        magazine ? carry(magazine, {magazine->ammoBox->worldPosition()}) : fail("it is no magazine");
    } else if (word == "finger") {
        const Finger *finger = fingerCalled(second);
        finger ? finger->guide(m_hand) : fail("there is no such finger");
    } else if (word == "slow") {
        setLevel(&GameController::timeScaleLevel, &GameController::ToggleTimeScale, number);
    } else if (word == "glass") {
        setLevel(&GameController::transparentLevel, &GameController::ToggleTransparent, number);
    } else if (word == "water") {
        setLevel(&GameController::waterLevel, &GameController::ToggleWaterLevel, number);
    } else if (word == "leave") {
        auto *magazine = qobject_cast<Magazine *>(m_scene.find(third));
        magazine ? magazine->stack->Reload(number) : fail("it is no magazine");
    } else if (word == "show" || word == "watch") {
        for (const QString &name : rest.split(' ')) {
            m_game.say(QString("  %1: %2").arg(name, value(name)));
            if (word == "watch") m_watched[name] = value(name);
        }
    } else if (word == "expect") {
        expect(rest);
    } else {
        work(line);
    }
}

#include "scenario.moc"
