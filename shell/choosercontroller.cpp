#include "choosercontroller.h"
#include "engine/folders.h"
#include <QFile>
#include <algorithm>

void ChooserController::open(const QString &kind)
{
    openKind = kind;
    emit changed();
    if (kind.isEmpty()) return; // the models stay, and the user's place among them, until another kind is opened
    std::vector<const Catalogue::ModelEntry *> shown;
    for (const Catalogue::ModelEntry &entry : Catalogue::entries())
        if (entry.kind == openKind && !(isRestrictedRegion() && entry.isRestricted)) shown.push_back(&entry);
    if (Settings::sortByRelease) std::ranges::sort(shown, {}, &Catalogue::ModelEntry::releaseOrder);
    models.clear();
    for (const Catalogue::ModelEntry *entry : shown) {
        const QString picture = besideProgram("pictures/" + entry->name + "_icon.png"); // there is none before it is painted
        const QUrl icon = QFile::exists(picture) ? QUrl::fromLocalFile(picture) : QUrl();
        models += QVariantMap{{"name", entry->name}, {"title", entry->title()}, {"icon", icon}, {"isHero", entry->isHero}};
    }
    emit changed();
}

void ChooserController::sortByYear(bool isOn)
{
    Settings::sortByRelease = !isOn;
    open(openKind);
}
