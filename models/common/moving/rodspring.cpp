#include "carrier.h"

// A recoil spring on a rod that reaches through the bolt, and tilts with that as it is taken off along the rod.
class RodSpring : public SlidingPart { // its z axis points to the muzzle
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, bolt)
protected:
    void moveFitted() override
    {
        setOut(0);
        if (bolt->state() != Carrier::Leaving || !areTogether(this, bolt)) return;
        setWorldRotation(QQuaternion::fromDirection(bolt->worldPosition() - worldPosition(), hangsOn()->up()));
        bolt->setLocalAngles({0, localAngles().y() - 180, 0});
    }
};

SCENE_TYPE(RodSpring)
#include "rodspring.moc"
