// Plays what a user might do, line by line: with one or two fingers, at any speed, out of order, with the weapon half
// apart. The fingers stay on the screen, begin with the normal view of a game, and take only visible parts.
#include "commands.h"
#include "game/guicontroller.h"
#include "game/tutorial.h"
#include "models/common/feeding/ammosupply.h"
#include "models/common/feeding/magazine.h"
#include <QIODevice>
#include <QRegularExpression>
#include <cmath>
#include <optional>

namespace {

// Small changes of a number do not count.
bool hasChanged(const QString &now, const QString &before)
{
    bool isNumber = false;
    const double number = now.toDouble(&isNumber);
    return isNumber ? std::abs(number - before.toDouble()) > 0.1 : now != before;
}

class Scenario {
public:
    Scenario(Scene &scene, const std::function<void(const QString &line)> &afterLine)
        : m_scene(scene), m_game(*scene.find<GameController>()), m_walk(scene), m_afterLine(afterLine)
    {
        m_hand.onFrame = m_other.onFrame = [this] { tellChanges(); };
    }

    QStringList play(QIODevice &file, const QString &name)
    {
        QStringList failures;
        m_file = name;
        for (m_line = 1; !file.atEnd(); ++m_line) {
            const QString written = QString::fromUtf8(file.readLine()).section('#', 0, 0).simplified();
            for (const QString &line : written.split(" / ", Qt::SkipEmptyParts)) {
                m_game.trace(QString("[%1]").arg(line));
                m_isUnclear = false;
                perform(line);
                if (!m_hand.failures.isEmpty())
                    failures += QString("%1:%2: %3: %4").arg(name).arg(m_line).arg(line, m_hand.failures.join(", "));
                m_hand.failures.clear();
                m_afterLine(line);
            }
        }
        return failures;
    }

private:
    QVector3D spotOf(const Detail *part) const { return m_walk.handlings.value(const_cast<Detail *>(part)).spot; }

    // The scenario itself is wrong, so that the line also fails after `cannot`.
    void rejectLine(const QString &why)
    {
        m_isUnclear = true;
        m_hand.fail(why);
    }

    When condition(const QString &text)
    {
        QQmlComponent component(qmlEngine(m_scene.root));
        const QByteArray above(m_line - 1, '\n'); // empty lines, so that faults are reported with the scenario's line
        component.setData("import Armourer;" + above + "Condition { when: " + text.toUtf8() + " }", QUrl::fromLocalFile(m_file));
        auto *asked = component.isReady() ? qobject_cast<Condition *>(component.create(qmlContext(m_scene.root))) : nullptr;
        if (!asked) {
            rejectLine(component.errors().value(0).description());
            return When(false);
        }
        asked->setParent(m_scene.root);
        asked->scene = &m_scene;
        const QObject reading;
        const auto reject = [this](const QList<QQmlError> &faults) { rejectLine(faults[0].description()); };
        QObject::connect(qmlEngine(m_scene.root), &QQmlEngine::warnings, &reading, reject);
        asked->when(); // reads it
        return asked->when;
    }

    QString value(const QString &name)
    {
        if (name == "hints") {
            QStringList parts;
            if (const auto *shown = m_game.tutorial->movement())
                for (const auto &change : shown->changes) parts += change.part->objectName();
            return parts.join(", ") + ": " + m_game.gui->text;
        }
        const QString id = name.section('.', 0, 0), property = name.section('.', 1);
        const Node *node = m_scene.find(id);
        const auto *part = qobject_cast<const Mover *>(node);
        if (part && (property.isEmpty() || part->states().contains(property))) return part->stateName(part->state());
        const QVariant is = node ? node->property(qPrintable(property)) : QVariant();
        if (!is.isValid()) rejectLine("there is no " + name);
        const bool isFraction = is.typeId() == QMetaType::Float || is.typeId() == QMetaType::Double;
        return isFraction ? QString::number(is.toDouble(), 'f', 2) : qmlEngine(m_scene.root)->toScriptValue(is).toString();
    }

