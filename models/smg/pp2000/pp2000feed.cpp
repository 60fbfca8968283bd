#include "models/common/feeding/feed.h"

// The bolt seizes the round that it has taken as soon as the receiver is lifted over it.
class Pp2000Feed : public Feed {
    Q_OBJECT
    SCENE_WHEN(seizesWhen, false)
public:
    void onUpdate() override
    {
        if (m_state == Feeding && seizesWhen()) toChamber();
        Feed::onUpdate();
    }
};

SCENE_TYPE(Pp2000Feed)
#include "pp2000feed.moc"
