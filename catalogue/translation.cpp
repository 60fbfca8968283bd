#include "translation.h"
#include "engine/device.h"
#include "engine/report.h"
#include <QFile>
#include <QRegularExpression>

static const QString missing = "NONE";

static QString pathOf(const QString &name) { return Translation::folder + '/' + name + ".txt"; }

static QString read(const QString &name, const QString &otherwise)
{
    QFile file(pathOf(name));
    if (!file.open(QIODevice::ReadOnly)) {
        report(file.fileName() + ": " + file.errorString() + "; write this text, the program shows \"" + otherwise + "\" in its place");
        return otherwise;
    }
    const QByteArray text = file.readAll();
    if (!text.isValidUtf8()) report(file.fileName() + ": not in UTF-8; save it in that encoding");
    return QString::fromUtf8(text);
}

static QString modelText(const char *folder, const QString &model, const QString &otherwise)
{
    return read(QString(folder).arg(Translation::isRussian() ? "ru" : "en") + '/' + model, otherwise);
}

void Translation::chooseSystemLanguage()
{
    // tables that are not called as Qt calls their language, or are read in place of one
    static const QMap<QLocale::Language, QString> calledOtherwise{
        {QLocale::Belarusian, "ru"}, {QLocale::Ukrainian, "ru"}, {QLocale::Chinese, "ch"}, {QLocale::Hebrew, "iw"}, {QLocale::Czech, "cz"}};
    const QLocale::Language language = Device::systemLanguage();
    const QString name = calledOtherwise.value(language, QLocale::languageToCode(language));
    choose(QFile::exists(pathOf("i18nStrings/" + name)) ? name : "en");
}

void Translation::choose(const QString &language)
{
    s_language = language;
    const QString name = "i18nStrings/" + language;
    QStringList lines = read(name, missing).split('\n');
    if (lines.last().isEmpty()) lines.removeLast(); // the file ends with a line's end
    for (size_t i = 0; i < s_table.size(); ++i) s_table[i] = lines.value(qsizetype(i), missing).replace("\\n", "\n").remove('\r');
    if (lines.first() != missing && lines.size() < Texts::Count)
        report(QString("%1:%2: write this line, and whatever follows it in the other languages").arg(pathOf(name)).arg(lines.size() + 1));
}

QString Translation::textAbout(Texts::TextLine line, const QString &name)
{
    constexpr QChar Isolate(0x2068), End(0x2069);
    return QString(text(line)).replace("%1", Isolate + name + End);
}

QString Translation::seconds(double time) { return QString::number(time, 'g', 7) + text(Texts::SecondsSuffix); }

QString Translation::points(qint64 count) { return QString::number(count) + text(Texts::PointsSuffix); }

QString Translation::modelLine(const QString &model, ModelLine line)
{
    return modelText("WeaponPrefs/%1", model, missing).split('\n').value(line, missing).remove('\r');
}

// A caliber such as .455 is not broken behind its point.
QString Translation::modelDescription(const QString &model)
{
    static const QRegularExpression point("(?<!\\d)\\.(?=\\d)");
    constexpr QChar Joiner(0x2060);
    return modelText("WeaponInfos/%1", model, {}).replace(point, QString('.') + Joiner);
}

QString Translation::lessonText(const QString &model, GameModes::GameMode mode, int index)
{
    if (!GameModes::isTutorial(mode)) return {};
    const char *folder = GameModes::putsTogether(mode) ? "WeaponTutors/%1/a" : "WeaponTutors/%1/d";
    const QStringList lines = modelText(folder, model, {}).split('\n');
    return lines.value(index).replace("\\n", "\n"); // after the last step there is none
}

QStringList Translation::partNames(const QString &model, const QString &id)
{
    static const QStringList table = read("partNames", {}).remove('\r').split('\n');
    QString name;
    for (const QChar letter : id) {
        if (letter.isUpper()) name += ' ';
        if (!letter.isDigit()) name += letter.toLower();
    }
    const QString english = name.left(1).toUpper() + name.mid(1);
    for (const QString &key : {model + '.' + id, id})
        for (const QString &line : table)
            if (line.startsWith(key + " = "))
                return {line.section(" = ", 2).isEmpty() ? english : line.section(" = ", 2), line.section(" = ", 1, 1)};
    if (!id.isEmpty()) report(pathOf("partNames") + ": " + id + " has no Russian name; add a line for it");
    return {english, english};
}
