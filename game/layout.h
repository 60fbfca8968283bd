// Where parts lie on the table when a weapon is taken apart: as careful hands lay them down. They fill the picture with even gaps. Each is
// in line with others, and as near as can be to where it comes off, or to the part that carries it; but clear of the weapon, and of the
// ways on which others come off. What has a `tableAt` in the scene lies there.
#pragma once
#include <QList>
#include <QRectF>

class DetailDetachable;
class GameController;

// What comes off and has no `tableAt` in the scene, in the order in which it goes on.
QList<DetailDetachable *> partsToLay(const GameController &game);
// Lays them out for firing, or for taking apart and putting together. Returns what is to be seen of the table then: x to the right, z up.
QRectF layOut(GameController &game, const QList<DetailDetachable *> &parts, bool forFiring);
