#include "landstad1900feed.h"
#include <utility>

SCENE_TYPE(landstad1900Feed)

void landstad1900Feed::onAllAttach()
{
    m_wasClosed = true;
    MagazineFeed::onAllAttach();
}

// Pushed home by the slide: it lies in the lower chamber.
void landstad1900Feed::OnZatvor()
{
    Unload();
    stack->RemoveOne();
    chambers->put(chambers->at(Lower), false);
}

void landstad1900Feed::strike()
{
    ChamberRound *round = upper();
    if (!round || round->isFired) return;
    round->show(true);
    Fire();
    isFired = false; // it is not this one yet
}

void landstad1900Feed::onUpdate()
{
    const bool isClosed = carrier->state == Carrier::Closed, leaves = std::exchange(m_wasClosed, isClosed) && !isClosed;
    if (state == emmited && leaves && upper()) {
        const bool fired = upper()->isFired;
        chambers->take(chambers->at(Upper));
        BulletEmmiter::OnZatvor();
        cartridge->setLocalPosition({});
        cartridge->show(isFired = fired);
        setLocalAngles({});
    } else if (state == zatvor && isClosed) { // it was not drawn far enough to be thrown out
        chambers->put(chambers->at(Upper), isFired);
        Unload();
    }
    MagazineFeed::onUpdate();
}
