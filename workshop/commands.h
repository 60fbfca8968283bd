// The workshop's commands, each in a file of its own. Those that return an int return the program's exit code.
#pragma once
#include "engine/report.h"

constexpr float LessonPace = 0.05f; // of the hand that shows lessons, in units a tick: fairly fast, so that users need not wait

QStringList checkModel(const QString &model); // what is wrong with it, a sentence for each fault
int createModel(const QString &model);
int recordModel(const QString &model);
int playMonkey(const QString &model, int runs, int from); // a single run is told in detail
int tryFingers(const QString &model, int spots, const QString &only); // only: the part whose movements it tries; all if that is empty
int drawSheet(const QString &model, const QString &file);
int drawShot(const QString &model, const QString &file, const QString &part); // from near the part, if one is named
int takeStill(const QString &name, const QString &file, const QStringList &settings);
int printModel(const QString &model);
int listTypes();
int describeType(const QString &name);

inline int refuse(const QString &why) // the exit code of a command that cannot be carried out
{
    report(why);
    return 2;
}
