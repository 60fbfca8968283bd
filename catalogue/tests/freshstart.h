#pragma once
#include "catalogue/init.h"
#include "catalogue/i18ncontroller.h"
#include "engine/report.h"
#include "engine/store.h"
#include <QTemporaryDir>
#include <gtest/gtest.h>
#include <ostream>

inline std::ostream &operator<<(std::ostream &out, const QString &text) { return out << '"' << qPrintable(text) << '"'; }

// The program as just installed, with a store of its own.
class FreshStart : public testing::Test {
protected:
    using P = PrefsController;

    FreshStart()
    {
        static const QTemporaryDir data;
        qputenv("ARMOURER_DATA", data.path().toUtf8());
        store().clear();
        qputenv("ARMOURER_LANGUAGE", "en_US");
        qputenv("ARMOURER_UTC_OFFSET", "-300");
        P::currentWeapon = P::ak;
        P::currentLeftPanelItem = P::prefs;
        P::runCounter = 0;
        P::penaltyIsGameOver = false;
        P::audioVolume = 1;
        restart();
    }

    void restart()
    {
        P::WeaponsPrefs.clear();
        P::loadPrefs();
    }
};
