#include "mainmenuanimations.h"

void MainMenuAnimations::ChangeAnimation(PrefsController::CurrentWeapon) {}
