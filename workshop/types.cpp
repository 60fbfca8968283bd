// Tells which types a scene can use, and which fields each has. It reads that from the sources and their comments.
#include "commands.h"
#include "engine/folders.h"
#include <QDirIterator>
#include <QMap>
#include <QRegularExpression>
#include <QSet>
#include <algorithm>

namespace {

struct Field {
    QString name, takes, about;
};

struct Type {
    QString file, base;
    QStringList about; // the lines of its comment
    QList<Field> fields = {};
    QSet<QString> given = {}; // the fields that it sets itself, so that scenes need not
};

struct Types {
    QMap<QString, Type> all; // by C++ class or QML file
    QMap<QString, QString> names; // the names of those that scenes can use
};

void forEachFile(const char *folder, const QStringList &endings, const std::function<void(QFile &, const QString &name)> &read)
{
    const QDir project(projectFile(""));
    for (QDirIterator files(projectFile(folder), endings, QDir::Files, QDirIterator::Subdirectories); files.hasNext();)
        if (QFile file(files.next()); file.open(QIODevice::ReadOnly)) read(file, project.relativeFilePath(file.fileName()));
}

// The field that a line of a class or of a QML type declares. It has no name if the line declares none.
Field fieldIn(QString code)
{
    struct Form {
        Form(const char *code, const char *is) : code(code), is(is) {}
        QRegularExpression code;
        QString is;
    };
    static const Form forms[]{
        {R"(^SCENE_REQUIRED\((.+), (\w+)\)$)", R"(\2: required \1)"},
        {R"(^SCENE_OPTION\(([^,]+), (\w+), (.*)\)$)", R"(\2: \1 = \3)"},
        {R"(^SCENE_SIZE\((\w+), (.*)\)$)", R"(\1: number = \2)"},
        {R"(^SCENE_WHEN\((\w+), (\w+)\)$)", R"(\1: condition = \2)"},
        {R"(^SCENE_FRACTION\((\w+), .*)", R"(\1: condition or number)"},
        {R"(^SCENE_NEIGHBOUR(?:_IF_ANY)?\((.+), (\w+)\)$)", R"(\2: \1, found by itself)"},
        {R"(^SCENE_(?:VALUE|TELLS)\(([^,]+), (\w+),.*)", R"(\2: tells \1)"},
        {R"(^SCENE_STATES\((.+)\)$)", R"(states: \1)"},
        {R"(^SOUND_OPTION\((\w+)\)$)", R"(\1: sound = \1)"},
        {R"(^Q_PROPERTY\((\S+ \*?)(\w+) .*REQUIRED\)$)", R"(\2: required \1)"},
        {R"(^Q_PROPERTY\(\S+ (\w+) .*CONSTANT\)$)", R"(\1: )"}, // inherited, and of no use there
        {R"(^Q_PROPERTY\(QQmlListProperty<(\w+)> (\w+) .*)", R"(\2: [\1])"},
        {R"(^Q_PROPERTY\((\S+ \*?)(\w+) (?:MEMBER|.* WRITE) .*)", R"(\2: \1)"},
        {R"(^Q_PROPERTY\((\S+ \*?)(\w+) .*)", R"(\2: tells \1)"},
        {R"(^required property (\S+) (\w+).*)", R"(\2: required \1)"},
        {R"(^readonly property (\S+) (\w+).*)", R"(\2: tells \1)"},
        {R"(^(?:default )?property (\S+) (\w+)(?:: (.*))?$)", R"(\2: \1 = \3)"},
    };
    static const Form words[]{
        {R"( = ($|nullptr|.*[({]).*)", ""}, // no value, or one that says little
        {R"(\b(float|real|int)\b)", "number"},    {R"(\b(QString|string)\b)", "text"},
        {R"(\b(QVector3D|vector3d)\b)", "x,y,z"}, {R"(QList<(qreal|number)>|list<real>)", "[numbers]"},
        {R"(\bQVariantList\b)", "list"},          {R"(\bQQmlScriptString\b)", "[parts]"},
        {R"((?<=\d)f\b| ?\*(?=$|,))", ""},
    };
    const Form *form = std::ranges::find_if(forms, [&code](const Form &each) { return each.code.match(code).hasMatch(); });
    if (form == std::end(forms)) return {};
    code.replace(form->code, form->is);
    for (const Form &word : words) code.replace(word.code, word.is);
    return {code.section(": ", 0, 0), code.section(": ", 1).trimmed(), {}};
}

// Notes the class that a line of C++ makes known to scenes, if it does.
void makeKnown(const QString &code, Types &types)
{
    static const QRegularExpression form(R"-(^SCENE_TYPE\((\w+))-");
    if (const auto found = form.match(code); found.hasMatch()) types.names[found.captured(1)] = found.captured(1);
}

// The fields that a line of a QML type sets, without those of the objects within it.
QSet<QString> setIn(const QString &line)
{
    static const QRegularExpression form(R"-((?:^|[{;]) *([a-z]\w*):)-");
    QSet<QString> fields;
    if (line.startsWith("     ") || line.startsWith("    }")) return fields;
    for (auto each = form.globalMatch(line.startsWith(' ') ? line.section(" {", 0, 0) : line); each.hasNext();)
        fields += each.next().captured(1);
    return fields;
}

// Each type and field is told by the comment behind it or above it. The type after which the file is named is told by the comment
// at the file's top, too.
void readFile(QFile &file, const QString &path, Types &types)
{
    static const QRegularExpression beginsType(R"-(^(?:class (\w+).* : public )?([A-Z]\w+)\b.* \{)-");
    const bool isScene = path.endsWith(".qml");
    const QString own = QFileInfo(path).baseName();
    if (isScene) types.names[own] = own;
    Type *type = nullptr;
    bool isTop = true;
    QStringList atTop, above; // the comment at the top of the file, and the one above the current line
    for (const QString &line : QString::fromUtf8(file.readAll()).split('\n')) {
        const QString code = line.section("//", 0, 0).trimmed();
        if (line.contains("//") && !line.contains("// ---")) above += line.section("//", 1).mid(1);
        if (code.isEmpty() && line.contains("//")) continue;
        makeKnown(code, types);
        const bool isDirect = line.startsWith("    ") && !line.startsWith("     "); // not in an object or a function within the type
        const auto found = beginsType.match(line);
        const bool isBegun = isScene ? !type && found.hasMatch() : !found.captured(1).isEmpty(); // a scene's first object is its type
        if (isBegun) {
            const QString name = isScene ? own : found.captured(1);
            if (!name.compare(own, Qt::CaseInsensitive)) above = atTop + above;
            type = &(types.all[name] = {.file = path, .base = found.captured(2), .about = above});
        } else if (const Field field = fieldIn(code); type && isDirect && !field.name.isEmpty()) {
            type->fields.append({field.name, field.takes, above.join(' ')});
        }
        if (isScene && type) type->given += setIn(line);
        if (isTop && !type && atTop.isEmpty() && !line.contains("//")) atTop = above;
        isTop = isTop && (code.isEmpty() || code.startsWith('#'));
        above.clear();
    }
}

Types readTypes()
{
    Types types;
    const auto read = [&types](QFile &file, const QString &path) { readFile(file, path, types); };
    for (const char *folder : {"engine", "core", "game", "models"}) forEachFile(folder, {"*.h", "*.cpp"}, read);
    forEachFile("models/common", {"*.qml"}, read);
    return types;
}

// Where scenes use the type, with the text that stands there: the use of middle length.
QString usualUse(const QString &type)
{
    const QRegularExpression use(QString(R"-(^ *(?:\w+: )?%1 \{)-").arg(type), QRegularExpression::MultilineOption);
    QStringList uses;
    forEachFile("models", {"*.qml"}, [&](QFile &file, const QString &path) {
        const QString text = QString::fromUtf8(file.readAll());
        for (auto each = use.globalMatch(text); each.hasNext();) {
            const auto found = each.next();
            qsizetype end = found.capturedEnd();
            for (int open = 1; open > 0 && end < text.size(); ++end) open += (text[end] == '{') - (text[end] == '}');
            uses += path + ":\n" + text.sliced(found.capturedStart(), end - found.capturedStart()) + "\n";
        }
    });
    std::ranges::sort(uses, {}, &QString::size);
    return uses.value(uses.size() / 2);
}

} // namespace

