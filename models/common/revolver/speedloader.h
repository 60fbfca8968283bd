// Holds a cylinder's worth of rounds by their rims. Set on the open, empty cylinder, it lets them drop in once its knob is
// turned; as soon as that cylinder is closed, and enough rounds lie about, it comes back full.
//
//     Speedloader { id: loader; chambers: rounds; ring: ring; releases: knob.Open; refills: crane.Fitted }
#pragma once
#include "chambers.h"
#include "models/common/slidingpart.h"

class Speedloader : public SlidingPart { // on a way out of the cylinder
    Q_OBJECT
    SCENE_PART(Chambers*, chambers) // for as many rounds as these say it carries
    SCENE_PART(Node*, ring) // the middle of their bases
    SCENE_WHEN(releases, false)
    SCENE_WHEN(refills, false)
    Q_PROPERTY(bool loaded MEMBER m_isLoaded)
    SOUND_FIELD(soundReload)
public:
    Speedloader() { extra = true; }
    void onAllDetach() override;
protected:
    void afterOnStart() override;
    void afterOnUpdate() override;
private:
    void show(bool loaded);
    std::vector<BulletShell *> m_looks;
    bool m_isLoaded = false;
};
