/*
 * Offers the interface's texts to QML under the names of the TextLine enum, plus the current
 * language's name.
 */
#include "texttable.h"
#include "catalogue/translation.h"

TextTable::TextTable(QObject *parent) : QQmlPropertyMap(this, parent) { refresh(); }

void TextTable::refresh()
{
    const QMetaEnum lines = QMetaEnum::fromType<Texts::TextLine>();
    QVariantHash texts{{"language", QMetaEnum::fromType<Translation::Language>().valueToKey(Translation::current)}};
    for (int i = 0; i < lines.keyCount(); ++i) {
        QString name = lines.key(i);
        name[0] = name[0].toLower(); // QML properties begin with a small letter
        // The table is indexed by the enum's value, not by the position i of its key.
        texts[name] = Translation::table[size_t(lines.value(i))];
    }
    insert(texts);
}