    void tellChanges()
    {
        for (auto each = m_watched.begin(); each != m_watched.end(); ++each)
            if (const QString now = value(each.key()); hasChanged(now, *each))
                m_game.trace(QString("  %1: %2").arg(each.key(), *each = now));
    }

    void start(GameModes::GameMode mode)
    {
        m_hasStarted = true;
        m_shotsBefore = m_game.shots();
        m_other.lift();
        resetView(m_game);
        m_game.startGame(mode);
        m_hand.wait(30);
    }

    void expect(const QString &what)
    {
        static const QRegularExpression count("^(\\d*\\.?\\d+) (shots?|penalty)$"), asked("\\b[a-zA-Z]\\w*\\.\\w+");
        if (const auto counted = count.match(what); counted.hasMatch()) {
            const float is = counted.captured(2) == "penalty" ? m_game.penalty() : float(m_game.shots() - m_shotsBefore);
            if (is != counted.captured(1).toFloat()) m_hand.fail(QString("there are %1").arg(is));
        } else if (what == "won") {
            if (m_game.gameState() != GameController::won) m_hand.fail("the game is not won");
        } else if (const When isSo = condition(what); !m_isUnclear && !isSo()) {
            QStringList is;
            for (auto each = asked.globalMatch(what); each.hasNext();) is += each.next().captured();
            for (QString &name : is) name += " is " + value(name);
            m_hand.fail(is.isEmpty() ? "it does not hold" : is.join(", "));
        }
    }

    WalkThrough::Action action(const QString &line)
    {
        const int faults = m_walk.faults;
        const WalkThrough::Action action = m_walk.readAction(line, QString("%1:%2").arg(m_file).arg(m_line));
        if (m_walk.faults > faults) rejectLine(reported().last().section(": ", 1));
        return action;
    }

    // Performs a line of the walk-through, or only until a condition holds.
    void performWalkLine(const QString &line, Hand &hand, const std::function<void(const WalkThrough::Action &)> &perform)
    {
        const QString until = line.section(" until ", 1);
        const WalkThrough::Action action = this->action(line.section(" until ", 0, 0));
        const When enough = until.isEmpty() ? When(false) : condition(until);
        if (m_isUnclear) return;
        bool wasSo = false;
        hand.hasEnough = [&] { return wasSo |= enough(); };
        perform(action);
        wasSo |= enough(); // also what is no pull
        hand.hasEnough = [] { return false; };
        if (!wasSo && !until.isEmpty()) m_hand.fail("never " + until);
        m_hand.failures += std::exchange(m_other.failures, {});
    }

    void hold(const QString &how)
    {
        if (m_other.taken()) return rejectLine("the second finger still holds a part: `let go` comes first");
        performWalkLine("draw " + how, m_other, [this](const WalkThrough::Action &action) {
            if (action.ticks) return rejectLine("it is held until you write: let go");
            if (!m_other.grab(action.part, spotOf(action.part))) return;
            m_other.wait(3);
            for (const WalkThrough::Pull &pull : action.pulls) m_other.pullToStop(action.part, pull.direction);
        });
    }

    // The pixel for a place in a `mouse` line: 470,445 from the lower left corner, or PART, or PART+20,-15. The mouse takes the part
    // `taken` at `spot`, in the weapon's plan.
    std::optional<QVector2D> pixel(const QString &place, const Detail *taken, QVector3D spot) const
    {
        static const QRegularExpression form(R"(^([a-zA-Z]\w*)?\+?(-?\d+,-?\d+)?$)");
        const auto read = form.match(place);
        if (!read.hasMatch() || place.isEmpty()) return {};
        const QString name = read.captured(1), xy = read.captured(2);
        const QVector2D corner(0, float(m_scene.camera->screen.height()));
        std::optional<QVector2D> pixel = name.isEmpty() ? corner : pixelOf(name, taken, spot);
        if (pixel) *pixel += QVector2D(xy.section(',', 0, 0).toFloat(), -xy.section(',', 1).toFloat());
        return pixel;
    }
    // Where one takes this part. For `home`: where the spot will lie once the taken part is in its place.
    std::optional<QVector2D> pixelOf(const QString &name, const Detail *taken, QVector3D spot) const
    {
        const auto *part = qobject_cast<const Detail *>(m_scene.find(name));
        const auto *fitted = qobject_cast<const DetailDetachable *>(taken);
        const Mover *carrier = name == "home" && fitted ? qobject_cast<const Mover *>(fitted->holder()) : part; // the spot moves with it
        if (!carrier) return {};
        if (part && part != taken) spot = spotOf(part);
        return m_scene.camera->toScreen(carrier->planToWorld() * spot).toVector2D();
    }

