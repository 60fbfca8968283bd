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
        qputenv("ARMOURER_DATA", m_data.path().toUtf8());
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
        std::destroy_at(&store());
        std::construct_at(&store(), m_data.filePath("store.db"));
        P::WeaponsPrefs.clear();
        P::loadPrefs();
    }

private:
    QTemporaryDir m_data;
};
