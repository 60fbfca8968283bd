#pragma once
#include "trigger.h"

class KalashnikovTrigger : public Trigger {
    Q_OBJECT
    SCENE_FIELD(QVector3D, safetyAngle, safetyAngle) // on safe it goes no further
protected:
    QVector3D pulledAngle() const override;
    float pressedByHammer() const override;
};
