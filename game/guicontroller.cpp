#include "guicontroller.h"
#include "catalogue/settings.h"

SCENE_TYPE(GUIController)

void GUIController::onSceneStart()
{
    connect(game, &Game::showsText, this, &GUIController::showText);
    connect(game, &Game::movedInVain, this, &GUIController::explain);
    connect(game, &Game::firesAt, this, &GUIController::showRateOfFire);
}

// --- while the game runs ---

void GUIController::onStartGame()
{
    rateOfFire = 0;
    showTask({});
    emit timerChanged();
}

void GUIController::showTask(const QString &line)
{
    m_task = line;
    backToTask();
}

void GUIController::showTooEarly(const Mover *part)
{
    showText(Translation::textAbout(Texts::TooEarly, Translation::partName(scene->name(), part->objectName())) + '\n' + m_task);
}

void GUIController::showText(const QString &shown)
{
    text = shown;
    emit changed();
}

// In firing mode, and in a lesson that asks for this part, unless it has come as far as the lesson wants it for now.
void GUIController::explain(const Detail *part, Texts::TextLine why)
{
    const auto *asked = game->tutorial->movement();
    const bool isAskedFor = asked && (asked->taken == part || asked->taken->handsTo == part) && !asked->isDone();
    const auto isOnSafe = [](const Detail *each) { return each->whyNoShot() == Texts::SafetyIsOn; };
    const bool isBySafety = why == Texts::ActionIsLocked && std::ranges::any_of(game->parts.details, isOnSafe);
    if (game->isFiring() || isAskedFor) showText(Translation::text(isBySafety ? Texts::SafetyHoldsIt : why));
}

void GUIController::showRateOfFire(int rate)
{
    constexpr int Most = 1849; // what is measured varies a little, and the fastest weapon fires 1800
    constexpr float Shown = 2; // s
    rateOfFire = Settings::showRateOfFire ? std::min(rate, Most) : 0;
    emit changed();
    if (rate > 0) scene->callLater(this, "hideRate", Shown, [this] { showRateOfFire(0); });
}

// --- the end menu ---

void GUIController::showResult(const BestTimes &model, bool isRecord)
{
    isNewRecord = isRecord;
    const int earned = model.pointsFor(game->total(), game->gameMode());
    points = Translation::points(earned);
    medal = nameOf(model.medalFor(earned, game->gameMode()));
    targets.clear();
    for (const BestTimes::Norm &norm : model.norms[game->gameMode()])
        targets += "< " + Translation::seconds(norm.time) + "\n> " + Translation::points(norm.points);
    emit changed();
}
