// Tells which types a scene can use, and which fields each has. It reads that from the sources and their comments.
#pragma once
#include <QString>

void listTypes(); // a line for each type
bool describeType(const QString &name); // all its fields, and a scene that uses it; false if there is no such type
