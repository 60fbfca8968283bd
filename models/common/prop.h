// Something on the table that is no part of the weapon: an ammunition box, a vice. Parts can lie on it.
#pragma once
#include "engine/scene.h"

class Prop : public Node {
    Q_OBJECT
public:
    void onSceneStart() override { show(visible); }
    void onPortrait() override { visible = false; }
    void onFrame() override;
    void show(bool shown);
signals:
    void pressed(); // by a finger

private:
    std::unique_ptr<Body> m_body;
};
