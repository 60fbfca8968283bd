#include "choosercontroller.h"
#include "mainmenucontroller.h"
#include "engine/folders.h"
#include <QFile>
#include <algorithm>

ChooserController::ChooserController(MainMenuController *menu) : QObject(menu), m_menu(menu) {}

void ChooserController::choose(const QString &model) { m_menu->chooseModel(called<Catalogue::Model>(model).value()); }

void ChooserController::toggleKind(const QString &kind)
{
    if (kind == openKind) return m_menu->closeChooser(); // a second tap on the open tab
    openKind = kind;
    refresh();
    m_menu->showRow(MainMenuController::FirstRow);
}

void ChooserController::close()
{
    openKind.clear();
    emit changed();
}

void ChooserController::refresh()
{
    if (openKind.isEmpty()) return;
    std::vector<const Catalogue::ModelEntry *> shown;
    for (const auto &[model, entry] : Catalogue::entries)
        if (nameOf(entry.kind) == openKind && !(isRestrictedRegion() && entry.isRestricted)) shown.push_back(&entry);
    if (Settings::sortByRelease) std::ranges::sort(shown, {}, &Catalogue::ModelEntry::releaseOrder);
    models.clear();
    for (const Catalogue::ModelEntry *entry : shown) {
        const QString picture = besideProgram("pictures/" + entry->name + "_icon.png"); // there is none before it is painted
        const QUrl icon = QFile::exists(picture) ? QUrl::fromLocalFile(picture) : QUrl();
        models += QVariantMap{{"name", entry->name}, {"title", entry->title}, {"icon", icon}, {"isHero", entry->isHero}};
    }
    emit changed();
}

void ChooserController::sortByYear(bool isOn)
{
    Settings::sortByRelease = !isOn;
    Settings::saveSettings();
    if (isOn) m_menu->click();
    refresh();
}
