#pragma once
#include "engine/scene.h"

QString whyNoShot(const Scene &scene); // now, as a text for the user; empty: a pull at the trigger fires
