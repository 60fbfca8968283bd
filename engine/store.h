// Numbers and texts that outlive the program, kept under names in a text file with a line for each.
// The file lies in the folder named by ARMOURER_DATA, else where the system keeps such data. It begins with its own
// fingerprint, so that damage is noticed; store.txt.before, a second copy, then takes its place.
#pragma once
#include <QString>
#include <functional>

namespace Store {
// Which value stays when another copy of the program has saved one under the same key.
enum Wins {
    Later,
    First, // for defaults: nobody chose them
    Least, // for best times; 0 is none
};

bool has(const QString &key);

// The second value is the answer when the key is missing or holds something else.
int getInt(const QString &key, int otherwise = 0);
float getFloat(const QString &key, float otherwise = 0);
QString getText(const QString &key, const QString &otherwise = {});

// A change reaches the disk a moment later, together with its neighbours.
void setInt(const QString &key, int value, Wins wins = Later);
void setFloat(const QString &key, float value, Wins wins = Later);
void setText(const QString &key, const QString &value, Wins wins = Later);

// At once; afterwards the keys hold what has won. False: not yet, because the disk is full, or so slow that the window
// would stand still. It is tried on until it works.
bool save();
QString folder(); // where the file lies; other things that the program keeps lie there too
void reopen(); // saves, then reads the file again, wherever ARMOURER_DATA points now

// What the user has to know. Each is told once, and those from before anybody listened at once.
enum Trouble {
    NotSaved, // full or very slow disk, read-only folder: changes last until the program ends, or until a later save works
    Damaged,  // the file was, or it was empty; what could be read is still here
};
void listen(const std::function<void(Trouble)> &tell);
}
