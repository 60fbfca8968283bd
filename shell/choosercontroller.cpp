#include "choosercontroller.h"
#include "catalogue/startup.h"
#include "mainmenucontroller.h"
#include "engine/folders.h"
#include <QFile>
#include <algorithm>

ModelChoice::ModelChoice(const Catalogue::ModelEntry &entry, MainMenuController *menu)
    : QObject(menu), model(entry.model), releaseOrder(entry.releaseOrder), name(entry.name), title(entry.title), isHero(entry.isHero),
      m_menu(menu)
{
}

QUrl ModelChoice::icon() const
{
    const QString file = besideProgram("pictures/" + name + "_icon.png");
    return QFile::exists(file) ? QUrl::fromLocalFile(file) : QUrl();
}

void ModelChoice::choose() { m_menu->chooseModel(model); }

void ModelChoice::setCurrent(bool isCurrent)
{
    if (isCurrent == this->isCurrent) return;
    this->isCurrent = isCurrent;
    emit selectionChanged();
}

ChooserController::ChooserController(MainMenuController *menu) : QObject(menu), m_menu(menu)
{
    for (const auto &[model, entry] : Catalogue::entries) choices.push_back(new ModelChoice(entry, menu));
    isRestricted = Startup::isRestrictedRegion;
}

void ChooserController::toggleKind(const QString &kind)
{
    if (kind == openKind) return m_menu->closeChooser(); // a second tap on the open tab
    openKind = kind;
    refresh();
    m_menu->onChooserOpened();
}

void ChooserController::close()
{
    openKind.clear();
    emit changed();
}

void ChooserController::refresh()
{
    if (openKind.isEmpty()) return;
    std::vector<ModelChoice *> shown;
    for (ModelChoice *choice : choices) {
        const Catalogue::ModelEntry &entry = Catalogue::entryOf(choice->model);
        choice->setCurrent(choice->model == Catalogue::currentModel);
        if (Catalogue::nameOf(entry.kind) == openKind && !(isRestricted && entry.isRestricted)) shown.push_back(choice);
    }
    if (Settings::sortByRelease)
        std::stable_sort(shown.begin(), shown.end(), [](auto *a, auto *b) { return a->releaseOrder < b->releaseOrder; });
    shownChoices = QList<QObject *>(shown.begin(), shown.end());
    emit changed();
}

void ChooserController::sortByYear(bool isOn)
{
    Settings::sortByRelease = !isOn;
    Settings::saveSettings();
    if (isOn) m_menu->click();
    refresh();
}
