#pragma once
#include "names.h"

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
constexpr bool isTutorial(GameMode mode) { return mode > firing; }
constexpr bool putsTogether(GameMode mode) { return mode == attaching || mode == tutorial_attach; }
}
