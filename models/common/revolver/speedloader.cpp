#include "speedloader.h"
#include <cmath>

SCENE_TYPE(Speedloader)

void Speedloader::afterOnStart()
{
    SlidingPart::afterOnStart();
    for (int i = 0; i < chambers->carried; ++i)
        m_looks.push_back(scene->create<BulletShell>(game->round, ring));
}

void Speedloader::onAllDetach()
{
    SlidingPart::onAllDetach();
    show(true);
}

void Speedloader::show(bool loaded)
{
    m_isLoaded = loaded;
    for (size_t i = 0; i < m_looks.size(); ++i) {
        m_looks[i]->visible = loaded;
        m_looks[i]->setLocalPosition(chambers->fromAxis(int(i)));
    }
}

void Speedloader::afterOnUpdate()
{
    SlidingPart::afterOnUpdate();
    if (m_isLoaded && isHome() && releases()) {
        chambers->takeCarried();
        show(false);
    } else if (!m_isLoaded && isOff() && !held && refills() && chambers->carryLoose()) {
        onAllDetach();
        soundCtrl->PlaySound(soundReload);
        game->say(objectName() + ": filled");
    }
}
