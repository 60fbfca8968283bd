#include "prefscontroller.h"
#include "engine/store.h"
#include <variant>

namespace {
using P = PrefsController;

struct Setting {
    const char *key;
    std::variant<bool *, int *, float *, P::CurrentWeapon *, P::CurrentLeftPanelItem *> field;
};
#define SETTING(field) {#field, &P::field}

// The fields start with their defaults.
const Setting settings[] = {
    SETTING(currentWeapon),
    SETTING(currentLeftPanelItem),
    SETTING(runCounter),
    SETTING(penaltyIsGameOver),
    SETTING(showRateOfFire),
    SETTING(shakeOnRecoil),
    SETTING(vibrateOnFire),
    SETTING(showShadows),
    SETTING(useAccelCamera),
    SETTING(useCameraLookToCenter),
    SETTING(invertCameraMove),
    SETTING(winDesktopForceTouchInput),
    SETTING(oneFingerCameraMove),
    SETTING(GPGLoggedIn),
    SETTING(GameCenterLoggedIn),
    SETTING(tableTextureID),
    SETTING(audioVolume),
    SETTING(sortReleaseOrder),
    SETTING(xRayHiQuality),
    SETTING(showFPS),
    SETTING(targetFPS2),
    SETTING(Glossiness),
    SETTING(VSync),
    SETTING(AntialiasingLevel),
    SETTING(GlossLevel),
    SETTING(WaterQualityLevel),
};

void load(const QString &key, bool &field) { field = Store::getInt(key, field); }
void load(const QString &key, int &field) { field = Store::getInt(key, field); }
void load(const QString &key, float &field) { field = Store::getFloat(key, field); }

// A stored name or number that means nothing here leaves the field as it is.
template<class Enum> void load(const QString &, Enum &field, int value)
{
    if (QMetaEnum::fromType<Enum>().valueToKey(value))
        field = Enum(value);
}
void load(const QString &key, P::CurrentWeapon &weapon)
{
    load(key, weapon, QMetaEnum::fromType<P::CurrentWeapon>().keyToValue(Store::getText(key).toUtf8()));
}
void load(const QString &key, P::CurrentLeftPanelItem &panel) { load(key, panel, Store::getInt(key, panel)); }

void save(const QString &key, int field, Store::Wins wins) { Store::setInt(key, field, wins); }
void save(const QString &key, float field, Store::Wins wins) { Store::setFloat(key, field, wins); }
void save(const QString &key, P::CurrentWeapon weapon, Store::Wins wins) { Store::setText(key, P::nameOf(weapon), wins); }
}

void PrefsController::loadPrefs()
{
    Init();
    for (const auto &[key, field] : settings)
        std::visit([key = key](auto *field) { Store::has(key) ? load(key, *field) : save(key, *field, Store::First); }, field);
    for (const auto &start : onLoaded)
        start();
}

void PrefsController::saveCurrent()
{
    for (const auto &[key, field] : settings)
        if (Store::has(key))
            std::visit([key = key](auto *field) { save(key, *field, Store::Later); }, field);
}
