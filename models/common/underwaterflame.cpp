#include "underwaterflame.h"
#include "core/gamecontroller.h"

SCENE_TYPE(UnderwaterFlame)

void UnderwaterFlame::Fire()
{
    flashType = game->waterLevel ? Silencer : Default;
    FlameEmmiter::Fire();
}
