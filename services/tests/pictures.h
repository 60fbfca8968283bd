#pragma once
#include "catalogue/prefscontroller.h"
#include "services/advertclient.h"
#include <QTemporaryDir>

// Gives adverts a picture of every model: empty files, since no test looks at them.
struct Pictures {
    Pictures() { Advert::folder = folder.path(); }
    void put() const
    {
        for (const auto &[weapon, record] : PrefsController::WeaponsPrefs)
            for (const char *ending : {"_icon.png", ".jpg"}) (void)QFile(folder.filePath(record.gunName + ending)).open(QFile::WriteOnly);
    }
    QTemporaryDir folder;
};
