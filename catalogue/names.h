// The names of an enum's values, by which users write them, and files and QML know them.
#pragma once
#include <QMetaEnum>
#include <optional>

template <class Enum>
requires std::is_enum_v<Enum> QString nameOf(Enum value) { return QMetaEnum::fromType<Enum>().valueToKey(value); }

template <class Enum> QStringList allNames()
{
    const auto known = QMetaEnum::fromType<Enum>();
    QStringList names;
    for (int i = 0; i < known.keyCount(); ++i) names += known.key(i);
    return names;
}

template <class Enum> std::optional<Enum> called(const QString &name) // nothing: none is called so
{
    bool isKnown = false;
    const int value = QMetaEnum::fromType<Enum>().keyToValue(name.toLatin1(), &isKnown);
    return isKnown ? std::optional(Enum(value)) : std::nullopt;
}
