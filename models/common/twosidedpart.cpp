#include "twosidedpart.h"
#include "core/gamecontroller.h"

void TwoSidedPart::turnTo(bool left)
{
    if (m_isLeft == left) return;
    m_isLeft = left;
    changeSides(left);
}

void TwoSidedPart::onAllAttach()
{
    turnTo(false);
    SlidingPart::onAllAttach();
}

void TwoSidedPart::onAllDetach()
{
    turnTo(false);
    SlidingPart::onAllDetach();
}

void TwoSidedPart::afterOnUpdate()
{
    if (isOff() && held) turnTo(game->rootDetail->flipped);
    SlidingPart::afterOnUpdate();
}
