#pragma once
#include <QMetaEnum>
#include <optional>

// The modes of a game. Users and tools write them by these names.
namespace GameModes {
Q_NAMESPACE
enum GameMode {
    attaching,
    detaching,
    detaching_attaching, // both in one run, which begins with taking apart
    firing,
    tutorial_attach,
    tutorial_detach,
};
Q_ENUM_NS(GameMode)

constexpr bool isTimed(GameMode mode) { return mode < firing; }
constexpr bool putsTogether(GameMode mode) { return mode == attaching || mode == tutorial_attach; }

inline QString nameOf(GameMode mode) { return QMetaEnum::fromType<GameMode>().valueToKey(mode); }

inline QString allModes() // their names
{
    QStringList names;
    const auto known = QMetaEnum::fromType<GameMode>();
    for (int i = 0; i < known.keyCount(); ++i) names += known.key(i);
    return names.join(", ");
}

inline std::optional<GameMode> modeCalled(const QString &name) // nothing: there is no such mode
{
    bool isKnown = false;
    const int mode = QMetaEnum::fromType<GameMode>().keyToValue(qPrintable(name), &isKnown);
    return isKnown ? std::optional(GameMode(mode)) : std::nullopt;
}
}
