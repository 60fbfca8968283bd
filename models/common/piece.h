// Latches, buttons and stops: small pieces that their owner moves.
#pragma once
#include "core/detailcontroller.h"

// On its own bounds, to their start or end; so many units a second.
inline void slide(DetailController *piece, bool toEnd, float speed)
{
    const Node *bounds = piece->moveBoundsObj, *goal = toEnd ? bounds->childNodes()[0] : bounds;
    if (!piece->isAt(goal))
        piece->springMoveKeepingAngles((goal->worldPosition() - piece->worldPosition()).normalized() * speed * StepTime);
}
