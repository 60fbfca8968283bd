#pragma once
#include "catalogue/textlines.h"
#include "core/gamecontroller.h"
#include <optional>

std::optional<Texts::TextLine> whyNoShot(const GameController &game); // now; nothing: a pull at the trigger fires
