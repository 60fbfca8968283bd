/*
 * Writes each setting back to itself, so that a default which was never stored gets its place in
 * the store.
 */
#include "settings.h"
#include <QMetaProperty>

void Settings::addToStore()
{
    Settings all;
    const QMetaObject &type = staticMetaObject;
    for (int i = type.propertyOffset(); i < type.propertyCount(); ++i) type.property(i).write(&all, type.property(i).read(&all));
}
