#include "catalogue/textlines.h"
#include "freshstart.h"
#include "engine/folders.h"
#include <QDir>

class LanguageTest : public testing::Test {
protected:
    ~LanguageTest()
    {
        Translation::folder = projectFile("resources");
        Translation::choose("en");
    }
    void write(const QString &name, const QByteArray &text)
    {
        Translation::folder = made.path();
        QDir(made.path()).mkpath(QFileInfo(name).path());
        QFile file(made.filePath(name));
        ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.write(text) == text.size());
    }
    QTemporaryDir made;
};

TEST_F(LanguageTest, SpeakTheLanguageOfTheSystem)
{
    const struct {
        const char *system, *language;
    } languages[] = {
        {"be_BY", "ru"}, {"uk_UA", "ru"}, {"ru_RU", "ru"}, {"en_US", "en"}, {"es_MX", "es"}, {"pt_BR", "pt"},
        {"pl_PL", "pl"}, {"de_AT", "de"}, {"it_IT", "it"}, {"fr_FR", "fr"}, {"zh_TW", "ch"}, {"zh_CN", "ch"},
        {"ja_JP", "ja"}, {"ko_KR", "ko"}, {"tr_TR", "tr"}, {"ar_EG", "ar"}, {"he_IL", "iw"}, {"cs_CZ", "cz"},
        {"af_ZA", "af"}, {"hu_HU", "hu"}, {"vi_VN", "vi"}, {"nl_NL", "en"},
    };
    const qsizetype faults = reported().size();
    std::map<QString, QString> settings;
    for (const auto &[system, language] : languages) {
        qputenv("ARMOURER_LANGUAGE", system);
        Translation::chooseSystemLanguage();
        EXPECT_EQ(Translation::current, language) << system;
        const auto first = settings.emplace(Translation::text(Texts::SettingsTab) + Translation::text(Texts::Version) +
                                                Translation::text(Texts::AchievementThreeGolds),
                                            language);
        EXPECT_EQ(first.first->second, language) << system << ": the table of another language";
    }
    qputenv("ARMOURER_LANGUAGE", "en_US");
    EXPECT_EQ(reported().mid(faults), QStringList()) << "every table is whole";
}

TEST_F(LanguageTest, NameAndDescribeEveryModel)
{
    const qsizetype faults = reported().size();
    for (const auto language : {"ru", "en"}) {
        Translation::choose(language);
        for (int model = 0; model < QMetaEnum::fromType<Catalogue::Model>().keyCount(); ++model) {
            EXPECT_NE(Translation::modelLine(Catalogue::Model(model), Translation::Title), "");
            Translation::modelLine(Catalogue::Model(model), Translation::DiagramPicture);
            EXPECT_NE(Translation::modelDescription(Catalogue::Model(model)), "");
        }
    }
    EXPECT_EQ(reported().mid(faults), QStringList());
}

TEST_F(LanguageTest, ShowWhatATableLacks)
{
    write("i18nStrings/es.txt", QByteArray("uno\\ndos\r\n").repeated(60).chopped(2));
    Translation::choose("es");
    EXPECT_EQ(Translation::table[59], "uno\ndos");
    EXPECT_EQ(Translation::table[60], "NONE");
    EXPECT_EQ(Translation::table[109], "NONE");
    EXPECT_TRUE(reported().last().contains("es.txt:61: OurPage ")) << reported().last();

    const qsizetype faults = reported().size();
    Translation::choose("de");
    Translation::choose("de");
    EXPECT_EQ(Translation::table[0], "NONE");
    ASSERT_EQ(reported().size(), faults + 1);
    EXPECT_TRUE(reported().last().contains("i18nStrings/de.txt: "));

    write("i18nStrings/fr.txt", QByteArray("un\n").repeated(200));
    Translation::choose("fr");
    EXPECT_EQ(Translation::table[109], "un");
}

TEST_F(LanguageTest, OfModelsAreRussianOrEnglish)
{
    write("WeaponPrefs/ru/ak.txt", "Имя\r\nvideo\r\n");
    write("WeaponPrefs/en/ak.txt", "Name\nvideo\ndiagram");
    write("WeaponTutors/en/a/ak.txt", "Push\\nand turn\r\nPull");
    write("WeaponTutors/en/d/ak.txt", "Pull");
    write("WeaponInfos/en/ak.txt", "Long .45\ntext\n");
    Translation::choose("es");
    const struct {
        QString got, wanted;
    } texts[] = {
        {Translation::modelLine(Catalogue::ak, Translation::Title), "Name"},
        {Translation::modelLine(Catalogue::ak, Translation::DiagramAddress), "diagram"},
        {Translation::modelLine(Catalogue::ak, Translation::DiagramPicture), "NONE"},
        {Translation::modelLine(Catalogue::vss, Translation::Title), "NONE"},
        {Translation::modelDescription(Catalogue::ak), "Long .\u2060"
                                                       "45\ntext\n"},
        {Translation::lessonText(Catalogue::ak, GameModes::tutorial_attach, 0), "Push\nand turn\r"},
        {Translation::lessonText(Catalogue::ak, GameModes::tutorial_attach, 1), "Pull"},
        {Translation::lessonText(Catalogue::ak, GameModes::tutorial_attach, 2), ""}, // after the last step
        {Translation::lessonText(Catalogue::ak, GameModes::tutorial_detach, 0), "Pull"},
        {Translation::lessonText(Catalogue::ak, GameModes::firing, 0), ""},
        {Translation::lessonText(Catalogue::vss, GameModes::tutorial_detach, 0), ""},
    };
    for (const auto &[got, wanted] : texts) EXPECT_EQ(got, wanted);
    Translation::choose("ru");
    EXPECT_EQ(Translation::modelLine(Catalogue::ak, Translation::Title), QStringLiteral("Имя"));
}
