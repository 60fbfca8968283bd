// The bolt carrier of an Armalite. The charging handle can also draw it out of the open receiver. A carrier that jams stops short of its
// closed position now and then, until the forward assist has closed it or the charging handle has drawn it back.
#pragma once
#include "models/common/moving/carrier.h"

class ArmaliteCarrier : public Carrier {
    Q_OBJECT
    SCENE_NEIGHBOUR(Node *, handleHook) // the point on the charging handle that draws the carrier
    SCENE_OPTION(bool, jams, false)
    SCENE_WHEN(assistedWhen, false) // the forward assist is pressed; each press pushes the carrier a little further
    SCENE_WHEN(cleanedWhen, false) // while this holds, a jam is cleared and the shots until the next one are counted again
public:
    void jam();
    bool isJammed = false;
    int shotsUntilJam = 300;

protected:
    void resetInPlace() override;
    void onMove() override;
    Limits limits() const override;
    void onRearReached() override;
private:
    void clearJam();
    void followHandle(); // draws the carrier out of the receiver while the handle is on its second stretch
    void assist();
    float m_jammedAt = 0;
    bool m_wasAssisted = false;
};
