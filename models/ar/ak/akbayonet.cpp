#include "akcontroller.h"

SCENE_TYPE(akBayonet)

bool akBayonet::canFit() const { return rifle()->ramrodObj->AttachedPhase != akRamrod::Sliding; }
