#include "multitouchcontroller.h"
#include "cameracontroller.h"
#include "catalogue/settings.h"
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
    const Ray ray = scene->camera->ray(middle + (pixel - middle) * narrowed);
    if (ray.direction.y() == 0) return ray.origin; // it never meets the plane
    return ray.origin - ray.direction * (ray.origin.y() / ray.direction.y());
}

bool MultiTouchController::Grip::holds() const { return part && part->held; }

Detail *MultiTouchController::takenBy(int touchId) const
{
    for (const Grip &grip : m_grips)
        if (grip.part && grip.touchId == touchId) return grip.part;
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

// Another finger may still rest on that part, though the part has dropped it: from now on only this one moves it.
void MultiTouchController::handOver(int finger, Detail *to)
{
    for (Grip &grip : m_grips)
        if (grip.part == to) grip.part = nullptr;
    m_grips[finger].part = to;
}

std::vector<Touch> MultiTouchController::pointers() const
{
    std::vector<Touch> all = scene->input.touches;
    // also while a finger is on the screen, the button moves the part that it has taken, and lets it go
    const bool counts = all.empty() || takenBy(Input::Left);
    for (const Touch &press : scene->input.presses)
        if (press.id == Input::Left && (counts || press.isEndedOrCanceled())) all.push_back(press);
    return all;
}

void MultiTouchController::followFingers()
{
    const std::vector<Touch> touches = pointers();
    releaseLifted(touches);
    if (scene->input.touches.empty()) moveViewByMouse(); // a desktop may have a touch screen, too
    else moveViewByFingers();
    for (const Touch &touch : touches)
        if (touch.phase == Touch::Began && game->isRunning()) grab(touch);
}

// Lets go what a lifted finger holds; and while no game runs, what any finger holds.
void MultiTouchController::releaseLifted(const std::vector<Touch> &touches)
{
    for (Grip &grip : m_grips) {
        const auto isItsEnd = [&grip](const Touch &touch) { return touch.id == grip.touchId && touch.isEndedOrCanceled(); };
        const auto end = std::ranges::find_if(touches, isItsEnd);
        const bool isLifted = end != touches.end();
        if (!isLifted && game->isRunning()) continue;
        const bool isClick = isLifted && game->isRunning() && end->phase == Touch::Ended;
        if (isClick && grip.holds() && !grip.part->finger.hasMoved) grip.part->onClick();
        if (Detail *part = std::exchange(grip.part, nullptr)) part->dropFinger();
        if (isLifted) grip.touchId.reset();
    }
}

void MultiTouchController::moveHeldParts()
{
    for (const Touch &touch : pointers()) {
        const bool isLifted = touch.phase == Touch::Ended; // the part first follows it to where it was lifted
        Detail *part = takenBy(touch.id);
        if (part && (touch.phase == Touch::Held || isLifted)) part->finger.moveTo(placeUnder(touch.position));
    }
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
    if (resting.empty()) { // the mouse may go on, whose button is still down
        m_pannedFrom = scene->input.pointer;
        return game->cameraController->startPinch(m_pannedFrom.length()); // as moveViewByMouse() measures it
    }
    const bool isPair = resting.size() > 1; // a third finger counts once one of these is lifted
    const QVector2D one = resting[0].position;
    const QVector2D other = isPair ? resting[1].position : one;
    const QVector2D middle = (one + other) / 2;
    const float spread = (one - other).length();
    const bool oneComesOrGoes = std::ranges::any_of(scene->input.touches, [](const Touch &touch) { return touch.phase != Touch::Held; });
    if (m_grips[0].isInUse() || m_grips[1].isInUse() || oneComesOrGoes) {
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
    constexpr int Near = 10; // pixels
    const auto [part, point] = partNear(touch.position, Near);
    if (!part) return;
    if (game->gameState() == GameController::waiting) game->resume();
    const int free = m_grips[0].isInUse() ? 1 : 0;
    if (m_grips[free].isInUse() || part->held) return;
    m_grips[free].touchId = touch.id;
    handOver(free, part);
    game->cameraController->pan({}, 0); // a view that glides on would move the part under the finger
    game->gui->backToTask(); // why no shot came, or a part did not move, has been read
    part->onTouchDown(placeUnder(touch.position), point, free);
}
