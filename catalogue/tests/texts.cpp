#include "catalogue/textlines.h"
#include "freshstart.h"
#include "engine/folders.h"
#include <QDir>

using I = i18nController;
using P = PrefsController;

class LanguageTest : public testing::Test {
protected:
    ~LanguageTest()
    {
        I::folder = resource("resources");
        I::choose(I::english);
    }
    void write(const QString &name, const QByteArray &text)
    {
        I::folder = made.path();
        QDir(made.path()).mkpath(QFileInfo(name).path());
        QFile file(made.filePath(name));
        ASSERT_TRUE(file.open(QIODevice::WriteOnly) && file.write(text) == text.size());
    }
    QTemporaryDir made;
};

TEST_F(LanguageTest, SpeakTheLanguageOfTheSystem)
{
    const struct {
        const char *system;
        I::Language language;
    } languages[] = {
        {"be_BY", I::russian},    {"uk_UA", I::russian}, {"ru_RU", I::russian},  {"en_US", I::english},   {"es_MX", I::spanish},
        {"pt_BR", I::portugese},  {"pl_PL", I::polish},  {"de_AT", I::german},   {"it_IT", I::italian},   {"fr_FR", I::french},
        {"zh_TW", I::chinese},    {"zh_CN", I::chinese}, {"ja_JP", I::japanese}, {"ko_KR", I::korean},    {"tr_TR", I::turkish},
        {"ar_EG", I::arabic},     {"he_IL", I::hebrew},  {"cs_CZ", I::czech},    {"af_ZA", I::afrikaans}, {"hu_HU", I::hungarian},
        {"vi_VN", I::vietnamese}, {"nl_NL", I::english},
    };
    const qsizetype faults = reported().size();
    std::map<QString, I::Language> settings;
    for (const auto &[system, language] : languages) {
        qputenv("ARMOURER_LANGUAGE", system);
        I::AutoChooseLang();
        EXPECT_EQ(I::current_lang, language) << system;
        const auto first =
            settings.emplace(I::text(Texts::SettingsTab) + I::text(Texts::Version) + I::text(Texts::AchievementThreeGolds), language);
        EXPECT_EQ(first.first->second, language) << system << ": the table of another language";
    }
    qputenv("ARMOURER_LANGUAGE", "en_US");
    EXPECT_EQ(reported().mid(faults), QStringList()) << "every table is whole";
}

TEST_F(LanguageTest, NameAndDescribeEveryModel)
{
    const qsizetype faults = reported().size();
    for (const auto language : {I::russian, I::english}) {
        I::choose(language);
        for (int weapon = 0; weapon < QMetaEnum::fromType<P::CurrentWeapon>().keyCount(); ++weapon) {
            EXPECT_NE(I::GetWeaponPrefs(P::CurrentWeapon(weapon), 0), "");
            I::GetWeaponPrefs(P::CurrentWeapon(weapon), 3);
            EXPECT_NE(I::GetWeaponInfos(P::CurrentWeapon(weapon)), "");
        }
    }
    EXPECT_EQ(reported().mid(faults), QStringList());
}

TEST_F(LanguageTest, ShowWhatATableLacks)
{
    write("i18nStrings/es.txt", QByteArray("uno\\ndos\r\n").repeated(60).chopped(2));
    I::choose(I::spanish);
    EXPECT_EQ(I::i18nStrArray[59], "uno\ndos");
    EXPECT_EQ(I::i18nStrArray[60], "NONE");
    EXPECT_EQ(I::i18nStrArray[109], "NONE");
    EXPECT_TRUE(reported().last().contains("es.txt:61: OurPage ")) << reported().last();

    const qsizetype faults = reported().size();
    I::choose(I::german);
    I::choose(I::german);
    EXPECT_EQ(I::i18nStrArray[0], "NONE");
    ASSERT_EQ(reported().size(), faults + 1);
    EXPECT_TRUE(reported().last().contains("i18nStrings/de.txt: "));

    write("i18nStrings/fr.txt", QByteArray("un\n").repeated(200));
    I::choose(I::french);
    EXPECT_EQ(I::i18nStrArray[109], "un");
}

TEST_F(LanguageTest, OfModelsAreRussianOrEnglish)
{
    write("WeaponPrefs/ru/ak.txt", "Имя\r\nvideo\r\n");
    write("WeaponPrefs/en/ak.txt", "Name\nvideo\ndiagram");
    write("WeaponTutors/en/a/ak.txt", "Push\\nand turn\r\nPull");
    write("WeaponTutors/en/d/ak.txt", "Pull");
    write("WeaponInfos/en/ak.txt", "Long\ntext\n");
    I::choose(I::spanish);
    const struct {
        QString got, wanted;
    } texts[] = {
        {I::GetWeaponPrefs(P::ak, 0), "Name"},
        {I::GetWeaponPrefs(P::ak, 2), "diagram"},
        {I::GetWeaponPrefs(P::ak, 3), "NONE"},
        {I::GetWeaponPrefs(P::vss, 0), "NONE"},
        {I::GetWeaponInfos(P::ak), "Long\ntext\n"},
        {I::GetWeaponTutors(P::ak, GameModes::tutorial_attach, 0), "Push\nand turn\r"},
        {I::GetWeaponTutors(P::ak, GameModes::tutorial_attach, 1), "Pull"},
        {I::GetWeaponTutors(P::ak, GameModes::tutorial_attach, 2), ""}, // after the last step
        {I::GetWeaponTutors(P::ak, GameModes::tutorial_detach, 0), "Pull"},
        {I::GetWeaponTutors(P::ak, GameModes::firing, 0), ""},
        {I::GetWeaponTutors(P::vss, GameModes::tutorial_detach, 0), ""},
    };
    for (const auto &[got, wanted] : texts) EXPECT_EQ(got, wanted);
    I::choose(I::russian);
    EXPECT_EQ(I::GetWeaponPrefs(P::ak, 0), QStringLiteral("Имя"));
}
