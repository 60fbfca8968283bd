#include "startup.h"
#include "engine/device.h"
#include "translation.h"
#include <climits>

void Startup::run()
{
    Translation::chooseSystemLanguage();
    Catalogue::fillCatalogue();
    Settings::loadSettings();
    ++Settings::runCounter;
    Settings::saveSettings();
    leaveHiddenModel();
}

// Languages such as English are also spoken far outside the restricted region: for these the time zone decides, too.
bool Startup::isRestrictedRegion()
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
    return std::ranges::any_of(regions, [&](const Region &each) {
        return each.language == language && (each.east == Everywhere || (offset && *offset > West && *offset < each.east));
    });
}

void Startup::leaveHiddenModel()
{
    if (isRestrictedRegion() && Catalogue::currentEntry().isRestricted) Catalogue::currentModel = "PPSh41";
}
