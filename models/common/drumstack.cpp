#include "magazine.h"

// The rounds of a drum: two rows, one around the other. The outer one is fed first; then the inner one follows into its mouth.
class DrumStack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, outer) // radius of the rows
    SCENE_FIELD(float, inner)
    SCENE_FIELD(float, middle) // how far below the lips they have it
    SCENE_PART(DetailController*, guide) // the wall between them; it pushes the outer row
    SCENE_PART(DetailController*, pusher) // pushes the inner one
public:
    void onUpdate() override
    {
        CartridgeStack::onUpdate();
        guide->setLocalAngles(behind(outer, std::max(float(Mouth), float(outerRow()) + p)));
        pusher->setLocalAngles(behind(inner, std::max(float(Mouth), innerDepth(count))));
    }
protected:
    float columnPressed() const override { return CartridgeStack::columnPressed() / 3; }
    Pose placeOf(int above) const override
    {
        return {above < outerRow() ? along(outer, float(above) + p) : along(inner, innerDepth(above)), {}};
    }
private:
    static constexpr int InnerRow = 34, Mouth = 3; // rounds
    int outerRow() const { return std::max(0, count - InnerRow); }
    float innerDepth(int above) const { return outerRow() >= Mouth ? float(above - outerRow() + Mouth) : float(above) + p; } // the inner row waits until only the mouth is left of the outer one
    // Down through the mouth, round a bend to the right, and on along the row.
    QVector3D along(float row, float depth) const
    {
        constexpr float Bend = 0.1f, Quarter = float(M_PI) / 2;
        const float bendsAt = std::sqrt(row * row + 2 * row * Bend), joinsAt = std::atan2(Bend, bendsAt); // above the middle; radians
        const float down = middle - bendsAt, turned = (depth * pitch - down) / Bend;
        if (turned <= 0) return {0, 0, -depth * pitch};
        if (turned < Quarter - joinsAt) return {0, Bend * (std::cos(turned) - 1), -down - Bend * std::sin(turned)};
        const float round = joinsAt + (turned - Quarter + joinsAt) * Bend / row;
        return {0, -row * std::sin(round), row * std::cos(round) - middle};
    }
    // Angles for what is drawn above the drum's middle, and pushes the last round of a row.
    QVector3D behind(float row, float depth) const
    {
        const QVector3D place = along(row, depth);
        return {std::atan2(-place.y(), place.z() + middle) * 180 / float(M_PI), 0, 0};
    }
};

SCENE_TYPE(DrumStack)
#include "drumstack.moc"
