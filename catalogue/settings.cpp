#include "settings.h"
#include "engine/store.h"

static QList<std::pair<QString, QMetaProperty>> settings() // with their keys in the store
{
    QList<std::pair<QString, QMetaProperty>> all;
    const QMetaObject &type = Settings::staticMetaObject;
    for (int i = type.classInfoOffset(); i < type.classInfoCount(); ++i)
        all.emplaceBack(type.classInfo(i).value(), type.property(type.indexOfProperty(type.classInfo(i).name())));
    return all;
}

void Settings::loadSettings()
{
    Settings fields;
    const QSignalBlocker reads(&fields); // and must not save what is not read yet
    for (const auto &[key, setting] : settings())
        if (store().contains(key)) setting.write(&fields, store().value(key));
        else store().setValue(key, setting.read(&fields));
}

void Settings::saveSettings()
{
    const Settings fields;
    for (const auto &[key, setting] : settings())
        if (store().contains(key)) store().setValue(key, setting.read(&fields)); // none before the settings have been loaded
}
