#pragma once
#include <QStringList>

// The names that users see for a model's part: in English and, if the table resources/partNames.txt has it, in Russian.
// The English name is made from the part's id (gasTube: Gas tube), unless the table gives another. A line applies to all
// weapons, or to a single one when its key begins with the model: `m60.slide`.
QStringList partNames(const QString &model, const QString &id);
