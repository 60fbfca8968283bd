// Searches for advice that leads nowhere, or costs: whoever pulls at a part in vain does what the screen then says, and tries again.
#include "bench.h"
#include "catalogue/i18ncontroller.h"
#include "core/guicontroller.h"
#include "core/tutorialanimationcontroller.h"
#include "search.h"
#include <QRegularExpression>

namespace {

// Plays someone who wants one action and, when it does not happen, does what the help text says
// and tries again. tryFor() and doAsTold() call each other by way of seeTo() and followStep(),
// since obeying may itself need another wish fulfilled. Story, count of tries and fault are shared
// by these nested calls, and a fault once set ends them, so each wish from outside needs a new
// object.
class Obedient {
public:
    Obedient(Bench &bench, std::vector<Action> road, bool takesApart) : m_bench(bench), m_left(std::move(road)), m_takesApart(takesApart) {}

    // Nothing: it came off or went on, or no word was said.
    QString tryFor(const Action &wish)
    {
        int inVain = 0; // names that do no more for him are followed by the lesson's words
        for (int tries = 0; tries < 30 && m_fault.isEmpty(); ++tries) {
            if (++m_done > 60) return m_fault = "goes round: " + m_story.join(" / "); // each wish may wait for others
            const QList<int> before = game().phases();
            if (hasDone(wish) || game().isOver()) return {};
            const QString words = QString(game().guiCtrl->txtTutorHelp).replace('\n', ' ');
            // Past this point there are steps or a named part, which stepIn() relies on: it uses
            // steps() without a test and is called only if no part is named.
            if (words.isEmpty() || (!game().steps() && !named())) return {}; // whoever fires may read how a part comes off, which is beyond this hand
            m_story += wish.text + " (" + words + ')';
            // Read after the wish itself was tried, so only what obeying costs is held against the
            // advice, nested wishes included.
            const float paid = game().penalty;
            doAsTold();
            if (m_fault.isEmpty() && game().penalty > paid) return m_fault = "pays for doing as told: " + m_story.join(" / ");
            // The fourth round in a row that changes no phase ends it; a single change starts the
            // count again.
            inVain = game().phases() == before ? inVain + 1 : 0;
            if (m_fault.isEmpty() && inVain > 3) return m_fault = "gets no further: " + m_story.join(" / ");
        }
        return m_fault.isEmpty() ? m_fault = "goes round: " + m_story.join(" / ") : m_fault;
    }

private:
    GameController &game() const { return m_bench.game; }

    bool hasDone(const Action &action)
    {
        const QList<int> before = game().phases();
        game().guiCtrl->explain({});
        m_bench.perform(action);
        m_bench.hand.wait(20);
        const auto &handling = m_bench.walk.handlings.value(action.part);
        const auto &pulls = action.kind == Action::Take ? handling.off : action.pulls;
        // Nothing moved and nothing was said, though the part is still fitted: a tug along the
        // first way may yet bring out words. Success is judged only afterwards.
        const bool isBlocked = action.kind != Action::Put && !pulls.empty() && !action.part->liesLoose() && game().phases() == before && game().guiCtrl->txtTutorHelp.isEmpty();
        if (isBlocked) m_bench.hand.tug(action.part, handling.spot, pulls[0].way), m_bench.hand.wait(20);
        if (action.kind == Action::Take) return action.part->liesLoose();
        if (action.kind == Action::Put) return !action.part->liesLoose();
        return game().phases() != before;
    }

    void doAsTold()
    {
        const QString words = game().guiCtrl->txtTutorHelp;
        static const QRegularExpression asksToTurn("[Tt]urn .* over"); // as the lessons say it
        const bool isTurned = words.contains(asksToTurn) || words.endsWith(i18nController::i18nStrArray[Texts::TurnOver]);
        // While taking apart, a text of at most two lines is also read as a call to take the part
        // off; a third line rules that out unless the opening words say it.
        const bool isToComeOff = words.startsWith(i18nController::i18nStrArray[Texts::TakeItOff]) || (m_takesApart && words.count('\n') < 2);
        // named() reads the text on the screen and stepIn() overwrites it while searching, so this
        // order matters; `words` is a copy for the same reason.
        DetailController *part = named();
        const int step = part ? -1 : stepIn(words);
        if (isTurned) turnOver();
        if (part) seeTo(part, isToComeOff);
        else if (step >= 0) followStep(step);
        if (isTurned) turnOver();
    }

    void turnOver()
    {
        game().FlipRootDetail();
        m_bench.hand.wait(10);
    }

    // Of several with that name the one that is moved first.
    DetailController *named() const
    {
        QList<DetailController *> all = game().details;
        const QString name = game().guiCtrl->txtTutorHelp.section('\n', 1, 1);
        const auto isCalledSo = [&](const DetailController *part) {
            const auto *hole = part->property("hole").value<DetailController *>(); // which may bear the name of its pin
            return game().guiCtrl->nameOf(part) == name || (hole && game().guiCtrl->nameOf(hole) == name);
        };
        all.removeIf([&](const DetailController *part) { return !part->visible || part == game().rootDetail || !isCalledSo(part); });
        // Compares positions in m_left. A part without an action left there has end() as its
        // position, so it is chosen only when no other bears the name.
        const auto first = std::ranges::min_element(all, {}, [this](const DetailController *part) { return nextWith(part); });
        return first == all.end() ? nullptr : *first;
    }

    std::vector<Action>::const_iterator nextWith(const DetailController *part) const { return std::ranges::find(m_left, part, &Action::part); }

