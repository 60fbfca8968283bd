#include "barrel.h"

SCENE_TYPE(Barrel)