    // Drags the mouse as fast as a user who knows where to go.
    void drag(const QStringList &places)
    {
        constexpr float Pace = 15; // pixels a step
        static const QRegularExpression endOfName("\\W");
        auto *taken = qobject_cast<Detail *>(m_scene.find(places[0].section(endOfName, 0, 0)));
        QVector3D spot = spotOf(taken);
        const std::vector<QVector3D> seen = taken ? m_hand.spots(taken) : std::vector<QVector3D>();
        if (!seen.empty()) spot = *std::ranges::min_element(seen, {}, [spot](QVector3D each) { return (each - spot).lengthSquared(); });
        std::vector<QVector2D> way; // calculated before the first movement
        for (const QString &place : places) {
            const std::optional<QVector2D> there = pixel(place, taken, spot);
            if (!there) return rejectLine("write: mouse 470,445 530,265, or: mouse PART home+20,-15");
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

    // Does what the walk-through does in a whole game.
    void playAll(GameModes::GameMode mode)
    {
        for (const WalkThrough::Action &action : m_walk.actions(mode)) {
            m_game.trace(QString("[%1]").arg(action.text));
            m_walk.perform(action, m_hand);
            m_afterLine(action.text);
            m_hand.wait(int(20 / m_game.tempo.ofParts) - 20); // in slow motion the weapon needs more time between the actions
            if (!m_hand.failures.isEmpty()) return;
        }
    }

    // Hand::carry ends as soon as the part's state changes, so it is repeated until that stays; but some parts go in and out for ever.
    void carryOn(Detail *part, QVector3D place)
    {
        for (int tries = 0; tries < 10 && part->held; ++tries) {
            const int state = part->state();
            m_hand.carry(part, place);
            if (part->state() == state) return;
        }
    }

    // Lays the part at x,z on the table, or on another part that is named instead.
    void carry(const QString &name, const QStringList &to)
    {
        auto *part = qobject_cast<Detail *>(m_scene.find(name));
        if (!part || to.isEmpty()) return rejectLine("write: carry PART 1.5,-0.4, or: carry PART OTHER");
        QList<QVector3D> places;
        for (const QString &place : to) {
            const Node *there = place == "AmmoBox" ? m_scene.find<AmmoSupply>() : m_scene.find(place);
            bool isX = false, isZ = false;
            const QVector3D onTable(place.section(',', 0, 0).toFloat(&isX), 0, place.section(',', 1).toFloat(&isZ));
            if (!there && !(isX && isZ)) return rejectLine("there is no " + place);
            places += there ? there->worldPosition() : onTable;
        }
        if (!m_hand.grab(part, spotOf(part))) return;
        m_hand.wait(2);
        part = m_hand.taken(); // the finger may have taken a pin in the part instead of the part itself
        for (const QVector3D place : places)
            if (part) carryOn(part, place);
        m_hand.wait(3);
        m_hand.lift(40);
    }

    void tap(Detail *part)
    {
        if (!part) return rejectLine("there is no such part");
        if (m_hand.grab(part, spotOf(part))) m_hand.wait(3);
        m_hand.lift(40);
    }

    void tug(const QString &how)
    {
        const WalkThrough::Action action = this->action("draw " + how);
        if (m_isUnclear) return;
        if (action.pulls.empty() || action.ticks) return rejectLine("write: tug PART forward");
        for (const WalkThrough::Pull &pull : action.pulls)
            if (!m_hand.tug(action.part, spotOf(action.part), pull.direction)) m_hand.fail("it cannot be seen");
        m_hand.wait(40);
    }

    void expectFailure(const QString &line)
    {
        perform(line);
        if (m_isUnclear) return;
        if (m_hand.failures.isEmpty()) m_hand.fail("it succeeded");
        else m_hand.failures.clear();
    }

    void show(const QStringList &names, bool isWatched)
    {
        for (const QString &name : names) {
            const QString now = value(name);
            if (m_isUnclear) return;
            m_game.trace(QString("  %1: %2").arg(name, now));
            if (isWatched) m_watched[name] = now;
        }
    }

    void setManner(const QString &name)
    {
        const auto manner = std::ranges::find(manners, name, &Manner::name);
        if (manner == manners.end()) return rejectLine("there is no such finger");
        manner->guide(m_hand);
    }

    void set(const QString &what, int to, const Magazine *magazine)
    {
        const bool isLevel = to >= 0 && to <= 2;
        if (what == "slow" && isLevel) m_game.setSlowMotionLevel(to);
        else if (what == "glass" && isLevel) m_game.setSeeThroughLevel(to);
        else if (what == "leave" && to >= 0 && magazine) magazine->stack->reload(to);
        else rejectLine("write: slow 2, glass 1, or: leave 3 MAGAZINE");
    }

    void perform(const QString &line)
    {
        const QString word = line.section(' ', 0, 0), rest = line.section(' ', 1);
        const QString second = rest.section(' ', 0, 0), after = rest.section(' ', 1);
        if (!m_hasStarted && word != "start") return rejectLine("begin with: start detaching");
        if (QStringList{"start", "play", "tap", "refill", "finger", "slow", "glass"}.contains(word) && !after.isEmpty())
            return rejectLine(QString("\"%1\" is too much: write only %2 %3").arg(after, word, second));
        if (word == "start" || word == "play") {
            const auto mode = called<GameModes::GameMode>(second);
            if (!mode) return rejectLine("there is no such mode, only " + allNames<GameModes::GameMode>().join(", "));
            return word == "start" ? start(*mode) : playAll(*mode);
        }
        if (word == "cannot") return expectFailure(rest);
        if (word == "expect") return expect(rest);
        if (word == "wait" && second == "until") return perform("wait 3000 " + rest);
        if (word == "hold") return hold(rest);
        if (line == "let go") return m_other.lift(10);
        if (word == "tap") return tap(qobject_cast<Detail *>(m_scene.find(second)));
        if (word == "tug") return tug(rest);
        if (word == "carry") return carry(second, after.split(' ', Qt::SkipEmptyParts));
        if (word == "refill")
            return qobject_cast<Magazine *>(m_scene.find(second)) ? carry(second, {"AmmoBox"}) : rejectLine("it is no magazine");
        if (word == "mouse") return drag(rest.split(' '));
        if (word == "finger") return setManner(second);
        if (word == "slow" || word == "glass" || word == "leave")
            return set(word, number(second), qobject_cast<Magazine *>(m_scene.find(after)));
        if (word == "show" || word == "watch") return show(rest.split(' '), word == "watch");
        performWalkLine(line, m_hand, [this](const WalkThrough::Action &action) { m_walk.perform(action, m_hand); });
    }

    Scene &m_scene;
    GameController &m_game;
    WalkThrough m_walk;
    Hand m_hand{m_scene}, m_other{m_scene, 2};
    const std::function<void(const QString &line)> &m_afterLine;
    QString m_file;
    int m_line = 0;
    bool m_hasStarted = false; // a game
    int m_shotsBefore = 0; // fired in earlier games
    bool m_isUnclear = false; // the line cannot be understood
    QMap<QString, QString> m_watched; // the values to watch, as last reported
};

} // namespace

QStringList playScenario(Scene &scene, QIODevice &lines, const QString &name, const std::function<void(const QString &line)> &afterLine)
{
    return Scenario(scene, afterLine).play(lines, name);
}
