// Values that the screens bind to. Their class has a signal changed().
#pragma once

// A value that the screens show: a stored one,
#define SHOWN(Type, name) \
    Q_PROPERTY(Type name MEMBER name NOTIFY changed) \
public: \
    Type name{};

// or one that is computed from the game.
#define COMPUTED(Type, name, value) \
    Q_PROPERTY(Type name READ name NOTIFY changed) \
public: \
    Type name() const { return value; }
