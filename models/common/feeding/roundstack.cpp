#include "roundstack.h"
#include "engine/shape.h"
#include "feed.h"

SCENE_TYPE(RoundStack)

RoundsPath::RoundsPath(const QList<qreal> &numbers) : m_points(rounded(toOutline(numbers), 0.08f, Open, true)), m_lengths{0}
{
    for (size_t i = 1; i < m_points.size(); ++i) m_lengths.push_back(m_lengths.back() + (m_points[i] - m_points[i - 1]).length());
}

Pose RoundsPath::at(float along) const
{
    const auto next = std::upper_bound(m_lengths.begin() + 1, m_lengths.end() - 1, along); // beyond its ends the path goes straight on
    const size_t i = size_t(next - m_lengths.begin()) - 1;
    const QVector2D ahead = (m_points[i + 1] - m_points[i]).normalized();
    const QVector2D place = m_points[i] + ahead * (along - m_lengths[i]) - m_points.front();
    return {{0, place.x(), place.y()}, QQuaternion::fromEulerAngles(qRadiansToDegrees(std::atan2(ahead.y(), ahead.x())), 0, 0)};
}

void RoundStack::setUp()
{
    Detail::setUp();
    m_magazine = qobject_cast<Detail *>(parent());
    for (const QObject *child : m_magazine->children())
        if (auto *shape = qobject_cast<const Shape *>(child)) m_isClear |= shape->material == "smoked";
    for (int i = 0; i < (shown ? shown : capacity); ++i) m_rounds.push_back(scene->create<Round>(round ? round : game->round, this));
    for (int i = 0; coil && i < coils; ++i) m_coils.push_back(scene->create<Node>(coil, this));
    if (!path.isEmpty()) m_path = RoundsPath(path);
}

void RoundStack::resetInPlace()
{
    m_pressed = 0;
    for (Round *round : m_rounds) round->show(false);
}

// A bent column is an arc, possibly below a straight part: each round is the one above it, turned about the centre of the arc.
Pose RoundStack::place(float depth, float side) const
{
    constexpr float Degree = float(M_PI) / 180;
    if (!path.isEmpty()) return m_path.at(depth * pitch);
    if (bend == 0) {
        const float pastNeck = neck > 0 ? std::min(depth, 1.0f) : 1; // 0 in the neck .. 1 in its column below that
        const float down = depth * pitch + neck * pastNeck;
        return {{down * std::tan(lean * Degree), side * pastNeck, -down}, {}};
    }
    const QVector3D middle = about.isNull() ? QVector3D(-pitch / (bend * Degree), 0, 0) : about;
    const float above = std::min(depth, straight), bent = depth - above;
    const QQuaternion rotation = QQuaternion::fromAxisAndAngle(axis, bend * bent);
    return {rotation.rotatedVector(QVector3D(0, side, 0) - middle) + middle + climb * bent - QVector3D(0, 0, above * pitch), rotation};
}

bool RoundStack::isTopTaken() const { return feed->hasTakenTopOf(this); }
bool RoundStack::isUnderBolt() const { return feed->well.stack == this && feed->isBoltOverTop(); }

void RoundStack::layOut()
{
    layOutRounds();
    const float depth = count + (count ? m_pressed : followerPressed()); // of the follower below the lips, in rounds
    if (follower) put(follower, place(depth, 0));
    if (rotor) rotor->setLocalRotation(QQuaternion::fromAxisAndAngle(axis, bend * turned()));
    layOutSpring(depth);
}

void RoundStack::layOutRounds()
{
    const bool isInside = isHidden();
    for (int above = 0; above < int(m_rounds.size()); ++above) {
        Round *round = roundAt(above);
        const bool isThere = above < count && !(above == 0 && isTopTaken());
        round->visible = isThere && (!isInside || isInSight(above));
        if (!round->visible) continue;
        const bool isAskew = m_isClear && !isInSight(above); // seen through the magazine, below its lips
        put(round, isAskew ? placeOf(above) * askew(count - above, 0.7f) : placeOf(above));
    }
}

// Where there is play, no two rounds lie exactly alike: all this swings with the round's number.
Pose RoundStack::askew(int number, float play)
{
    const float most = std::clamp(play, 0.0f, 1.0f), n = float(number % 89);
    const QVector3D shifted(most * 0.008f * std::sin(n * 5.2f), most * 0.003f * std::sin(n * 3.7f), 0);
    const QQuaternion turned =
        QQuaternion::fromEulerAngles(most * 9 * std::sin(n * 2.3f), most * 1.2f * std::sin(n * 4.1f), most * 2.4f * std::sin(n * 1.9f));
    return turnedInPlace(turned, shifted);
}

Pose RoundStack::turnedInPlace(const QQuaternion &turned, QVector3D shifted)
{
    const QVector3D middle(-0.12f, 0, 0); // of a rifle's round
    return {shifted + middle - turned.rotatedVector(middle), turned};
}

void RoundStack::layOutSpring(float below)
{
    const bool isInside = isHidden();
    const float turns = float(m_coils.size()), floor = capacity + room + 1;
    const float left = std::max(0.0f, floor - below - followerHeight); // the bolt can press the spring of a full magazine flat
    for (size_t i = 0; i < m_coils.size(); ++i) {
        m_coils[i]->visible = !isInside;
        put(m_coils[i], place(floor - left * (1 - (float(i) + 0.5f) / turns), 0)); // in the middle of its fraction of the spring
        m_coils[i]->setProperty("height", left * pitch / turns); // distance to the next turn
    }
}

void RoundStack::onMove()
{
    m_pressed += (columnPressed() - m_pressed) * std::min(1.0f, inPass(40));
    layOut();
}

void RoundStack::reload(int rounds)
{
    m_count = std::clamp(rounds, 0, capacity);
    layOut();
}

void RoundStack::addOne()
{
    m_pressed = 0;
    reload(count + 1);
}

void RoundStack::removeOne()
{
    m_pressed = 1; // the other rounds begin one place lower, and then rise
    reload(count - 1);
}
