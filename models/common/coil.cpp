#include "coil.h"

SCENE_TYPE(Coil)

void Coil::onRead()
{
    setLocalPosition({from, middle, axis});
    slidesTo = {pressedTo, middle, axis};
    Driven::onRead();
    m_drawn = new Spring;
    m_drawn->setParent(this);
    m_drawn->from = from, m_drawn->to = to;
    m_drawn->axis = axis, m_drawn->middle = middle;
    m_drawn->radius = radius, m_drawn->wire = wire, m_drawn->turns = turns;
    m_drawn->pressedBy = this;
    m_drawn->onRead();
}

// Only its end moves: the coil itself is drawn on what carries both.
void Coil::onSceneStart() { m_drawn->setParent(parent()); }
