#include "multitouchcontroller.h"
#include "cameracontroller.h"
#include "catalogue/settings.h"
#include "engine/visiblebounds.h"
#include "gamecontroller.h"
#include "guicontroller.h"

SCENE_TYPE(MultiTouchController)

// The point of the plane y = 0 under the finger. The recoil widens the view for a moment, which does not count here: a resting finger must
// not move its part.
QVector3D MultiTouchController::placeUnder(QVector2D pixel) const
{
    const auto halfView = [](float degrees) { return std::tan(qDegreesToRadians(degrees / 2)); };
    const QVector2D middle(float(scene->camera->screen.width()) / 2, float(scene->camera->screen.height()) / 2);
    const float narrowed = halfView(Camera::UsualView) / halfView(scene->camera->fieldOfView);
    return scene->camera->ray(middle + (pixel - middle) * narrowed).atHeight(0);
}

Detail *MultiTouchController::heldBy(int touchId) const
{
    for (Detail *part : game->inHand())
        if (m_touchIds[part->finger.number] == touchId) return part;
    return nullptr;
}

// The nearest part under the finger. Fingers reach through what a step or a condition of the scene has turned to glass; only
// where nothing but the receiver lies behind it, they take the glass itself.
MultiTouchController::Hit MultiTouchController::partUnder(QVector2D pixel, bool throughReceiver) const
{
    const Ray sight = scene->camera->ray(pixel);
    Hit taken;
    for (const RayHit &hit : scene->physics.takeableAlong(sight)) {
        auto *part = qobject_cast<Detail *>(hit.owner);
        if (!part) part = game->rootDetail; // one of its outer walls
        const bool isReceiver = part == game->rootDetail;
        const bool isThrough = game->looks.isReachedThrough(hit.node) || (isReceiver && throughReceiver);
        const bool isBehindGlass = taken.part && !isThrough && !isReceiver;
        if (!taken.part || isBehindGlass) taken = {part, hit.point};
        if (!isThrough) break;
    }
    if (taken.part && taken.part != game->rootDetail) return taken;
    // On a loose part's trigger, or whatever else can't leave that part, they take the loose part.
    const std::vector<RayHit> seen = scene->physics.shapesAlong(sight);
    if (seen.empty()) return taken;
    Detail *loose = Detail::looseOwnerOf(seen.front().owner);
    return loose && loose->isTakeableNow ? Hit{loose, seen.front().point} : taken;
}

std::vector<Touch> MultiTouchController::pointers() const
{
    std::vector<Touch> all = scene->input.touches;
    // also while a finger is on the screen, the button moves the part that it has taken, and lets it go
    const bool counts = all.empty() || m_touchIds[0] == Input::Left || m_touchIds[1] == Input::Left;
    for (const Touch &press : scene->input.presses)
        if (press.id == Input::Left && counts) all.push_back(press);
    return all;
}

void MultiTouchController::followFingers()
{
    const std::vector<Touch> touches = pointers();
    releaseLifted(touches);
    if (scene->input.touches.empty()) moveViewByMouse(); // a desktop may have a touch screen, too
    else moveViewByFingers();
    if (!game->isRunning()) return m_bringsRounds.reset();
    for (const Touch &touch : touches)
        if (touch.phase == Touch::Began) grab(touch);
    bringRounds(touches);
}

void MultiTouchController::releaseLifted(const std::vector<Touch> &touches)
{
    for (const Touch &touch : touches) {
        if (!touch.isEndedOrCanceled()) continue;
        if (Detail *part = heldBy(touch.id); part && touch.phase == Touch::Ended && !part->finger.hasMoved) part->onClick();
        if (Detail *part = heldBy(touch.id)) part->dropFinger(); // which a click may have handed on
        for (std::optional<int> &id : m_touchIds)
            if (id == touch.id) id.reset();
    }
}

void MultiTouchController::moveHeldParts()
{
    for (const Touch &touch : pointers()) // also one that is just lifted: its part first follows it there
        if (Detail *part = heldBy(touch.id); part && touch.phase != Touch::Canceled) part->finger.moveTo(placeUnder(touch.position));
}

// --- the view ---

void MultiTouchController::panTo(QVector2D pointer, float speed)
{
    game->cameraController->pan(pointer - m_pannedFrom, speed);
    m_pannedFrom = pointer;
}

