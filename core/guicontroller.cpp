#include "guicontroller.h"
#include "cameracontroller.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/partnames.h"
#include "catalogue/textlines.h"
#include "engine/store.h"
#include "sight.h"
#include "tutorialanimationcontroller.h"
#include <QFileInfo>
#include <QRegularExpression>
#include <limits>
#include <set>

SCENE_TYPE(GUIController)

// --- while the round runs ---

void GUIController::onStartGame()
{
    longestHelp.clear();
    for (size_t step = 0; step < game->detachSteps.rows.size() + game->attachSteps.rows.size(); ++step)
        for (const QString &line : i18nController::GetWeaponTutors(PrefsController::currentWeapon, game->gameMode, int(step)).split('\n')) // it shows one at a time
            if (line.size() > longestHelp.size()) longestHelp = line;
    m_named.clear();
    m_readBy = 0;
    onResume();
    emit timerChanged();
}

void GUIController::onResume()
{
    setTutorString(game->isTutorial() ? txtTutorHelp : "");
}

// Whoever has not begun yet sees all that lies there below it. Later it may grow over the very part that its words name.
void GUIController::setHeadroom(float share)
{
    m_headroom = share;
    if (!game || !game->cameraCtrl) return;
    if (game->isTutorial() && game->gameState == GameController::waiting_start) game->cameraCtrl->isFresh = !game->cameraCtrl->isZoomed;
    else if (!txtTutorHelp.isEmpty()) game->cameraCtrl->clearWords();
}

// What stands in brackets asks to turn the weapon over first: not whoever has done so.
static QString asItLies(QString text, const GameController &game)
{
    static const QRegularExpression turning("\\[([^]]*)\\](.)");
    for (QRegularExpressionMatch found; (found = turning.match(text)).hasMatch();)
        text.replace(found.capturedStart(), found.capturedLength(), game.rootDetail->flipped ? found.captured(2).toUpper() : found.captured(1) + found.captured(2));
    return text;
}

// A lesson that goes on takes the place of any answer.
void GUIController::setTutorString(const QString &tutor_str)
{
    m_readBy = 0;
    txtTutorHelp = asItLies(tutor_str, *game);
    emit changed();
}

QString GUIController::nameOf(const DetailController *part) const
{
    const QStringList names = partNames(QFileInfo(scene->file).baseName(), part->called());
    return i18nController::current_lang == i18nController::russian ? names.last() : names.first();
}

QString GUIController::thatComesFirst(const DetailController *part, Texts::TextLine heading) const
{
    const auto &texts = i18nController::i18nStrArray;
    const QString first = texts[heading] + '\n';
    if (part == game->rootDetail) return first + texts[Texts::TurnOver];
    const bool isWithinReach = !liesUnderneath(*part) || (part->comesOff() && isSeen(*part)); // a fore-end half below its barrels
    return isWithinReach ? first + nameOf(part) : andTurnOver(first + nameOf(part));
}

QString GUIController::andTurnOver(const QString &text) const { return text + '\n' + i18nController::i18nStrArray[Texts::TurnOver]; }

// One part names the other, and that one the first again: what must be held while another is moved no name can tell, nor what a
// butt is swung out for, and then back.
bool GUIController::goesRound(const DetailController *first)
{
    constexpr int Tries = 2; // at the same, before names do no more for him
    const Named now{first, game->phases()};
    const bool isRound = m_named.contains(now) && (m_named.last() != now || m_named.count(now) >= Tries);
    if (isRound) m_named.clear();
    m_named += now;
    return isRound;
}

// Still there once that is done, words would read like an order to do it again.
void GUIController::show(const Words &words)
{
    constexpr float ToNotice = 3, Letter = 0.04f; // s
    const QString why = asItLies(words(), *game);
    if (why != txtTutorHelp) setTutorString(why);
    m_words = words;
    m_readBy = why.isEmpty() ? 0 : scene->time() + ToNotice + Letter * float(why.size());
}

// Nothing is left of a text that only asks for that.
static QString onceTurned(const QString &why)
{
    const QString turn = '\n' + i18nController::i18nStrArray[Texts::TurnOver];
    if (!why.endsWith(turn)) return why;
    const QString rest = why.chopped(turn.size());
    return rest.contains('\n') ? rest : QString();
}

