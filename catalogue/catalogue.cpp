#include "catalogue.h"
#include "engine/report.h"
#include "engine/store.h"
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

static std::vector<Catalogue::ModelEntry> readEntries()
{
    std::vector<Catalogue::ModelEntry> entries;
    QFile file(projectFile("resources/models.txt"));
    if (!file.open(QIODevice::ReadOnly)) qFatal("%s is missing", qPrintable(file.fileName()));
    for (int number = 1; !file.atEnd(); ++number) {
        const QStringList row = QString::fromUtf8(file.readLine()).section('#', 0, 0).simplified().split(' ', Qt::SkipEmptyParts);
        const bool isNew = std::ranges::find(entries, row.value(Name), &Catalogue::ModelEntry::name) == entries.end();
        if (isNew && isWhole(row)) entries.emplace_back(row);
        else if (!row.isEmpty())
            report(QString("%1:%2: this row is not as its heading says, or its model has one above").arg(file.fileName()).arg(number));
    }
    if (entries.empty()) qFatal("%s lists no model", qPrintable(file.fileName()));
    return entries;
}

const std::vector<Catalogue::ModelEntry> &Catalogue::entries()
{
    static const std::vector<ModelEntry> entries = readEntries();
    return entries;
}

QStringList Catalogue::names()
{
    QStringList names;
    for (const ModelEntry &entry : entries()) names += entry.name;
    return names;
}

Catalogue::ModelEntry::ModelEntry(const QStringList &row)
    : kind(row[Kind]), releaseOrder(row[Release].toInt()), allGoldPoints(row[Points].toInt()), isHero(row.value(Badge) == "hero"),
      isRestricted(row.value(Badge) == "restricted")
{
    name = row[Name];
    for (const GameModes::GameMode mode : timedModes) { // the row has three times for each, from bronze to gold
        const auto timeFor = [&](Medal medal) { return row[Norms + 3 * mode + bronze - medal].toFloat(); };
        for (const Medal medal : {gold, silver, bronze}) // points are counted so that the gold time earns 1000
            norms[mode][medal] = {timeFor(medal), int(std::nearbyint(timeFor(gold) / timeFor(medal) * 1000))};
    }
}

QString Catalogue::ModelEntry::file(const QString &ending) const
{
    return projectFile(QString("models/%1/%2/%2.%3").arg(kind, name, ending));
}

QString Catalogue::ModelEntry::title() const { return Translation::modelLine(name, Translation::Title); }

const Catalogue::ModelEntry *Catalogue::find(const QString &model)
{
    const auto found = std::ranges::find(entries(), model, &ModelEntry::name);
    return found == entries().end() ? nullptr : &*found;
}

static const QString CurrentModel = "currentWeapon"; // in the store

const Catalogue::ModelEntry &Catalogue::current()
{
    for (const QString &name : {store().value(CurrentModel).toString(), QString("ak")})
        if (const ModelEntry *entry = find(name)) return *entry;
    return entries().front(); // those rows have a fault
}

void Catalogue::choose(const QString &model) { store().setValue(CurrentModel, model); }

int Catalogue::earnedPoints()
{
    int points = 0;
    for (const ModelEntry &entry : entries())
        for (const GameModes::GameMode mode : BestTimes::timedModes) points += entry.points(mode);
    return points;
}
