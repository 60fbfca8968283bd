#include "roundstack.h"

// The rounds of a drum magazine: two rows, one around the other. The outer row is fed first; then the inner row follows into the mouth.
class DrumStack : public RoundStack {
    Q_OBJECT
    SCENE_REQUIRED(float, outer) // radius of the outer row; `inner`: of the inner one
    SCENE_REQUIRED(float, inner)
    SCENE_REQUIRED(float, middle) // how far the centre of both rows is below the lips
    SCENE_NEIGHBOUR(Mover *, guide) // the wall between the rows, which pushes the outer one
    SCENE_NEIGHBOUR(Mover *, pusher) // pushes the inner row
public:
    void onMove() override
    {
        RoundStack::onMove();
        guide->setLocalAngles(behind(outer, std::max(float(Mouth), float(outerRow()) + m_pressed)));
        pusher->setLocalAngles(behind(inner, std::max(float(Mouth), innerDepth(count))));
    }
protected:
    float columnPressed() const override { return RoundStack::columnPressed() / 3; }
    Pose placeOf(int above) const override
    {
        return {above < outerRow() ? along(outer, float(above) + m_pressed) : along(inner, innerDepth(above)), {}};
    }
private:
    static constexpr int Mouth = 3; // rounds in the mouth
    int innerRow() const { return int(2 * float(M_PI) * inner / pitch) - 1; } // rounds in a full one: its pusher needs a place, too
    int outerRow() const { return std::max(0, count - innerRow()); }
    // the inner row waits until only the mouth is left of the outer one
    float innerDepth(int above) const { return outerRow() >= Mouth ? float(above - outerRow() + Mouth) : float(above) + m_pressed; }
    // The position of a round at this depth: down through the mouth, around a bend to the right, and on along the row.
    QVector3D along(float row, float depth) const
    {
        constexpr float Bend = 0.1f, Quarter = float(M_PI) / 2; // the bend's radius; radians
        const float bendsAt = std::sqrt(row * row + 2 * row * Bend); // how high above the drum's centre the mouth ends
        const float joinsAt = std::atan2(Bend, bendsAt); // where the bend meets the row: radians round the drum, from its top
        const float down = middle - bendsAt; // the mouth's length
        const float turned = (depth * pitch - down) / Bend; // radians round the bend
        if (turned <= 0) return {0, 0, -depth * pitch};
        if (turned < Quarter - joinsAt) return {0, Bend * (std::cos(turned) - 1), -down - Bend * std::sin(turned)};
        const float round = joinsAt + (turned - Quarter + joinsAt) * Bend / row; // radians round the drum
        return {0, -row * std::sin(round), row * std::cos(round) - middle};
    }
    // The angles of a piece that stands above the drum's centre and pushes the last round of a row.
    QVector3D behind(float row, float depth) const
    {
        const QVector3D place = along(row, depth);
        return {qRadiansToDegrees(std::atan2(-place.y(), place.z() + middle)), 0, 0};
    }
};

SCENE_TYPE(DrumStack)
#include "drumstack.moc"
