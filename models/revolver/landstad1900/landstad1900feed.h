// The rounds' way through two chambers: the slide pushes one from the magazine into the lower chamber, half a turn brings it
// up before the barrel, and there the slide takes it out again, fired or not.
#pragma once
#include "models/common/revolver/chambers.h"
#include "models/common/magazinefeed.h"

class landstad1900Feed : public MagazineFeed { // its chamberPath: out of the upper chamber; its feedPath ends in the lower one
    Q_OBJECT
    SCENE_PART(Chambers*, chambers)
    Q_PROPERTY(bool hasRoom READ hasRoom) // in the lower chamber
public:
    void onAllAttach() override;
    void onUpdate() override;
    void OnZatvor() override;
    void strike() override;
private:
    bool hasRoom() const { return chambers->at(Lower) >= 0 && !chambers->in(chambers->at(Lower)); }
    ChamberRound *upper() const { return chambers->inLine() && chambers->at(Upper) >= 0 ? chambers->in(chambers->at(Upper)) : nullptr; }
    static constexpr float Upper = 0, Lower = 180; // degrees
    bool m_wasClosed = true;                       // the slide: as it leaves, its extractor takes the upper round along
};
