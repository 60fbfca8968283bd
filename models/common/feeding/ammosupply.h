// Ammunition on the table in firing mode, in a box or tray. It fills a magazine that is laid on it, and at a touch all that lie loose.
#pragma once
#include "core/slidingpart.h"

class AmmoSupply : public Node {
    Q_OBJECT
    SCENE_NEIGHBOUR(Game *, game)
public:
    void onSceneStart() override;
    void onPortrait() override { visible = false; }
    void onContact(const Contact &contact) override;

private:
    void begin();
    void bringRounds(Detail *to, bool isClick); // to a magazine, or else to all that lie loose
    void fill(SlidingPart *part);
    std::unique_ptr<Body> m_body;
};
