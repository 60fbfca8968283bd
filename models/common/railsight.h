// A sight clamped to a rail. While a finger has it its screw is loose: it can be set anywhere along the rail, or lifted off.
#pragma once
#include "slidingpart.h"

class RailSight : public SlidingPart {
    Q_OBJECT
    SCENE_OPTION(float, play, 0.2f) // units along the rail, either way from home
public:
    void onTouchDown(QVector3D touchPosition, QVector3D pivotPoint, int touchIndex) override;
    void onTouchUp() override;
protected:
    bool isDrawn() override;
    void afterOnUpdate() override;
private:
    float alongRail(QVector3D way) const;
    void set(float at);
    float m_at = 0; // units from home
};
