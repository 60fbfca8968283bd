#pragma once
#include <QStringList>

// What users call a model's part: in English, as its id says (gasTube: Gas tube), then in Russian, where the table has that.
// Most weapons share their parts' names, so one table does; where one means something else by it, its own line comes first:
// m60.slide. An id that says too little has its English there, too.
QStringList partNames(const QString &model, const QString &id);
