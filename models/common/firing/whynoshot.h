#pragma once
#include "core/gamecontroller.h"

QString whyNoShot(const GameController &game); // now, as a text for the user; empty: a pull at the trigger fires
