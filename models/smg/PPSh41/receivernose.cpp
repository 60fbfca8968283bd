#include "receivernose.h"

SCENE_TYPE(ReceiverNose)
