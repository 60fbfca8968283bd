// What keeps a part where it is, so that it does not follow the finger that pulls at it.
#pragma once
#include "carrier.h"

std::vector<DetailController::Need> needsToLeave(const DetailController &part); // or, loose, to go on
const DetailController *holdOf(const DetailController &part); // whatever it waits for, or the catch that would push it out
// An action that must come out first, but is itself kept in, would only run back and home again: then what keeps it there, or
// holds that.
const DetailController *keeperOf(const DetailController &first, const DetailController::Need &need);
const DetailController *drawsUntil(const DetailController &part); // a handle, or a bolt, still draws its carrier: where that must be for it to come off
const DetailController *keptHomeFrom(const DetailController &latch); // what else holds the part that this would open: a revolver's cocked hammer
float toItsWayOut(const Carrier &action); // units from where it stands, while it is in, to where its rails end
bool lacksParts(const GameController &game); // whoever fires, too, takes a weapon apart: one that belongs on it lies there
const DetailController *stopOf(const Carrier &action, QVector3D lag); // on its stroke, or on its way out; lag: by which the finger is ahead of it
const DetailController *withinReach(const DetailController *first); // that, or what must come before anybody can see to it
