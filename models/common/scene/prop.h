// An object on the table that is not part of the weapon, such as an ammunition box or a vice. Parts can lie on it.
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
    void touched(const Node *last); // its finger was lifted; `last`: the node under that, or null

private:
    std::optional<int> m_finger; // the finger that touched the prop and has not been lifted yet
    std::unique_ptr<Body> m_body;
};
