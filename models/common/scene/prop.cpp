#include "prop.h"
#include "core/detail.h"
#include "core/multitouchcontroller.h"
#include "engine/visiblebounds.h"

SCENE_TYPE(Prop)

void Prop::show(bool shown)
{
    visible = shown;
    m_body = shown ? scene->physics.addBody(this, 1, true) : nullptr;
}

void Prop::onFrame()
{
    if (!m_body) return;
    const auto isUnder = [this](QVector2D finger) {
        const Ray ray = scene->camera->ray(finger);
        const QVector3D at = ray.origin + ray.direction * ((worldPosition().y() - ray.origin.y()) / ray.direction.y());
        const Extent box = visibleBounds(*scene, this);
        const bool isOn = at.x() > box.low.x() && at.x() < box.high.x() && at.z() > box.low.z() && at.z() < box.high.z();
        return isOn && scene->physics.takeableAlong(ray).empty(); // if a part lies there, the finger takes that part
    };
    constexpr float Still = 20; // pixels
    for (const Touch &touch : scene->find<MultiTouchController>()->pointers()) {
        if (touch.phase == Touch::Began && isUnder(touch.position)) m_finger = touch;
        if (!m_finger || touch.id != m_finger->id || !touch.isEndedOrCanceled()) continue;
        const bool isClick = (touch.position - std::exchange(m_finger, {})->position).length() < Still;
        const auto hits = scene->physics.takeableAlong(scene->camera->ray(touch.position));
        const Detail *over = hits.empty() ? nullptr : Detail::looseOwnerOf(hits.front().owner);
        if (isClick || over) emit touched(over); // else it has moved the view
    }
}
