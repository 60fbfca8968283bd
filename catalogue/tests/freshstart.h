/*
 * Gives each test the program at its first start: a temporary folder, a fixed language and UTC
 * offset, and a store that restart() builds anew on the same file.
 */
#pragma once
#include "catalogue/catalogue.h"
#include "catalogue/settings.h"
#include "catalogue/startup.h"
#include "catalogue/translation.h"
#include "engine/report.h"
#include "engine/store.h"
#include <QTemporaryDir>
#include <gtest/gtest.h>
#include <ostream>

inline std::ostream &operator<<(std::ostream &out, const QString &text) { return out << '"' << qPrintable(text) << '"'; }

// The program as just installed, with a store of its own.
class FreshStart : public testing::Test {
protected:
    FreshStart()
    {
        qputenv("ARMOURER_DATA", m_data.path().toUtf8());
        qputenv("ARMOURER_LANGUAGE", "en_US");
        qputenv("ARMOURER_UTC_OFFSET", "-300");
        restart();
    }

    void restart()
    {
        // The old store must end before the new one is built in its place.
        std::destroy_at(&store());
        std::construct_at(&store(), m_data.filePath("store.db"));
        Startup::run();
    }

private:
    QTemporaryDir m_data;
};
