// Turns a quarter whenever the hammer is drawn, and so strikes the barrels in turn: the clip's rounds, or those put in singly.
#pragma once
#include "models/common/revolver/chambers.h"
#include "models/common/hammer.h"
#include "spp1clip.h"

class Spp1Striker : public Chamber {
    Q_OBJECT
    SCENE_PART(Hammer*, hammer)
    SCENE_PART(Spp1Clip*, clip)
    SCENE_PART(Chambers*, chambers)
public:
    Spp1Striker() { layer = Untouchable; }
    void onAllAttach() override { m_barrel = 0; }
    void onAllDetach() override { m_barrel = 0; }
    void onUpdate() override;
    int phase() const override { return m_barrel; }
    void strike() override;
private:
    int m_barrel = 0;
    bool m_turns = true;
};
