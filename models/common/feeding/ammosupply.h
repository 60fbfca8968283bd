// Ammunition on the table in firing mode, in a box or tray. It fills a magazine that is laid on it, and at a touch all that lie loose.
#pragma once
#include "models/common/moving/slidingpart.h"
#include <optional>

class AmmoSupply : public Node {
    Q_OBJECT
    SCENE_NEIGHBOUR(GameController *, game)
public:
    void onSceneStart() override;
    void onPortrait() override { visible = false; }
    void onFrame() override;
    void onContact(const Contact &contact) override;
    void offerRounds(SlidingPart *to); // a finger has brought them to this part, or only touched them

private:
    void begin();
    void bringRounds(QVector2D from, QVector2D to); // pixels
    bool isUnder(QVector2D finger) const;
    void fill(SlidingPart *part);
    std::optional<Touch> m_finger; // the finger that touched the ammunition and has not been lifted yet, as it came down
    std::unique_ptr<Body> m_body;
};
