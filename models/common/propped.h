// What sticks out of the side on which a weapon lies holds it off the table: a swung-out cylinder, once it is turned over.
//
//     Propped { when: frame.flipped && !crane.Fitted && !crane.Off; by: 0.46 }
#pragma once
#include "core/detaildetachable.h"

class Propped : public DetailFixed {
    Q_OBJECT
    SCENE_WHEN(when, true)
    SCENE_FIELD(float, by) // units
protected:
    void afterOnUpdate() override;
private:
    float m_raised = 0;
};
