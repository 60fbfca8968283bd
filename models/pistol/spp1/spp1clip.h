// Four rounds held by their rims: they go into the barrels together, and their cases stay in it. Laid on the ammunition box
// it is filled again.
#pragma once
#include "models/common/prop.h"
#include "models/common/slidingpart.h"

class Spp1Clip : public SlidingPart {
    Q_OBJECT
    SCENE_PART(Node*, darts)             // a child for each barrel
    SCENE_PART(SlidingPart*, barrels)
    SCENE_PART(Prop*, ammoBox)
    SOUND_FIELD(soundReload)
public:
    void onAllAttach() override;
    void onAllDetach() override;
    void OnCollision(const Contact &contact) override;
    bool fire(int barrel); // false: spent
protected:
    bool canFit() const override { return fires() && SlidingPart::canFit(); }
    void afterOnUpdate() override;
private:
    bool fires() const;
    bool fill(); // false: it was full
};
