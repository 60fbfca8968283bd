#include "chambers.h"
#include "models/common/slidingpart.h"

// Holds a cylinder's worth of rounds by their rims. Set on the open, empty cylinder, it lets them drop in once its knob is
// turned; as soon as that cylinder is closed, and enough rounds lie about, it comes back full.
//
//     Speedloader { id: loader; chambers: rounds; ring: ring; releases: knob.Open; refills: crane.Fitted }
class Speedloader : public SlidingPart { // on a way out of the cylinder
    Q_OBJECT
    SCENE_PART(Chambers*, chambers) // for as many rounds as these say it carries
    SCENE_PART(Node*, ring) // the middle of their bases
    SCENE_WHEN(releases, false)
    SCENE_WHEN(refills, false)
    Q_PROPERTY(bool loaded MEMBER m_isLoaded)
public:
    Speedloader() { extra = true; }
    void onAllDetach() override
    {
        SlidingPart::onAllDetach();
        show(true);
    }
protected:
    void afterOnStart() override
    {
        SlidingPart::afterOnStart();
        for (int i = 0; i < chambers->carried; ++i)
            m_looks.push_back(scene->create<BulletShell>(game->round, ring));
    }
    void afterOnUpdate() override
    {
        SlidingPart::afterOnUpdate();
        if (m_isLoaded && isHome() && releases()) {
            chambers->takeCarried();
            show(false);
        } else if (!m_isLoaded && isOff() && !held && refills() && chambers->carryLoose()) {
            onAllDetach();
            soundCtrl->PlaySound("soundReload");
            game->say(objectName() + ": filled");
        }
    }
private:
    void show(bool loaded)
    {
        m_isLoaded = loaded;
        for (size_t i = 0; i < m_looks.size(); ++i) {
            m_looks[i]->visible = loaded;
            m_looks[i]->setLocalPosition(chambers->fromAxis(int(i)));
        }
    }
    std::vector<BulletShell *> m_looks;
    bool m_isLoaded = false;
};

SCENE_TYPE(Speedloader)
#include "speedloader.moc"
