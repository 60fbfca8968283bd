#include "models/common/cartridgestack.h"

// The rounds of a helical magazine: from its mouth down into the tube, and along that on a screw thread to the front.
class pp19Stack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, middle) // how far the tube's middle lies below the top round
    SCENE_FIELD(float, radius) // of the screw
    SCENE_FIELD(float, lead) // along the tube, in a whole turn
    SCENE_PART(DetailController*, screw) // its thread leads the rounds; it turns with them
public:
    void onUpdate() override
    {
        CartridgeStack::onUpdate();
        screw->setLocalAngles({-RoundTurn * (float(count) + p), 0, 0});
    }
protected:
    Pose place(float depth, float) const override
    {
        const float mouth = (middle - radius) / pitch; // rounds that lie one below the other in it
        if (depth < mouth) return {{0, 0, -depth * pitch}, {}};
        const float turned = (depth - mouth) * RoundTurn, angle = turned * float(M_PI) / 180;
        return {{-lead * turned / 360, -radius * std::sin(angle), radius * std::cos(angle) - middle}, {}};
    }
private:
    static constexpr float RoundTurn = 36; // degrees of the screw, from one round to the next
};

SCENE_TYPE(pp19Stack)
#include "pp19stack.moc"
