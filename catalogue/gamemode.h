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

constexpr bool putsTogether(GameMode mode) { return mode == attaching || mode == tutorial_attach; }

inline QString nameOf(GameMode mode) { return QMetaEnum::fromType<GameMode>().valueToKey(mode); }

constexpr GameMode allModes[] = {attaching, detaching, detaching_attaching, firing, tutorial_attach, tutorial_detach};

inline std::optional<GameMode> modeCalled(const QString &name) // nothing: there is no such mode
{
    for (const GameMode mode : allModes)
        if (name == nameOf(mode)) return mode;
    return {};
}
}
