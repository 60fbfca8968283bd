#include "models/common/feeding/feed.h"

// Where the bolt reaches the magazine no longer, it seizes the round that it has taken.
class Pp2000Feed : public Feed {
    Q_OBJECT
protected:
    void onCheckState() override
    {
        if (m_state == Feeding && !reachesRoundsWhen()) toChamber();
        Feed::onCheckState();
    }
};

SCENE_TYPE(Pp2000Feed)
#include "pp2000feed.moc"
