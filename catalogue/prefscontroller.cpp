#include "prefscontroller.h"
#include "engine/store.h"
#include <variant>

namespace {
using P = PrefsController;

struct Setting {
    const char *key;
    std::variant<bool *, int *, float *, P::CurrentWeapon *, P::CurrentLeftPanelItem *> field;
};
#define SETTING(field) \
    { \
#field, &P::field \
    }

// A setting that is not stored yet keeps its field's default.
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

void load(const QVariant &stored, bool &field) { field = stored.toInt() != 0; }
void load(const QVariant &stored, int &field) { field = stored.toInt(); }
void load(const QVariant &stored, float &field) { field = stored.toFloat(); }

// An unknown name or number in the store leaves the field as it is.
template <class Enum> void take(int value, Enum &field)
{
    if (QMetaEnum::fromType<Enum>().valueToKey(value)) field = Enum(value);
}
void load(const QVariant &stored, P::CurrentWeapon &weapon)
{
    take(QMetaEnum::fromType<P::CurrentWeapon>().keyToValue(stored.toByteArray()), weapon);
}
void load(const QVariant &stored, P::CurrentLeftPanelItem &panel) { take(stored.toInt(), panel); }

QVariant toStore(int field) { return field; }
QVariant toStore(float field) { return double(field); }
QVariant toStore(P::CurrentWeapon weapon) { return P::nameOf(weapon); }
}

void PrefsController::loadPrefs()
{
    Init();
    for (const auto &[key, field] : settings)
        std::visit(
            [key = key](auto *field) { store().contains(key) ? load(store().value(key), *field) : store().setValue(key, toStore(*field)); },
            field);
    for (const auto &start : onLoaded) start();
}

void PrefsController::saveCurrent()
{
    for (const auto &[key, field] : settings)
        if (store().contains(key)) std::visit([key = key](auto *field) { store().setValue(key, toStore(*field)); }, field);
}
