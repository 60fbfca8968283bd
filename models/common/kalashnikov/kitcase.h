// The cleaning kit's case in the butt: pressed in, it comes out on its spring and opens the trap's lid.
#pragma once
#include "models/common/slidingpart.h"

class KitCase : public SlidingPart {
    Q_OBJECT
    SCENE_PART(DetailController*, springEnd) // its own bounds are the spring's travel
    SCENE_PART(DetailController*, lid)
public:
    QString fault() const override { return springEnd && !springEnd->track ? "its springEnd needs a way: slidesTo" : ""; }
protected:
    void press(float share);
    void onCheckState() override;
    void afterOnUpdate() override;
private:
    float m_pressed = 0; // 0 .. 1
    bool m_isPushed = false; // right in
};