    void seeTo(DetailController *part, bool isToComeOff)
    {
        if (m_depth > 5) return;
        ++m_depth;
        if (const auto next = nextWith(part); next != m_left.end() && (isToComeOff || next->kind != Action::Take)) {
            // A copy, because nested calls erase from m_left and would leave `next` dangling.
            const Action action = *next;
            if (tryFor(action).isEmpty()) std::erase_if(m_left, [&](const Action &each) { return each.text == action.text; });
        } else if (part->liesLoose() || (part->comesOff() && isToComeOff)) {
            tryFor({part->liesLoose() ? Action::Put : Action::Take, part, {}, 0, "see to " + part->objectName()});
        } else {
            // Neither a planned action nor taking off fits, so the part is pushed four ways until
            // its phase changes. This bypasses tryFor(), so no words are read here.
            static constexpr QVector3D ways[] = {{1, 0, 0}, {-1, 0, 0}, {0, 0, -1}, {0, 0, 1}};
            const int was = part->phase();
            for (const QVector3D &way : ways)
                if (part->phase() == was) m_bench.perform({Action::Draw, part, {{way, 0}}, 0, {}});
        }
        --m_depth;
    }

    // -1: it is no answer of a lesson's.
    int stepIn(const QString &words) const
    {
        for (size_t i = 0; i < game().steps()->rows.size(); ++i) {
            if (game().isDone(i)) continue;
            game().guiCtrl->explainNext(int(i));
            if (game().guiCtrl->txtTutorHelp == words) return int(i);
        }
        return -1;
    }

    // By the movements that belong to it, in their order.
    void followStep(int step)
    {
        if (DetailController *taken = game().tutor->takenNext(step); taken && nextWith(taken) != m_left.end()) return seeTo(taken, true);
        const auto &handled = game().steps()->rows[size_t(step)].handled;
        // After an action `i` stays, as erasing moves the next one there. Nested calls may shorten
        // m_left too, so its size is read anew; erasing first keeps them from finding this action
        // again.
        for (size_t i = 0; i < m_left.size() && !game().isDone(size_t(step)) && !game().isOver();) {
            const Action action = m_left[i];
            if (!action.part || !handled.contains(action.part)) {
                ++i;
                continue;
            }
            m_left.erase(m_left.begin() + long(i));
            if (m_depth > 5) return;
            ++m_depth;
            tryFor(action);
            --m_depth;
        }
        if (!game().isDone(size_t(step)) && !m_bench.shooting.empty()) letHammerDown();
    }

    // "It will not move? Pull the trigger", which may wait for the action to be closed.
    void letHammerDown()
    {
        // The caller has made sure that `shooting` is not empty. Words that name no part end this
        // early.
        for (int tries = 0; tries < 2; ++tries) {
            game().guiCtrl->explain({});
            m_bench.perform(m_bench.shooting[0]);
            m_bench.hand.wait(20);
            DetailController *part = named();
            if (!part) return;
            seeTo(part, false);
        }
    }

    Bench &m_bench;
    std::vector<Action> m_left;
    bool m_takesApart;
    QStringList m_story;
    QString m_fault;
    int m_depth = 0, m_done = 0;
};

void follow(Bench &bench, GameModes::GameMode mode)
{
    const std::vector<Action> &road = bench.walk.actions(mode);
    bench.begin(mode);
    // left[0] is the right next step, so only later ones are wished for: with five actions and
    // next = 1, road[2] to road[4]. Writing next + 1 keeps an empty road from underflowing.
    for (size_t next = 0; next + 1 < road.size(); ++next) {
        const std::vector<Action> left(road.begin() + long(next), road.end());
        bench.tryEach(int(left.size()) - 1, [&](int n) -> QStringList {
            const Action &wish = left[size_t(n) + 1];
            if (wish.kind != Action::Take && wish.kind != Action::Put) return {};
            // A fault text ends with the story, whose first entry follows a colon. So a wish that
            // already began a reported story is not tried again; later entries follow a slash and
            // do not count.
            if (std::ranges::any_of(bench.found, [&](const QString &known) { return known.contains(": " + wish.text + " ("); })) return {};
            const QString fault = Obedient(bench, left, mode == GameModes::detaching).tryFor(wish);
            return fault.isEmpty() ? QStringList() : QStringList(QString("%1, after %2 steps, %3").arg(mode == GameModes::detaching ? "apart" : "together").arg(next).arg(fault));
        });
        bench.perform(road[next]);
    }
}

// Whoever fires takes off what he likes, at any time: as it stands after each step of that road.
void takeApartWhileFiring(Bench &bench, const std::vector<Action> &road)
{
    const std::vector<Action> &apart = bench.walk.actions(GameModes::detaching);
    bench.begin(GameModes::firing);
    for (size_t next = 0; next <= road.size(); ++next) {
        bench.tryEach(int(apart.size()), [&](int n) -> QStringList {
            const Action &wish = apart[size_t(n)];
            if (wish.kind != Action::Take || wish.part->liesLoose()) return {};
            if (std::ranges::any_of(bench.found, [&](const QString &known) { return known.contains(": " + wish.text + " ("); })) return {};
            const QString fault = Obedient(bench, apart, true).tryFor(wish);
            return fault.isEmpty() ? QStringList() : QStringList(QString("firing, after %1, %2").arg(next ? road[next - 1].text : "nothing", fault));
        });
        if (next < road.size()) bench.perform(road[next]);
    }
}

} // namespace

void lookForBadAdvice(Bench &bench)
{
    takeApartWhileFiring(bench, bench.walk.actions(GameModes::firing));
    // Walks the road for taking apart, yet also in firing mode, as takeApartWhileFiring() begins
    // that mode whatever the road.
    takeApartWhileFiring(bench, bench.walk.actions(GameModes::detaching));
    follow(bench, GameModes::detaching);
    follow(bench, GameModes::attaching);
}
