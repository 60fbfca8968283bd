#include "carrier.h"

// A recoil spring on a rod that reaches through the bolt. The rod tilts with the bolt when that is taken off.
class RodSpring : public SlidingPart { // its z axis points to the muzzle
    Q_OBJECT
    SCENE_NEIGHBOUR(Carrier *, bolt)
    SCENE_NEIGHBOUR(Mover *, springEnd) // the spring's free end; its own way leads from relaxed to compressed
    SCENE_NEIGHBOUR(Node *, springSeat) // the point in the bolt against which the spring presses
protected:
    void onMove() override
    {
        SlidingPart::onMove();
        if (isFitted()) setOut(0);
        const auto *holder = qobject_cast<const Detail *>(fittedTo); // a butt that comes off takes the spring along
        const bool isBehindBolt = isFitted() && bolt->state() != Carrier::Off && !(holder && holder->isOff());
        if (isBehindBolt && bolt->state() == Carrier::Leaving) {
            face(bolt->worldPosition(), hangsOn()->up());
            bolt->setLocalAngles({0, localAngles().y() - 180, 0}); // the bolt slides off along the rod
        }
        if (isBehindBolt) springEnd->putOnWay(springSeat->worldPosition());
        else springEnd->putOnWay(springEnd->worldPosition() + forward() * inPass(10));
    }
};

SCENE_TYPE(RodSpring)
#include "rodspring.moc"
