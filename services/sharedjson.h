// What lies in the shared folder: others put it there, and it may be anything.
#pragma once
#include <QByteArray>
#include <nlohmann/json.hpp>

using Json = nlohmann::ordered_json;

// Discarded when it is no JSON, or so deeply nested that copying it would fill the stack.
inline Json readJson(const QByteArray &text)
{
    constexpr int Deepest = 20;
    bool isTooDeep = false;
    const auto isKept = [&isTooDeep](int depth, Json::parse_event_t, const Json &) {
        isTooDeep = isTooDeep || depth > Deepest;
        return !isTooDeep;
    };
    Json read = Json::parse(text.begin(), text.end(), isKept, false);
    return isTooDeep ? Json(Json::value_t::discarded) : read;
}