void GUIController::explain(const QString &why, const DetailController *about)
{
    constexpr float Home = 0.6f; // s: by then the slide that he drew and let go has run home
    const bool wasOver = game->rootDetail->flipped;
    if (!why.isEmpty()) m_explainedAt = scene->time();
    m_about = about;
    show([=, this, was = about ? about->phase() : 0, since = scene->time()]() mutable {
        if (about && !about->held && scene->time() < since + Home) was = about->phase();
        return about && about->phase() != was ? QString() : game->rootDetail->flipped != wasOver ? onceTurned(why) : why;
    });
}

// Whoever has paid is led on to the step's end; others read no more once they have done as they were told.
void GUIController::explainNext(int step, bool isAnswer, const QString &heading)
{
    constexpr float Often = 0.2f; // s: what is seen from that side costs too much time for each picture
    const QString first = isAnswer ? i18nController::i18nStrArray[Texts::ComesFirst] + '\n' : QString();
    m_explainedAt = scene->time();
    show([=, this, next = game->tutor->whatIsNext(step), lookedUp = scene->time(), wasOver = game->rootDetail->flipped]() mutable {
        if (scene->time() > lookedUp + Often) {
            lookedUp = scene->time();
            const bool isTurned = std::exchange(wasOver, game->rootDetail->flipped) != wasOver;
            const QString left = game->isDone(size_t(step)) ? QString() : game->tutor->whatIsNext(step);
            if (left != next) next = isTurned || !heading.isEmpty() ? left : QString();
        }
        return next.isEmpty() ? next : heading + (next.startsWith(first) ? next : first + next);
    });
    if (!isAnswer) m_readBy = std::numeric_limits<float>::infinity(); // nothing else says why the round goes on
}

// Whoever takes something off instead, or has fired, goes his own way.
void GUIController::explainFiring()
{
    const auto loose = [this] { return std::ranges::count_if(game->details, &DetailController::liesLoose); };
    show([this, loose, atFirst = loose()] {
        if (loose() != atFirst) return QString();
        std::set<int> todo{Texts::PressTrigger}; // the texts stand in their order
        for (const DetailController *part : std::as_const(game->details)) todo.insert(part->toFire());
        todo.erase(0);
        QStringList lines;
        for (int line : todo) lines += i18nController::i18nStrArray[line];
        if (!game->round) lines.last() = i18nController::firstSentence(lines.last()); // a launcher: the rest tells of rounds and magazines
        return lines.join(' ');
    });
}

// A penalty is seen as it is given, and whoever reads why does it right the next time. A step that came in its turn is paid for
// where something was done too early that belongs to a later one: that is named.
void GUIController::onPenalty(int step)
{
    emit changed();
    const QString outOfOrder = i18nController::i18nStrArray[Texts::StepOutOfOrder];
    if (const int leftOut = game->nextStep(); leftOut != step) return explainNext(leftOut, true, outOfOrder + '\n');
    const DetailController *early = tooEarlyFor(step);
    explain(early ? (outOfOrder + ":\n" + nameOf(early) + '\n' + inItsPlace(step, 1)).trimmed() : outOfOrder);
}

void GUIController::onTooEarly(const DetailController *part)
{
    game->say("  too early: " + part->objectName());
    const std::span before(game->steps()->rows.data(), size_t(game->nextStep()) + 1);
    const bool wasRight = std::ranges::any_of(before, [part](const StepRule &step) { return brought(step, part); }); // a pin that he has pushed out again
    const QString comesFirst = wasRight ? QString() : inItsPlace(game->nextStep(), 1);
    const QString words = (i18nController::i18nStrArray[Texts::TooEarly] + '\n' + nameOf(part) + '\n' + comesFirst).trimmed();
    const auto isUndone = [this, part] { return game->isAttaching() && part->comesOff() ? part->liesLoose() : part->phase() == part->firstPhase(); };
    m_explainedAt = scene->time();
    m_about = part;
    show([words, isUndone] { return isUndone() ? QString() : words; }); // though it has only begun to come off, and goes on
}

