/*
 * Switches between the menu, a model's game and a diagram. load waits a moment and calls open,
 * which builds the scene and gives it to show; if that fails, it tells the user and shows the
 * menu. Problems wait in a queue, from which closeProblem takes the next one.
 */
#include "stage.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "catalogue/modelscenes.h"
#include "catalogue/textlines.h"
#include "engine/report.h"
#include "engine/store.h"
#include "services/adscontroller.h"
#include "services/scoresyncctrl.h"
#include <QDir>
#include <QTimer>

constexpr int PressSeen = 40; // ms until the button has shown that it was pressed

Stage::Stage()
{
    s_instance = this;
    GameController::leave = [this] { load("MainMenu"); };
    GUIController::onNewBest = [this](const QString &kind) {
        checkStore();
        ScoreSyncCtrl::trySendLeaderboards(kind);
    };
    checkStore();
    if (store().wasDamaged) tell(i18nController::text(Texts::ResultsDamaged));
}

void Stage::checkStore()
{
    if (!store().isSaved()) tell(i18nController::about(Texts::ResultsNotSaved, QDir::toNativeSeparators(dataFolder())));
}

Stage::~Stage()
{
    // The callbacks are static and hold this object, so they must be replaced before it is gone.
    GameController::leave = [] {};
    GUIController::onNewBest = [](const QString &) {};
    s_instance = nullptr;
}

void Stage::load(const QString &name)
{
    if (!loading.isEmpty())
        return; // a second tap changes nothing
    loading = name;
    emit loadingChanged();
    QTimer::singleShot(PressSeen, this, [this, name] { open(name); });
}

void Stage::open(const QString &name)
{
    static const QString ending = "_game";
    if (!name.endsWith(ending))
        return show(name, nullptr);
    const QString model = name.chopped(ending.size());
    // The reports made before this attempt are counted, so that mid(known) gives only the new
    // ones: with 3 before and 5 after, the last two.
    const qsizetype known = reported().size();
    std::unique_ptr<Scene> scene = openModel(model);
    if (scene && scene->find<GUIController>())
        return show(name, std::move(scene));

    // The same fault is reported only once, so what the first attempt said is kept.
    static QHash<QString, QStringList> said;
    said[model] += reported().mid(known);
    const bool isMissing = modelFolder(model).isEmpty();
    // keyToValue gives -1 for a name that is not in the enum; the title is then the model's plain
    // name.
    const int weapon = QMetaEnum::fromType<PrefsController::CurrentWeapon>().keyToValue(qPrintable(model));
    const QString title = weapon < 0 ? model : i18nController::GetWeaponPrefs(PrefsController::CurrentWeapon(weapon), 0);
    tell(i18nController::about(isMissing ? Texts::NotThereYet : Texts::CouldNotOpen, title), isMissing ? QStringList() : said[model]);
    AdsController::SetBannerVisibility(true); // as the menu has it
    show("MainMenu", nullptr);
}

void Stage::tell(const QString &problem, const QStringList &faults)
{
    m_untold.append({problem, faults});
    // A message that is still open stays, and the new one waits until closeProblem is called.
    if (this->problem.isEmpty())
        closeProblem();
}

void Stage::closeProblem()
{
    std::tie(problem, faults) = m_untold.isEmpty() ? std::pair<QString, QStringList>() : m_untold.takeFirst();
    emit problemChanged();
}

// Whatever shows the old scene lets go of it before it is deleted.
void Stage::show(const QString &name, std::unique_ptr<Scene> scene)
{
    // After the swap the parameter owns the old scene, which therefore lives until this method
    // returns, after changed was emitted.
    m_scene.swap(scene);
    gui = m_scene ? m_scene->find<GUIController>() : nullptr;
    shown = name;
    loading.clear();
    emit loadingChanged();
    emit changed();
}
