// What lies in the shared folder: others put it there, and it may be anything.
#pragma once
#include <QJsonArray>
#include <QJsonDocument>
#include <QJsonObject>

// Empty when it is no JSON object, or so deeply nested that nobody means it.
inline QJsonObject readJson(const QByteArray &text) { return QJsonDocument::fromJson(text).object(); }
