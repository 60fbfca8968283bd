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
        EXPECT_EQ(Translation::language(), language) << system;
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
        for (const QString &model : Catalogue::names()) {
            EXPECT_NE(Translation::modelLine(model, Translation::Title), "");
            Translation::modelLine(model, Translation::DiagramPicture);
            EXPECT_NE(Translation::modelDescription(model), "");
        }
    }
    EXPECT_EQ(reported().mid(faults), QStringList());
}

TEST_F(LanguageTest, ShowWhatATableLacks)
{
    write("i18nStrings/es.txt", QByteArray("uno\\ndos\r\n").repeated(60).chopped(2));
    Translation::choose("es");
    EXPECT_EQ(Translation::text(Texts::TextLine(59)), "uno\ndos");
    EXPECT_EQ(Translation::text(Texts::TextLine(60)), "NONE");
    EXPECT_EQ(Translation::text(Texts::TextLine(109)), "NONE");
    EXPECT_TRUE(reported().last().contains("es.txt:61: ")) << reported().last();

    const qsizetype faults = reported().size();
    Translation::choose("de");
    Translation::choose("de");
    EXPECT_EQ(Translation::text(Texts::TextLine(0)), "NONE");
    ASSERT_EQ(reported().size(), faults + 1);
    EXPECT_TRUE(reported().last().contains("i18nStrings/de.txt: "));

    write("i18nStrings/fr.txt", QByteArray("un\n").repeated(200));
    Translation::choose("fr");
    EXPECT_EQ(Translation::text(Texts::TextLine(109)), "un");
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
        {Translation::modelLine("ak", Translation::Title), "Name"},
        {Translation::modelLine("ak", Translation::DiagramAddress), "diagram"},
        {Translation::modelLine("ak", Translation::DiagramPicture), "NONE"},
        {Translation::modelLine("vss", Translation::Title), "NONE"},
        {Translation::modelDescription("ak"), "Long .\u2060"
                                              "45\ntext\n"},
        {Translation::lessonText("ak", GameModes::tutorial_attach, 0), "Push\nand turn\r"},
        {Translation::lessonText("ak", GameModes::tutorial_attach, 1), "Pull"},
        {Translation::lessonText("ak", GameModes::tutorial_attach, 2), ""}, // after the last step
        {Translation::lessonText("ak", GameModes::tutorial_detach, 0), "Pull"},
        {Translation::lessonText("ak", GameModes::firing, 0), ""},
        {Translation::lessonText("vss", GameModes::tutorial_detach, 0), ""},
    };
    for (const auto &[got, wanted] : texts) EXPECT_EQ(got, wanted);
    Translation::choose("ru");
    EXPECT_EQ(Translation::modelLine("ak", Translation::Title), QStringLiteral("Имя"));
}
