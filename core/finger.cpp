#include "finger.h"
#include "game.h"

Finger::Finger(const Detail *part, QVector3D place, QVector3D grabbedAt, int number)
    : number(number), takenAt(part->scene->time()), tookLoose(part->isLoose()), tookFitted(part->isFitted()), partWas(part->worldPose()),
      at(place), from(place), m_part(part)
{
    grabAt(grabbedAt);
}

void Finger::moveTo(QVector3D place)
{
    if (!m_part->held) return; // the part has dropped it
    constexpr float Most = 0.2f; // units: however far a finger jumps, its part meets what is in its way
    constexpr float Trembles = 0.03f; // units
    const QVector3D step = place - at;
    at = place;
    hasMoved |= (at - from).length() > Trembles;
    const float timesTooFar = std::max(1.0f, step.length() / Most);
    m_drawnBefore = drawn;
    drawn = step / timesTooFar / Game::PassesPerTick;
}

// It is lifted in the middle of a tick, so its last movement is cut short: the one before counts, too.
QVector3D Finger::flung() const { return (m_drawnBefore.length() > drawn.length() ? m_drawnBefore : drawn) / Game::PassTime; }

void Finger::grabAt(QVector3D place)
{
    // it may turn in the hand: at its middle's height it stays under the finger
    if (m_part->isLoose()) place.setY(m_part->worldMiddle().y());
    m_grab = m_part->worldPose().inverse() * place;
}

QVector3D Finger::grabPoint() const { return m_part->worldPose() * m_grab; }

// --- how far it draws the part ---

static QVector3D onAxes(const QQuaternion &axes, QVector3D v) { return axes.conjugated().rotatedVector(v); }

QVector3D Finger::offset() const { return m_part->held ? onAxes(m_part->planAxes(), at - from) : QVector3D(); }

// State changes only ask for the sign, so rounding errors must become 0.
static float rounded(float moved) { return std::abs(moved) < 1e-5f ? 0 : moved; }
static QVector3D rounded(QVector3D moved) { return {rounded(moved.x()), rounded(moved.y()), rounded(moved.z())}; }

QVector3D Finger::drawnOnWeapon() const { return rounded(onAxes(m_part->planAxes(), drawn)); }

float Finger::drawnAlong(const Way *way) const { return rounded(QVector3D::dotProduct(drawn, way->span().normalized())); }

float Finger::fractionDrawn(QVector3D way) const { return QVector3D::dotProduct(drawnOnWeapon(), way) / way.lengthSquared(); }

float Finger::fractionDrawn() const
{
    constexpr float Pressed = 5; // 1/s: pressed right in after a fifth of a second
    if (m_part->isPushButton()) return m_part->held ? m_part->inPass(Pressed, Mover::Unslowed) : 0;
    if (!m_part->fingerWay.isNull()) return fractionDrawn(m_part->fingerWay);
    if (m_part->ownWay) return fractionDrawn(m_part->ownWay);
    // to turn the part fully, the finger moves as far as the part's far end does, seen from above
    constexpr float Least = 0.1f; // units: shorter movements are too small for a finger
    const QQuaternion axes = m_part->hangsOn()->worldRotation();
    const QVector3D endAtHome = QQuaternion::fromEulerAngles(m_part->homeAngles).rotatedVector(m_part->farEnd());
    const QVector3D endAway = QQuaternion::fromEulerAngles(m_part->endAngles).rotatedVector(m_part->farEnd());
    const QVector3D sweep = (axes.rotatedVector(endAway) - axes.rotatedVector(endAtHome)) * QVector3D(1, 0, 1);
    return QVector3D::dotProduct(drawn, sweep.normalized()) / std::max(Least, sweep.length());
}

float Finger::degreesDrawn() const
{
    constexpr float Least = 0.1f; // units: taken nearer to its hinge, the part would spin
    const QQuaternion axes = m_part->hangsOn()->worldRotation();
    const auto fromHinge = [&](QVector3D point) { return onAxes(axes, point - m_part->worldPosition()) * QVector3D(1, 0, 1); };
    const QVector3D grabbed = fromHinge(grabPoint());
    const QVector3D arm = grabbed.length() > Least ? grabbed : m_part->localRotation().rotatedVector(m_part->farEnd());
    const QVector3D ahead = QVector3D::crossProduct({0, 1, 0}, arm).normalized(); // where the end of that arm goes as the part turns
    const float drawnAhead = QVector3D::dotProduct(rounded(onAxes(axes, drawn)), ahead);
    // a finger that passes nearer to the hinge than where it took the part turns it further
    const float radius = std::min(arm.length(), std::max(Least, fromHinge(at).length()));
    return qRadiansToDegrees(drawnAhead / radius);
}
