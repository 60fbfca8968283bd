#include "init.h"
#include "engine/device.h"
#include "i18ncontroller.h"
#include <QCoreApplication>
#include <climits>

void Init::Initiate()
{
    capFrameRate();
    for (const auto &start : onStart) start();
    version = i18nController::text(Texts::Version) + QCoreApplication::applicationVersion();
    PrefsController::loadPrefs();
    ++PrefsController::runCounter;
    PrefsController::saveCurrent();
    checkRestrictions();
    isInited = true;
}

void Init::capFrameRate()
{
    static constexpr int rates[] = {0, 30, 45, 60, 75, 90, 120, 144, 165, 240};
    const int choice = PrefsController::targetFPS2;
    if (choice >= 0 && choice < int(std::size(rates))) frameRateCap = rates[choice];
}

// Languages such as English are also spoken far outside the restricted region: for these the time zone decides, too.
void Init::checkRestrictions()
{
    constexpr int West = -30, Everywhere = INT_MAX; // minutes from UTC
    struct Region {
        QLocale::Language language;
        int east = Everywhere;
    };
    static constexpr Region regions[] = {
        {QLocale::English, 30}, {QLocale::Dutch, 150}, {QLocale::Portuguese, 90}, {QLocale::Spanish, 150},    {QLocale::German, 150},
        {QLocale::French, 150}, {QLocale::Ukrainian},  {QLocale::Estonian},       {QLocale::Latvian},         {QLocale::Lithuanian},
        {QLocale::Finnish},     {QLocale::Polish},     {QLocale::Czech},          {QLocale::NorwegianBokmal}, {QLocale::NorwegianNynorsk},
        {QLocale::Swedish},     {QLocale::Danish},     {QLocale::Greek},          {QLocale::Hebrew},          {QLocale::Icelandic},
        {QLocale::Italian},     {QLocale::Slovak},     {QLocale::Slovenian},      {QLocale::Romanian},        {QLocale::Bulgarian},
    };
    const QLocale::Language language = Device::systemLanguage();
    const std::optional<int> offset = Device::utcOffsetMinutes();
    isRestrictedRegion = false;
    for (const auto &[spoken, east] : regions)
        isRestrictedRegion |= language == spoken && (east == Everywhere || (offset && *offset > West && *offset < east));
    if (isRestrictedRegion && PrefsController::GetCurrWeaponPrefs().isRestricted) PrefsController::currentWeapon = PrefsController::PPSh41;
}
