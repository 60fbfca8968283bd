#pragma once
#include "models/common/trigger.h"

// With the hammer down it rests further back: `kick` degrees. Pulled beyond that, it lets a cocked one go.
class m4a1Trigger : public Trigger {
    Q_OBJECT
    SCENE_FIELD(QVector3D, onSafetyAngle, onSafetyAngle) // the selector stops it there
public:
    bool isHammerReleased() const { return localAngles().y() < fromAngle.y() - kick; }
protected:
    QVector3D pulledAngle() const override;
    float pressedByHammer() const override;
};
