#include "detailfixed.h"
#include "engine/visiblebounds.h"
#include "game.h"

SCENE_TYPE(RootDetail)

void DetailFixed::enter(int next, const QString &sound)
{
    game->trace(QString("%1: %2 > %3").arg(objectName(), stateName(m_state), stateName(next)));
    m_state = next;
    audio->play(sound);
}

void RootDetail::onRead()
{
    DetailFixed::onRead();
    const bool isHalfTurn = homeAngles == endAngles; // the scene doesn't say how it lies when it is turned over
    if (isHalfTurn && showsRightSide) homeAngles.setZ(180);
    else if (isHalfTurn) endAngles.setZ(180);
    setLocalAngles(homeAngles);
    const QVector3D centre = localRotation().rotatedVector({centredAt, 0, 0}); // seen from the weapon's origin
    if (centredAt != 0) setLocalPosition(QVector3D(0, localPosition().y(), 0) - centre);
    m_placeAtFirst = localPosition();
}

// Turns the weapon about its middle, so that it covers the same part of the table on either side. What it once covered in this game counts,
// too: a butt that is folded meanwhile must not open beyond the window.
void RootDetail::lie(bool over)
{
    shift({});
    setLocalAngles(homeAngles); // a hand may just be swinging it round
    if (over) m_covered.add(visibleBounds(*scene, this));
    m_isTurnedOver = over;
    emit turned();
    setLocalAngles(over ? endAngles : homeAngles);
    const float middle = (m_covered.low.x() + m_covered.high.x()) / 2;
    const float x = over ? 2 * middle - m_placeAtFirst.x() : m_placeAtFirst.x(); // as far from the middle, on its other side
    setLocalPosition({x, localPosition().y(), m_placeAtFirst.z()}); // a RaisedWeapon sets the height
}

void RootDetail::shift(QVector3D by) { setLocalPosition(localPosition() + by - std::exchange(m_shifted, by)); }