int listTypes()
{
    const Types types = readTypes();
    QMap<QString, QStringList> folders;
    for (const auto &[type, name] : types.names.asKeyValueRange()) {
        QString at = type;
        while (types.all[at].about.isEmpty() && types.all.contains(at))
            at = types.all[at].base; // without a comment, it is what its base is
        const QString about = types.all[at].about.join(' ').section(QRegularExpression("[.:;]( |$)"), 0, 0);
        folders[QFileInfo(types.all[type].file).path()] += QString("    %1 %2").arg(name, -20).arg(about);
    }
    for (const auto &[folder, lines] : folders.asKeyValueRange()) printf("%s\n%s\n", qPrintable(folder), qPrintable(lines.join('\n')));
    return 0;
}

int describeType(const QString &name)
{
    const Types types = readTypes();
    const QString asked = types.names.key(name);
    if (asked.isEmpty()) return refuse("there is no type " + name + "; `workshop types` lists all");
    QSet<QString> given;
    for (QString at = asked; types.all.contains(at); at = types.all[at].base) {
        const Type &type = types.all[at];
        printf("%s, in %s\n    %s\n\n", qPrintable(types.names.value(at, at)), qPrintable(type.file),
               qPrintable(type.about.join("\n    ")));
        for (auto [field, takes, about] : type.fields) {
            if (takes.isEmpty()) given += field;
            if (given.contains(field)) continue;
            const QString kind = QRegularExpression("[A-Z]\\w+").match(takes).captured();
            takes.replace(kind, types.names.value(kind, kind));
            about.replace(QRegularExpression("(.{60,90}) (?=.{12})"), "\\1\n" + QString(40, ' '));
            if (takes.size() > 20 && !about.isEmpty()) about.prepend('\n' + QString(40, ' '));
            printf("  %-16s %-20s %s\n", qPrintable(field), qPrintable(takes), qPrintable(about));
        }
        given += type.given;
        printf("\n");
    }
    constexpr qsizetype Enough = 40; // lines; a frame can hold most of its weapon
    const QStringList use = usualUse(name).split('\n');
    printf("%s%s", qPrintable(use.mid(0, Enough).join('\n')), use.size() > Enough ? "\n    ...\n" : "");
    return 0;
}
