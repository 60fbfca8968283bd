#include "startup.h"
#include "engine/device.h"
#include "catalogue.h"
#include "settings.h"
#include "translation.h"

// From the first start on, the store has every setting and every best time: 0 where there is none yet.
static void fillStore()
{
    Settings all;
    const QMetaObject &type = Settings::staticMetaObject;
    for (int i = type.propertyOffset(); i < type.propertyCount(); ++i) type.property(i).write(&all, type.property(i).read(&all));
    Catalogue::choose(Catalogue::current().name);
    for (const Catalogue::ModelEntry &entry : Catalogue::entries())
        for (const GameModes::GameMode mode : BestTimes::timedModes)
            if (const QString key = entry.keyOf(mode); !store().contains(key)) store().setBest(key, 0);
}

void Startup::run()
{
    Translation::chooseSystemLanguage();
    fillStore();
    Settings::runCounter = Settings::runCounter + 1;
    if (isRestrictedRegion() && Catalogue::current().isRestricted) Catalogue::choose("PPSh41");
}

// Languages such as English are also spoken far outside the restricted region: for these the time zone decides, too.
bool Startup::isRestrictedRegion()
{
    using enum QLocale::Language;
    static const std::set spokenOnlyThere{Ukrainian,       Estonian,         Latvian,   Lithuanian, Finnish,  Polish, Czech,
                                          NorwegianBokmal, NorwegianNynorsk, Swedish,   Danish,     Greek,    Hebrew, Icelandic,
                                          Italian,         Slovak,           Slovenian, Romanian,   Bulgarian};
    constexpr int West = -30; // where the region begins, in minutes from UTC; and for each language, where it ends:
    static const QMap<QLocale::Language, int> spokenElsewhere{{English, 30},  {Dutch, 150},  {Portuguese, 90},
                                                              {Spanish, 150}, {German, 150}, {French, 150}};
    const QLocale::Language language = Device::systemLanguage();
    const std::optional<int> offset = Device::utcOffsetMinutes();
    return spokenOnlyThere.contains(language) ||
           (spokenElsewhere.contains(language) && offset > West && offset < spokenElsewhere[language]);
}