// The title above it says that a step was out of order.
void GUIController::onMistake(int step)
{
    const int leftOut = game->nextStep();
    const DetailController *early = leftOut == step ? tooEarlyFor(step) : nullptr;
    txtLeftOut = (early ? nameOf(early) + ".\n" : QString()) + inItsPlace(leftOut, 2);
}

const DetailController *GUIController::tooEarlyFor(int step) const
{
    const QList<Condition> &wants = game->steps()->rows[size_t(step)].wants;
    const auto early = std::ranges::find_if(wants, [](const Condition &c) { return !c.holds(); });
    return early == wants.end() ? nullptr : early->part;
}

// Of a step that is just now done, it is what the finger did last.
QString GUIController::inItsPlace(int step, int lines) const
{
    const QList<Condition> &about = game->steps()->rows[size_t(step)].about;
    const auto last = hold(about) ? std::ranges::find_if(about, [](const Condition &c) { return c.part->held; }) : about.end();
    const QString todo = !hold(about) ? game->tutor->leftOf(step).mid(0, lines).join('\n')
                       : last == about.end() ? QString()
                       : game->isDetaching() ? game->tutor->howToTakeOff(last->part) : game->tutor->howToPutOn(last->part);
    return todo.isEmpty() ? todo : i18nController::i18nStrArray[hold(about) ? Texts::HadToComeFirst : Texts::ComesFirst] + '\n' + asItLies(todo, *game);
}

void GUIController::showRateOfFire(int rate)
{
    constexpr int Most = 1849;
    m_rateSince = scene->time();
    rateOfFire = PrefsController::showRateOfFire ? std::min(rate, Most) : 0;
    emit changed();
}

void GUIController::onFrame()
{
    if (rateOfFire > 0 && scene->time() - m_rateSince >= 2) showRateOfFire(0);
    if (m_readBy == 0) return;
    if (scene->time() > m_readBy) return explain({});
    if (asItLies(m_words(), *game) != txtTutorHelp) show(m_words);
}

// --- the end menu ---

QString GUIController::inSeconds(float time) { return plain(time) + i18nController::text(Texts::SecondsSuffix); }

void GUIController::onWin()
{
    using Prefs = PrefsController;
    if (!resultPanel()) return emit changed();
    const auto type = game->gameMode == GameController::attaching ? Prefs::assembling
        : game->gameMode == GameController::detaching ? Prefs::disassembling : Prefs::disassembling_assembling;
    Prefs::WeaponPrefs &record = Prefs::GetCurrWeaponPrefs();
    const int pts = record.calcPtResult(result(), type);
    textPointsBig = QString::number(pts) + i18nController::text(Texts::PointsSuffix);
    imgMedal = Prefs::nameOf(record.calcMedalResult(pts, type));
    store().sync(); // another copy of the program may have been faster
    txtNewRecord = record.trySetResult(result(), type);
    targets.clear();
    for (const Prefs::Norm &norm : *record.normative.of(type))
        targets += QVariantMap{{"time", norm.time}, {"words", "< " + inSeconds(norm.time) + "\n> " + QString::number(norm.points) + i18nController::text(Texts::PointsSuffix)}};
    emit changed();
    for (const auto &[kind, code] : Prefs::kinds)
        if (txtNewRecord && kind == type) onNewBest(code);
}

// Taken apart, it wants to be put together, and the other way round. Who has learnt both knows it well enough for the clock.
QStringList GUIController::next() const
{
    if (game->gameState != GameController::win) return {};
    switch (game->gameMode) {
    case GameController::detaching:
    case GameController::tutorial_detach: return {"putTogether"};
    case GameController::attaching: return {"takeApart"};
    case GameController::tutorial_attach: return {"takeApart", "putTogether", "bothInOneRun"};
    default: return {};
    }
}

void GUIController::actionGoOn(const QString &what)
{
    const auto together = game->gameMode == GameController::tutorial_detach ? GameController::tutorial_attach : GameController::attaching;
    game->gameMode = what == "putTogether" ? together : what == "takeApart" ? GameController::detaching : GameController::detaching_attaching1;
    game->Replay();
    game->cameraCtrl->isFresh = true; // also for who had come nearer: other parts come first now
}
