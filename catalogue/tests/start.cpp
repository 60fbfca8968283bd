/*
 * Tests what a start of the program leaves behind: the store with its defaults, the settings taken
 * from an earlier run, and the chosen model. Language and UTC offset come from environment
 * variables, so one process can play many devices. The fixture has already started the program
 * once before a test begins.
 */
#include "freshstart.h"

using Start = FreshStart;

TEST_F(Start, WritesEverySettingWithItsDefault)
{
    // Keys and defaults are spelled out and not taken from Settings, so that a renamed key, which
    // would lose the users' stored value, fails here. runCounter is 1 because the fixture's start
    // has counted itself.
    const QVariantMap settings{{"currentWeapon", "ak"},
                               {"currentLeftPanelItem", 0},
                               {"runCounter", 1},
                               {"penaltyIsGameOver", 0},
                               {"showRateOfFire", 1},
                               {"shakeOnRecoil", 1},
                               {"vibrateOnFire", 0},
                               {"showShadows", 1},
                               {"useAccelCamera", 0},
                               {"useCameraLookToCenter", 1},
                               {"invertCameraMove", 1},
                               {"winDesktopForceTouchInput", 0},
                               {"oneFingerCameraMove", 1},
                               {"GPGLoggedIn", 0},
                               {"GameCenterLoggedIn", 0},
                               {"tableTextureID", 0},
                               {"audioVolume", 1.0},
                               {"sortReleaseOrder", 0},
                               {"xRayHiQuality", 1},
                               {"showFPS", 0},
                               {"targetFPS2", 9},
                               {"Glossiness", 1},
                               {"VSync", 0},
                               {"AntialiasingLevel", 0},
                               {"GlossLevel", 1},
                               {"WaterQualityLevel", 3}};
    for (const auto &[key, value] : settings.asKeyValueRange()) EXPECT_EQ(store().value(key), value) << key;
}

TEST_F(Start, TakesStoredSettings)
{
    // Puts the values into the store and starts again, as if an earlier run had left them.
    const auto start = [this](const QVariantMap &stored) {
        for (const auto &[key, value] : stored.asKeyValueRange()) store().setValue(key, value);
        restart();
    };
    // -1 counts as true, the start raises the counter from 4 to 5, and 3 is the index of 60 in
    // frameRates.
    start({{"currentWeapon", "_9a91"}, {"penaltyIsGameOver", -1}, {"audioVolume", 0.3}, {"runCounter", 4}, {"targetFPS2", 3}});
    EXPECT_EQ(Catalogue::current().name, "_9a91");
    EXPECT_TRUE(Settings::penaltyIsGameOver);
    EXPECT_EQ(Settings::volume, 0.3f);
    EXPECT_EQ(Settings::runCounter, 5);
    EXPECT_EQ(Settings::frameRateCap(), 60);
    // "loud" does not convert to a number, so the default 1 is read. 10 is one past the last index
    // and is clamped to 9, which is 240.
    start({{"currentWeapon", "AK"}, {"audioVolume", "loud"}, {"targetFPS2", 10}}); // what nobody can have chosen
    EXPECT_EQ(Catalogue::current().name, "ak");
    EXPECT_EQ(Settings::volume, 1);
    EXPECT_EQ(Settings::frameRateCap(), 240);
}

TEST_F(Start, HidesModelsWhereTheyAreRestricted)
{
    // For languages that are also spoken elsewhere, both limits are outside: for English 29 is
    // restricted, but 30 and -30 are not. An unknown offset compares as less than -30 and so does
    // not restrict them. Polish is restricted at 600 minutes as well, since its offset is not
    // asked.
    const struct {
        const char *language, *offset;
        bool isRestricted;
    } devices[] = {
        {"en_GB", "0", true},        {"en_GB", "-30", false},    {"en_GB", "30", false},   {"en_GB", "29", true},  {"en_US", "-300", false},
        {"pt_PT", "60", true},       {"pt_PT", "90", false},     {"pt_BR", "-180", false}, {"de_DE", "120", true}, {"de_DE", "150", false},
        {"nl_NL", "60", true},       {"fr_CA", "-300", false},   {"es_ES", "60", true},    {"pl_PL", "600", true}, {"uk_UA", "120", true},
        {"nb_NO", "60", true},       {"nn_NO", "60", true},      {"ru_RU", "60", false},   {"hu_HU", "60", false}, {"ja_JP", "540", false},
        {"en_GB", "unknown", false}, {"pl_PL", "unknown", true}, // no time zone
    };
    for (const auto &[language, offset, isRestricted] : devices) {
        qputenv("ARMOURER_LANGUAGE", language);
        qputenv("ARMOURER_UTC_OFFSET", offset);
        // The round before may have left PPSh41 chosen, so each round has to begin with a
        // restricted model.
        Catalogue::choose("ak");
        Startup::run();
        EXPECT_EQ(Startup::isRestrictedRegion(), isRestricted) << language << offset;
        EXPECT_EQ(Catalogue::current().name, isRestricted ? "PPSh41" : "ak") << language << offset;
        Catalogue::choose("mosin"); // shown everywhere
        Startup::run();
        EXPECT_EQ(Catalogue::current().name, "mosin");
    }
    qputenv("ARMOURER_LANGUAGE", "en_GB");
    // Without the variable the system's time zone counts. Its offset of 0 must not be taken for an
    // unknown one: it lies between -30 and 30, so English is restricted.
    qunsetenv("ARMOURER_UTC_OFFSET");
    qputenv("TZ", "UTC"); // UTC is a known time zone, too
    Startup::run();
    EXPECT_TRUE(Startup::isRestrictedRegion());
}
