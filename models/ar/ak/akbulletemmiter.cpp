#include "akcontroller.h"

SCENE_TYPE(akBulletEmmiter)

void akBulletEmmiter::throwBack() { ak()->slideObj->Fire(); }
void akBulletEmmiter::onRimPassed() { ak()->boltObj->Extract(); }
