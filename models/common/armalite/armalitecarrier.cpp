#include "models/common/moving/carrier.h"

// The bolt carrier of an Armalite. The charging handle can also draw it out of the open receiver, and the forward assist pushes it home.
class ArmaliteCarrier : public Carrier {
    Q_OBJECT
    SCENE_NEEDED(handle)
    SCENE_NEIGHBOUR(Node *, handleHook) // the point on the charging handle that draws the carrier
    SCENE_WHEN(drawnOutWhen, false) // the handle has come so far that it draws the carrier out of the receiver
    SCENE_WHEN(assistedWhen, false) // the forward assist is pressed; each press pushes the carrier a little further
protected:
    void onMove() override
    {
        constexpr float Push = 0.035f, Reaches = 0.8f; // by which the assist pushes it, and from where: fractions of its stroke
        Carrier::onMove();
        if (handle->held && !held) followHandle();
        const bool isPressedAnew = assistedWhen() && !m_wasAssisted;
        m_wasAssisted = assistedWhen();
        if (isPressedAnew && back() < Reaches) putOnWay(std::max(0.0f, back() - Push), stroke);
    }
private:
    void followHandle()
    {
        if (isFitted() && isAt(stroke->end) && drawnOutWhen()) startLeaving();
        if (!isBetween()) return;
        putOnWay(handleHook->worldPosition(), firstWay());
        setOut(firstWay()->fractionAt(worldPosition()));
        if (isAt(firstWay()) && !drawnOutWhen()) enter(On);
    }
    bool m_wasAssisted = false; // in the last pass
};

SCENE_TYPE(ArmaliteCarrier)
#include "armalitecarrier.moc"
