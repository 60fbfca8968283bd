#include "catalogue.h"
#include "engine/report.h"
#include "translation.h"
#include <QFile>
#include <QRegularExpression>

// A row of resources/models.txt, in words.
enum Column { Name, Kind, Release, Norms, Points = Norms + 9, Badge };

static bool isWhole(const QStringList &row)
{
    const auto isNumber = [](const QString &word) { return word.toInt() > 0; };
    if (row.value(Name).contains(QRegularExpression("\\W"))) return false; // its files have this name, too
    if (row.size() <= Points || !std::ranges::all_of(row.sliced(Release, Badge - Release), isNumber)) return false;
    for (int time = Norms; time < Points; time += 3) // no better medal allows more time
        if (row[time].toInt() < row[time + 1].toInt() || row[time + 1].toInt() < row[time + 2].toInt()) return false;
    return QStringList{"", "hero", "restricted"}.contains(row.mid(Badge).join(' '));
}

static const QList<QStringList> &rows()
{
    static const QList<QStringList> rows = [] {
        QList<QStringList> rows;
        QFile file(projectFile("resources/models.txt"));
        if (!file.open(QIODevice::ReadOnly)) qFatal("%s is missing", qPrintable(file.fileName()));
        for (int number = 1; !file.atEnd(); ++number) {
            const QStringList row = QString::fromUtf8(file.readLine()).section('#', 0, 0).simplified().split(' ', Qt::SkipEmptyParts);
            const auto isSame = [&row](const QStringList &above) { return above[Name] == row[Name]; };
            if (isWhole(row) && std::ranges::none_of(rows, isSame)) rows += row;
            else if (!row.isEmpty())
                report(QString("%1:%2: this row is not as its heading says, or its model has one above").arg(file.fileName()).arg(number));
        }
        if (rows.isEmpty()) qFatal("%s lists no model", qPrintable(file.fileName()));
        return rows;
    }();
    return rows;
}

QStringList Catalogue::names()
{
    QStringList names;
    for (const QStringList &row : rows()) names += row[Name];
    return names;
}

Catalogue::ModelEntry::ModelEntry(const QStringList &row)
    : kind(row[Kind]), releaseOrder(row[Release].toInt()), allGoldPoints(row[Points].toInt()), isHero(row.value(Badge) == "hero"),
      isRestricted(row.value(Badge) == "restricted"), title(Translation::modelLine(row[Name], Translation::Title)),
      videoAddress(Translation::modelLine(row[Name], Translation::VideoAddress))
{
    name = row[Name];
    for (const GameModes::GameMode mode : timedModes) { // the row has three times for each, from bronze to gold
        const auto timeFor = [&](Medal medal) { return row[Norms + 3 * mode + bronze - medal].toFloat(); };
        for (const Medal medal : {gold, silver, bronze}) // points are counted so that the gold time earns 1000
            norms[mode][medal] = {timeFor(medal), int(std::nearbyint(timeFor(gold) / timeFor(medal) * 1000))};
    }
    readStoredTimes();
}

QString Catalogue::ModelEntry::file(const QString &ending) const
{
    return projectFile(QString("models/%1/%2/%2.%3").arg(kind, name, ending));
}

Catalogue::ModelEntry *Catalogue::find(const QString &model)
{
    const auto found = std::ranges::find(entries, model, &ModelEntry::name);
    return found == entries.end() ? nullptr : &*found;
}

int Catalogue::earnedPoints()
{
    int points = 0;
    for (const ModelEntry &entry : entries)
        for (const GameModes::GameMode mode : BestTimes::timedModes) points += entry.points(mode);
    return points;
}

void Catalogue::fillCatalogue()
{
    for (const QStringList &row : rows()) entries.emplace_back(row);
}
