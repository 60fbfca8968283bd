/*
 * Offers the models of one kind as buttons and passes a tap on to the menu. onStart makes a button
 * for each record; RedrawPanel then picks from those same buttons by kind, region and order. The
 * buttons keep their own copy of isCurrent, so the panel must be redrawn after the current weapon
 * changes.
 */
#include "panelweaponchooser.h"
#include "catalogue/i18ncontroller.h"
#include "catalogue/init.h"
#include "mainmenuctrl.h"
#include "engine/folders.h"
#include <QFile>
#include <algorithm>

// The menu is the QObject parent and deletes the buttons; the lists of the chooser only point to
// them.
WeaponChooseBtn::WeaponChooseBtn(const PrefsController::WeaponPrefs &record, MainMenuCtrl *menu)
    : QObject(menu), weapon(record.weapon), gameReleaseOrder(record.gameReleaseOrder), gunName(record.gunName),
      description(record.description), isHero(record.isHero), MainMenuObj(menu)
{
}

QUrl WeaponChooseBtn::icon() const
{
    const QString file = besideProgram("pictures/" + gunName + "_icon.png");
    return QFile::exists(file) ? QUrl::fromLocalFile(file) : QUrl();
}

void WeaponChooseBtn::selectWeapon() { MainMenuObj->changeCurrentWeapon(weapon); }

void WeaponChooseBtn::select(bool isCurrent)
{
    // A redraw calls this for each button, and only those whose state changes need to signal.
    if (isCurrent == this->isCurrent) return;
    this->isCurrent = isCurrent;
    emit selectionChanged();
}

PanelWeaponChooser::PanelWeaponChooser(MainMenuCtrl *menu) : QObject(menu), currType(-1), MainMenuObj(menu) {}

void PanelWeaponChooser::onStart()
{
    for (const auto &[weapon, record] : PrefsController::WeaponsPrefs) btns.push_back(new WeaponChooseBtn(record, MainMenuObj));
    isRestricted = Init::isRestrictedRegion;
}

void PanelWeaponChooser::ShowPanel(int type)
{
    if (type == currType) { // a second tap on the open tab closes it
        MainMenuObj->OnWeaponChooserHide();
        return;
    }
    currType = type;
    using namespace Texts;
    // The kind is the index, so the order here must match the numbers of weaponType, and type must
    // lie between 0 and 7: 4 gives Pistols.
    static constexpr TextLine captions[] = {AssaultRifles, SubmachineGuns, MachineGuns, Rifles, Pistols, Revolvers, Shotguns, Launchers};
    caption = i18nController::text(captions[type]);
    RedrawPanel();
    MainMenuObj->OnWeaponChooserShow();
}

void PanelWeaponChooser::HidePanel()
{
    currType = -1;
    emit changed();
}

void PanelWeaponChooser::RedrawPanel()
{
    if (currType == -1) return;
    std::vector<WeaponChooseBtn *> shown;
    for (WeaponChooseBtn *button : btns) {
        const PrefsController::WeaponPrefs &record = PrefsController::GetCurrWeaponPrefs(button->weapon);
        button->select(button->weapon == PrefsController::currentWeapon);
        if (record.weaponType == currType && !(Init::isRestrictedRegion && record.isRestricted)) shown.push_back(button);
    }
    // A stable sort keeps models with the same release number in the catalogue's order.
    if (PrefsController::sortReleaseOrder)
        std::stable_sort(shown.begin(), shown.end(), [](auto *a, auto *b) { return a->gameReleaseOrder < b->gameReleaseOrder; });
    currBtns = QList<QObject *>(shown.begin(), shown.end());
    emit changed();
}

void PanelWeaponChooser::OnChronoOrderToggle(bool isOn)
{
    // The switch stands for the catalogue's order and the setting for the release order, hence the
    // negation.
    PrefsController::sortReleaseOrder = !isOn;
    PrefsController::saveCurrent();
    MainMenuObj->PlayClickSound(isOn);
    RedrawPanel();
}
