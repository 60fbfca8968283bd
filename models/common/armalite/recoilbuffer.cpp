#include "hingedlower.h"

// The buffer with the recoil spring, in the tube behind the carrier. With the lower receiver open it comes out
// of the tube's mouth.
class RecoilBuffer : public SlidingPart { // hangs on the lower receiver; its z axis points to the muzzle
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_PART(HingedLower*, lower)
    SCENE_FIELD(Segment*, pushed) // seated .. pushed back by the carrier
    SCENE_PART(DetailController*, springEnd) // its own bounds: free .. pressed flat
    SCENE_PART(Node*, tubeBottom)
    SCENE_PART(Node*, carrierRear)
protected:
    void afterOnUpdate() override
    {
        const bool isOnCarrier = carrier->isIn() && lower->AttachedPhase == HingedLower::Closed;
        SlidingPart::afterOnUpdate();
        if (isHome()) isOnCarrier ? keepInBounds(pushed, carrierRear) : rest(0);
        if (isOff()) springEnd->slide(held, 2); // squeezed in the hand, it stretches on the table
        else springEnd->keepInBounds({}, tubeBottom);
    }
};

SCENE_TYPE(RecoilBuffer)
#include "recoilbuffer.moc"
