#include "stage.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/textlines.h"
#include "core/modelscenes.h"
#include "engine/report.h"
#include <QTimer>

constexpr int PressSeen = 40; // ms until the button has shown that it was pressed

Stage::Stage()
{
    s_instance = this;
    GameController::leave = [this] { load("MainMenu"); };
}

Stage::~Stage()
{
    GameController::leave = [] {};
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
    const qsizetype known = reported().size();
    std::unique_ptr<Scene> scene = openModel(model);
    if (scene && scene->find<GUIController>())
        return show(name, std::move(scene));

    // The same fault is reported only once, so what the first attempt said is kept.
    static QHash<QString, QStringList> said;
    said[model] += reported().mid(known);
    faults = said[model];
    const Texts::TextLine line = modelFolder(model).isEmpty() ? Texts::NotThereYet : Texts::CouldNotOpen;
    const auto weapon = QMetaEnum::fromType<PrefsController::CurrentWeapon>().keyToValue(qPrintable(model));
    const QString known_as = weapon < 0 ? model : i18nController::GetWeaponPrefs(PrefsController::CurrentWeapon(weapon), 0);
    problem = i18nController::i18nStrArray[line].arg(known_as);
    emit problemChanged();
    show("MainMenu", nullptr);
}

void Stage::closeProblem()
{
    problem.clear();
    faults.clear();
    emit problemChanged();
}

// Whatever shows the old scene lets go of it before it is deleted.
void Stage::show(const QString &name, std::unique_ptr<Scene> scene)
{
    m_scene.swap(scene);
    gui = m_scene ? m_scene->find<GUIController>() : nullptr;
    rateOfFire = m_scene ? m_scene->find<RateOfFireCtrl>() : nullptr;
    frames = m_scene ? m_scene->find<FPSCtrl>() : nullptr;
    shown = name;
    loading.clear();
    emit loadingChanged();
    emit changed();
}
