#include "webleyfosberystud.h"

SCENE_TYPE(webleyfosberyStud)

void webleyfosberyStud::afterOnUpdate()
{
    const float back = slide->back();
    const bool isHome = back < 0.02f;
    if (isHome && m_turned == 1) m_isReturning = false; // the cylinder has been told
    if (back > 0.97f) m_isReturning = true;
    m_turned = !m_isReturning ? back / 2 : isHome ? 1 : 1 - back / 2;
}
