#include "core/game.h"

// Raises the weapon while a part sticks out of the side on which it lies, such as a swung-out cylinder after the weapon is turned over, or
// as far as one does: a butt that swings through below stands out most halfway.
//
//     RaisedWeapon { when: frame.turnedOver && crane.Between; by: 0.46 }
//     RaisedWeapon { when: stock.openFraction && stock.foldedFraction; by: 2 }
class RaisedWeapon : public Mover {
    Q_OBJECT
    SCENE_FRACTION(when, true)
    SCENE_REQUIRED(float, by) // units
protected:
    void onMove() override
    {
        const float most = inPass(5, Unslowed);
        const float step = std::clamp(when.value() * by - m_raised, -most, most);
        if (step == 0) return;
        m_raised += step;
        game->rootDetail->setLocalPosition(game->rootDetail->localPosition() + QVector3D(0, step, 0));
    }
private:
    float m_raised = 0;
};

SCENE_TYPE(RaisedWeapon)
#include "raisedweapon.moc"
