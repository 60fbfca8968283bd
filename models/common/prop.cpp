#include "prop.h"

SCENE_TYPE(Prop)

void Prop::show(bool shown)
{
    visible = shown;
    m_body = shown ? scene->physics.addBody(this, 1, true) : nullptr;
}
