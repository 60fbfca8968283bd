// Something on the table that is no part of the weapon: an ammunition box, a vice. Parts can lie on it.
#pragma once
#include "engine/scene.h"
#include <optional>

class Prop : public Node {
    Q_OBJECT
public:
    void onSceneStart() override { show(visible); }
    void onPortrait() override { visible = false; }
    void onFrame() override;
    void show(bool shown);
signals:
    void touched(const Node *last); // by a finger, which has come from there to that, or to nothing

private:
    std::optional<int> m_finger; // that has come to it
    std::unique_ptr<Body> m_body;
};
