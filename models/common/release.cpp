#include "release.h"

SCENE_TYPE(Release)
