#include "files.h"
#include <QCryptographicHash>
#include <QFile>
#include <QFileInfo>
#include <cerrno>
#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

std::optional<QByteArray> Files::read(const QString &path, qint64 longest)
{
    const int file = ::open(QFile::encodeName(path), O_RDONLY | O_NOFOLLOW | O_NONBLOCK | O_CLOEXEC);
    if (file < 0)
        return {};
    struct stat about;
    QFile plain;
    if (fstat(file, &about) == 0 && S_ISREG(about.st_mode) && about.st_size <= longest
        && plain.open(file, QIODevice::ReadOnly, QFile::AutoCloseHandle)) {
        const QByteArray content = plain.read(longest);
        if (plain.error() == QFile::NoError)
            return content;
    } else {
        ::close(file);
        errno = EINVAL;
    }
    return {};
}

static bool put(int file, const QByteArray &content)
{
    for (qsizetype at = 0; at < content.size();) {
        const ssize_t written = ::write(file, content.constData() + at, content.size() - at);
        if (written < 0 && errno != EINTR)
            return false;
        at += qMax<ssize_t>(written, 0);
    }
    return true;
}

// Not every disk can tell.
static bool isOnDisk(int file) { return fsync(file) == 0 || errno == EINVAL || errno == ENOSYS; }

bool Files::write(const QString &path, const QByteArray &content, Haste haste)
{
    const QByteArray name = QFile::encodeName(path), fresh = name + ".new";
    unlink(fresh); // by one that was killed here
    const int file = ::open(fresh, O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, 0666);
    if (file < 0)
        return false;
    const bool isWhole = put(file, content) && (haste == Soon || isOnDisk(file));
    const int fault = errno;
    if ((::close(file) == 0 && isWhole) && rename(fresh, name) == 0) {
        if (haste == Soon)
            return true;
        const int folder = ::open(QFile::encodeName(QFileInfo(path).path()), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
        fsync(folder); // the new name, too, has to outlive a power cut
        ::close(folder);
        return true;
    }
    const int last = isWhole ? errno : fault;
    unlink(fresh);
    errno = last;
    return false;
}

QString Files::fault() { return qt_error_string(errno); }

QByteArray Files::fingerprint(const QByteArray &content)
{
    return QCryptographicHash::hash(content, QCryptographicHash::Sha256).toHex();
}

// Earlier versions of the program delete the file when they are done: whoever waited for it then begins again.
Files::Lock::Lock(const QString &path, Patience patience)
{
    const QByteArray name = QFile::encodeName(path);
    const auto isStillThere = [&] {
        struct stat held, there;
        return fstat(file, &held) == 0 && stat(name, &there) == 0 && held.st_ino == there.st_ino && held.st_dev == there.st_dev;
    };
    for (;; ::close(file)) {
        file = ::open(name, O_RDWR | O_CREAT | O_NONBLOCK | O_CLOEXEC, 0666);
        if (file < 0)
            file = ::open(name, O_RDONLY | O_NONBLOCK | O_CLOEXEC); // another user's
        if (file < 0)
            return;
        int answer;
        do
            answer = flock(file, patience == Wait ? LOCK_EX : LOCK_EX | LOCK_NB);
        while (answer != 0 && errno == EINTR);
        taken = answer != 0 && errno == EWOULDBLOCK;
        if (answer != 0 || isStillThere())
            return;
    }
}

Files::Lock::~Lock()
{
    if (file < 0)
        return;
    flock(file, LOCK_UN); // for copies of this process, too
    ::close(file);
}