// Moves the view while no part is held. A finger that held one as the game was paused or ended must first be lifted.
void MultiTouchController::moveViewByFingers()
{
    std::vector<Touch> resting = scene->input.touches;
    std::erase_if(resting, &Touch::isEndedOrCanceled);
    const bool isPair = resting.size() > 1; // a third finger counts once one of these is lifted
    const QVector2D one = resting.empty() ? scene->input.pointer : resting[0].position; // the mouse's button may still be down, and goes on
    const QVector2D other = isPair ? resting[1].position : QVector2D(); // the screen's corner, as for the mouse
    const QVector2D middle = isPair ? (one + other) / 2 : one;
    const float spread = (one - other).length();
    const bool oneComesOrGoes = std::ranges::any_of(scene->input.touches, [](const Touch &touch) { return touch.phase != Touch::Held; });
    if (m_touchIds[0] || m_touchIds[1] || m_bringsRounds || oneComesOrGoes) {
        m_pannedFrom = middle; // from here the view goes on without a jump, whichever fingers then move it
        return game->cameraController->startPinch(spread);
    }
    if (isPair || Settings::oneFingerCameraMove) panTo(middle, isPair ? 2 : 1); // two fingers have less room to move
    if (isPair) game->cameraController->pinch(spread);
}

void MultiTouchController::moveViewByMouse()
{
    for (const auto &[button, phase, place] : scene->input.presses) {
        const float spread = place.length(); // as if another finger rested on the screen's corner
        if (button == Input::Right && phase == Touch::Began) m_pannedFrom = place;
        if (button == Input::Right && phase == Touch::Held) panTo(place);
        if (button == Input::Middle && phase == Touch::Began) game->cameraController->startPinch(spread);
        if (button == Input::Middle && phase == Touch::Held) game->cameraController->pinch(spread);
    }
    game->cameraController->zoomBy(scene->input.wheel);
}

// --- parts ---

// The part under the finger, or the nearest one within so many pixels. In firing mode no step turns the receiver to glass, so there a
// finger on it takes what lies inside. It casts many rays: only for a finger that has just landed.
MultiTouchController::Hit MultiTouchController::partNear(QVector2D pixel, int near) const
{
    constexpr int Ring = 2, Turn = 30; // pixels, degrees
    const auto moves = [this](const Hit &hit) { return hit.part && hit.part != game->rootDetail; };
    const Hit hit = partUnder(pixel);
    if (moves(hit)) return hit;
    for (int away = Ring; away <= near; away += Ring)
        for (int angle = 0; angle < 360; angle += Turn) {
            const float turned = qDegreesToRadians(float(angle));
            const Hit beside = partUnder(pixel + float(away) * QVector2D(std::cos(turned), std::sin(turned)));
            if (moves(beside)) return beside;
        }
    return game->isFiring() ? partUnder(pixel, true) : hit;
}

void MultiTouchController::grab(const Touch &touch)
{
    const auto [part, point] = partNear(touch.position);
    if (!part) return;
    if (game->gameState() == GameController::waiting) game->resume();
    const int free = m_touchIds[0] ? 1 : 0;
    if (m_touchIds[free] || part->held) return;
    m_touchIds[free] = touch.id;
    game->cameraController->pan({}, 0); // a view that glides on would move the part under the finger
    game->gui->backToTask(); // why no shot came, or a part did not move, has been read
    part->onTouchDown(placeUnder(touch.position), point, free);
}

// --- the ammunition ---

bool MultiTouchController::isOnAmmunition(QVector2D pixel) const
{
    if (!game->ammunition() || !game->ammunition()->visible) return false;
    const QVector3D at = placeUnder(pixel);
    const Extent box = visibleBounds(*scene, game->ammunition());
    const bool isOn = at.x() > box.low.x() && at.x() < box.high.x() && at.z() > box.low.z() && at.z() < box.high.z();
    return isOn && !partNear(pixel).part; // else the finger takes that part
}

void MultiTouchController::bringRounds(const std::vector<Touch> &touches)
{
    constexpr float Still = 20; // pixels
    for (const Touch &touch : touches) {
        // a second finger that comes down elsewhere replaces the first: together they zoom, or it takes a part
        if (touch.phase == Touch::Began) m_bringsRounds = isOnAmmunition(touch.position) ? std::optional(touch) : std::nullopt;
        if (!m_bringsRounds || touch.id != m_bringsRounds->id || !touch.isEndedOrCanceled()) continue;
        const bool isClick = (touch.position - m_bringsRounds->position).length() < Still;
        if (touch.phase == Touch::Ended) emit game->bringsRounds(partUnder(touch.position).part, isClick);
        m_bringsRounds.reset();
    }
}
