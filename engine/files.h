// Files that other programs may read, write and replace at any moment, some of them with bad intent.
#pragma once
#include <QByteArray>
#include <QString>
#include <optional>

namespace Files {
// Nothing when it is longer, can't be read, or is no plain file: a pipe never ends, and a link may lead anywhere.
std::optional<QByteArray> read(const QString &path, qint64 longest);

// Whole or not at all. It goes to a fresh file that then takes the name, so no link is ever followed.
enum Haste { Certain, Soon }; // certain: a power cut right after it changes nothing
bool write(const QString &path, const QByteArray &content, Haste haste = Certain);

QString fault(); // why the last of these calls failed, on this thread

QByteArray fingerprint(const QByteArray &content); // 64 letters

// Held by one program at a time. The system takes it back when that program ends, however it ends, so there is no
// guessing whether it still lives. The file itself stays.
class Lock {
public:
    enum Patience { Wait, DontWait };
    Lock(const QString &path, Patience patience);
    ~Lock();
    Lock(const Lock &) = delete;
    bool isTaken() const { return taken; } // by another one; a disk that knows no locks is free to all

private:
    int file = -1;
    bool taken = false;
};
}
