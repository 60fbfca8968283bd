#include "gaspiston.h"

SCENE_TYPE(GasPiston)
