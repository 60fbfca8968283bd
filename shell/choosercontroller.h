// The model chooser: shows the models of one kind at a time, by year or by release.
#pragma once
#include "catalogue/catalogue.h"
#include "catalogue/settings.h"
#include "catalogue/startup.h"
#include "engine/shown.h"

class ChooserController : public QObject {
    Q_OBJECT
    SHOWN(QString, openKind) // that of Catalogue::ModelEntry; empty while closed
    SHOWN(QVariantList, models) // of the open kind, in the order in which they are shown: { name, title, icon, isHero }
    COMPUTED(QString, chosen, Catalogue::current().name) // the name of the current model
    COMPUTED(bool, isRestrictedRegion, Startup::isRestrictedRegion())
    // The catalogue lists the models by the year of the weapon; a release is that of the model in this program.
    COMPUTED(bool, isSortedByYear, !Settings::sortByRelease)
public:
    using QObject::QObject;
    void open(const QString &kind); // "": closes
    Q_INVOKABLE void sortByYear(bool isOn);
signals:
    void changed();
};
