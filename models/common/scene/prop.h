// An object on the table that is not part of the weapon, such as an ammunition box or a vice. Parts can lie on it.
#pragma once
#include "engine/scene.h"
#include <optional>

class Detail;

class Prop : public Node {
    Q_OBJECT
    Q_MOC_INCLUDE("core/detail.h")
public:
    void onSceneStart() override { show(visible); }
    void onPortrait() override { visible = false; }
    void onFrame() override;
    void show(bool shown);
signals:
    void touched(const Detail *over); // and let go, on the prop or over a loose part, to which the finger brings what is in it

private:
    std::optional<Touch> m_finger; // the finger that touched the prop and has not been lifted yet, as it came down
    std::unique_ptr<Body> m_body;
};
