#include "slidingpart.h"

// What fits from either side, as some cocking handles do: from the one that is up as a hand brings it back.
class TwoSidedPart : public SlidingPart { // its stretches lead out on the right side
    Q_OBJECT
    SCENE_FIELD(QVector3D, turned) // by which it lies otherwise on the left one
    Q_PROPERTY(bool onLeft MEMBER m_isLeft)
public:
    void onAllAttach() override
    {
        turnTo(false);
        SlidingPart::onAllAttach();
    }
    void onAllDetach() override
    {
        turnTo(false);
        SlidingPart::onAllDetach();
    }
protected:
    void afterOnUpdate() override
    {
        if (isOff() && held) turnTo(game->rootDetail->flipped);
        SlidingPart::afterOnUpdate();
    }
private:
    void turnTo(bool left)
    {
        if (m_isLeft == left) return;
        m_isLeft = left;
        const QVector3D by = left ? turned : -turned;
        fromAngle += by;
        for (Stretch *stretch : std::as_const(m_row)) {
            for (Node *end : {static_cast<Node *>(stretch->way), stretch->way->end()}) end->setLocalPosition(end->localPosition() * QVector3D(1, -1, 1));
            stretch->turnsFrom += by;
            stretch->turnsTo += by;
        }
    }
    bool m_isLeft = false;
};

SCENE_TYPE(TwoSidedPart)
#include "twosidedpart.moc"
