#include "choosercontroller.h"
#include "catalogue/translation.h"
#include "catalogue/startup.h"
#include "mainmenucontroller.h"
#include "engine/folders.h"
#include <QFile>
#include <algorithm>

ModelChoice::ModelChoice(const Data::ModelRecord &record, MainMenuController *menu)
    : QObject(menu), weapon(record.weapon), releaseOrder(record.releaseOrder), name(record.name), title(record.title),
      isHero(record.isHero), m_menu(menu)
{
}

QUrl ModelChoice::icon() const
{
    const QString file = besideProgram("pictures/" + name + "_icon.png");
    return QFile::exists(file) ? QUrl::fromLocalFile(file) : QUrl();
}

void ModelChoice::choose() { m_menu->chooseModel(weapon); }

void ModelChoice::setCurrent(bool isCurrent)
{
    if (isCurrent == this->isCurrent) return;
    this->isCurrent = isCurrent;
    emit selectionChanged();
}

ChooserController::ChooserController(MainMenuController *menu) : QObject(menu), openKind(-1), m_menu(menu) {}

void ChooserController::listModels()
{
    for (const auto &[weapon, record] : Data::records) choices.push_back(new ModelChoice(record, m_menu));
    isRestricted = Startup::isRestrictedRegion;
}

void ChooserController::toggleKind(int type)
{
    if (type == openKind) { // a second tap on the open tab closes it
        m_menu->closeChooser();
        return;
    }
    openKind = type;
    using namespace Texts;
    static constexpr TextLine captions[] = {AssaultRifles, SubmachineGuns, MachineGuns, Rifles, Pistols, Revolvers, Shotguns, Launchers};
    caption = Translation::text(captions[type]);
    refresh();
    m_menu->onChooserOpened();
}

void ChooserController::close()
{
    openKind = -1;
    emit changed();
}

void ChooserController::refresh()
{
    if (openKind == -1) return;
    std::vector<ModelChoice *> shown;
    for (ModelChoice *button : choices) {
        const Data::ModelRecord &record = Data::recordOf(button->weapon);
        button->setCurrent(button->weapon == Data::currentWeapon);
        if (record.weaponType == openKind && !(Startup::isRestrictedRegion && record.isRestricted)) shown.push_back(button);
    }
    if (Data::sortReleaseOrder)
        std::stable_sort(shown.begin(), shown.end(), [](auto *a, auto *b) { return a->releaseOrder < b->releaseOrder; });
    shownChoices = QList<QObject *>(shown.begin(), shown.end());
    emit changed();
}

void ChooserController::sortByYear(bool isOn)
{
    Data::sortReleaseOrder = !isOn;
    Data::saveSettings();
    m_menu->clickIfOn(isOn);
    refresh();
}
