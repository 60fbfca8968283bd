// The current model, turning on the table of the main menu.
#pragma once
#include "catalogue/prefscontroller.h"
#include "core/guicontroller.h"

class MainMenuAnimations : public QObject {
    Q_OBJECT
public:
    using QObject::QObject;
    void ChangeAnimation(PrefsController::CurrentWeapon weapon);
};
