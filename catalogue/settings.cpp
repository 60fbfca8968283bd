#include "settings.h"
#include "engine/store.h"
#include <variant>

namespace {

struct Setting {
    const char *key;
    std::variant<bool *, int *, float *, QString *, Settings::MenuTab *> field;
};
bool vibrateOnFire = false, showShadows = true, useAccelCamera = false, GameCenterLoggedIn = false; // only stored, for older versions

const Setting settings[] = {
    {"currentWeapon", &Catalogue::currentModel},
    {"currentLeftPanelItem", &Settings::menuTab},
    {"runCounter", &Settings::runCounter},
    {"penaltyIsGameOver", &Settings::penaltyIsGameOver},
    {"showRateOfFire", &Settings::showRateOfFire},
    {"shakeOnRecoil", &Settings::shakeOnRecoil},
    {"vibrateOnFire", &vibrateOnFire},
    {"showShadows", &showShadows},
    {"useAccelCamera", &useAccelCamera},
    {"useCameraLookToCenter", &Settings::useCameraLookToCenter},
    {"invertCameraMove", &Settings::invertCameraMove},
    {"winDesktopForceTouchInput", &Settings::hasTouchScreen},
    {"oneFingerCameraMove", &Settings::oneFingerCameraMove},
    {"GPGLoggedIn", &Settings::isSignedIn},
    {"GameCenterLoggedIn", &GameCenterLoggedIn},
    {"tableTextureID", &Settings::table},
    {"audioVolume", &Settings::volume},
    {"sortReleaseOrder", &Settings::sortByRelease},
    {"xRayHiQuality", &Settings::fineGlass},
    {"showFPS", &Settings::showFrameRate},
    {"targetFPS2", &Settings::frameRateChoice},
    {"Glossiness", &Settings::metalMirrorsRoom},
    {"VSync", &Settings::waitForScreen},
    {"AntialiasingLevel", &Settings::smoothEdges},
    {"GlossLevel", &Settings::woodGloss},
    {"WaterQualityLevel", &Settings::waterQuality},
};

template <class Number> void read(const QVariant &stored, Number &field) { field = stored.value<Number>(); }

// An unknown name or number in the store leaves the field as it is.
void read(const QVariant &stored, QString &model)
{
    if (Catalogue::find(stored.toString())) model = stored.toString();
}
void read(const QVariant &stored, Settings::MenuTab &tab)
{
    if (QMetaEnum::fromType<Settings::MenuTab>().valueToKey(stored.toInt())) tab = Settings::MenuTab(stored.toInt());
}

QVariant toStore(int field) { return field; }
QVariant toStore(float field) { return double(field); }
QVariant toStore(const QString &model) { return model; }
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
