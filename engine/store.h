// Numbers and texts that outlive the program, kept under names in a text file with a line for each.
// The file lies in the folder named by ARMOURER_DATA, else where the system keeps such data.
#pragma once
#include <QString>

namespace Store {
bool has(const QString &key);

// The second value is the answer when the key is missing or holds something else.
int getInt(const QString &key, int otherwise = 0);
float getFloat(const QString &key, float otherwise = 0);
QString getText(const QString &key, const QString &otherwise = {});

// A change reaches the disk a moment later, together with its neighbours.
void setInt(const QString &key, int value);
void setFloat(const QString &key, float value);
void setText(const QString &key, const QString &value);

bool save();   // at once
QString folder(); // where the file lies; other things that the program keeps lie there too
void reopen(); // saves, then reads the file again, wherever ARMOURER_DATA points now
}
