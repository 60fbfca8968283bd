#include "settings.h"
#include "engine/store.h"
#include <variant>

namespace {

struct Setting {
    const char *key;
    std::variant<bool *, int *, float *, Catalogue::Model *, Settings::MenuTab *> field;
};
#define STORED(field) \
    Setting { #field, &Settings::field }

const Setting settings[] = {
    STORED(currentWeapon),
    STORED(currentLeftPanelItem),
    STORED(runCounter),
    STORED(penaltyIsGameOver),
    STORED(showRateOfFire),
    STORED(shakeOnRecoil),
    STORED(vibrateOnFire),
    STORED(showShadows),
    STORED(useAccelCamera),
    STORED(useCameraLookToCenter),
    STORED(invertCameraMove),
    STORED(winDesktopForceTouchInput),
    STORED(oneFingerCameraMove),
    STORED(GPGLoggedIn),
    STORED(GameCenterLoggedIn),
    STORED(tableTextureID),
    STORED(audioVolume),
    STORED(sortReleaseOrder),
    STORED(xRayHiQuality),
    STORED(showFPS),
    STORED(targetFPS2),
    STORED(Glossiness),
    STORED(VSync),
    STORED(AntialiasingLevel),
    STORED(GlossLevel),
    STORED(WaterQualityLevel),
};

void read(const QVariant &stored, bool &field) { field = stored.toInt() != 0; }
void read(const QVariant &stored, int &field) { field = stored.toInt(); }
void read(const QVariant &stored, float &field) { field = stored.toFloat(); }

// An unknown name or number in the store leaves the field as it is.
template <class Enum> void take(int value, Enum &field)
{
    if (QMetaEnum::fromType<Enum>().valueToKey(value)) field = Enum(value);
}
void read(const QVariant &stored, Catalogue::Model &weapon)
{
    take(QMetaEnum::fromType<Catalogue::Model>().keyToValue(stored.toByteArray()), weapon);
}
void read(const QVariant &stored, Settings::MenuTab &panel) { take(stored.toInt(), panel); }

QVariant toStore(int field) { return field; }
QVariant toStore(float field) { return double(field); }
QVariant toStore(Catalogue::Model weapon) { return Catalogue::nameOf(weapon); }
}

void Settings::loadSettings()
{
    for (const auto &[key, field] : settings)
        std::visit(
            [key = key](auto *field) { store().contains(key) ? read(store().value(key), *field) : store().setValue(key, toStore(*field)); },
            field);
}

void Settings::saveSettings()
{
    for (const auto &[key, field] : settings)
        if (store().contains(key)) std::visit([key = key](auto *field) { store().setValue(key, toStore(*field)); }, field);
}
