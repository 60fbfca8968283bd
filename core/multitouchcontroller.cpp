#include "multitouchcontroller.h"
#include "cameracontroller.h"
#include "catalogue/prefscontroller.h"
#include "engine/device.h"
#include "engine/shape.h"
#include "gamecontroller.h"
#include "tutorialanimationcontroller.h"

SCENE_TYPE(MultiTouchController)

void MultiTouchController::onSceneStart() { game = scene->find<GameController>(); }

// Where the finger's ray meets the ground, y = 0: the middle of a weapon that lies on its side. The kick of a shot moves nothing
// under a finger that rests.
QVector3D MultiTouchController::GetTouchToMovePlanePoint(QVector2D touchPos) const
{
    const auto reach = [](float degrees) { return std::tan(degrees / 2 * float(M_PI) / 180); };
    const QVector2D middle(float(scene->camera->screen.width()) / 2, float(scene->camera->screen.height()) / 2);
    const Ray ray = scene->camera->ray(middle + (touchPos - middle) * (reach(CameraController::DefaultFOV) / reach(scene->camera->fieldOfView)));
    return ray.direction.y() == 0 ? ray.origin : ray.origin - ray.direction * (ray.origin.y() / ray.direction.y());
}

// A desktop may have both: the mouse works as long as no finger is on the screen.
bool MultiTouchController::usesTouches() const
{
    return Device::isHandheld() || !scene->input.touches.empty();
}

// A catch that was only pressed, and let go again, stays so for a moment, as under another hand: who has but one finger
// draws next what it frees. So does a trigger that lets a part go once it has been pulled.
void MultiTouchController::release(Grip &grip)
{
    constexpr float Stirs = 0.1f, Pulls = 0.3f; // units; s
    DetailController *part = std::exchange(grip.held, nullptr);
    grip.isLifted = false;
    if (!part) return;
    const bool isOnlyFreed = part->handed && part->fingerWay().length() < Stirs;
    if (part->turnsByTap() && part->isOnlyTapped()) m_tapped = part, m_tappedAt = part->takenAt;
    if (!part->follows()) part->onTouchUp();
    if (part->liesLoose()) return; // a grip, taken by its trigger
    if (isOnlyFreed && (game->isDetaching() || !isAction(*part))) return keepFree(part);
    if (!part->handsTo || !part->handsWhen.names(part) || isAction(*part->handsTo)) return;
    m_pressed = part;
    m_pressedUntil = scene->time() + Pulls;
}

// Whoever fires works that with one finger, and its catch is a safety or a slide stop.
bool MultiTouchController::isAction(const DetailController &part) { return part.keptIn(); }

void MultiTouchController::keepFree(DetailController *part)
{
    constexpr float Waits = 6; // s
    forget(part); // or what another catch has freed would stay so for ever
    part->handed = true;
    m_freed = part;
    m_freedUntil = scene->time() + Waits;
}

void MultiTouchController::forget(const DetailController *taken)
{
    if (m_freed && m_freed != taken && !m_freed->held) m_freed->handed = false;
    m_freed = m_pressed = nullptr;
}

DetailController *MultiTouchController::heldBy(int touch) const
{
    for (const Grip &grip : grips)
        if (grip.held && grip.touch == touch) return grip.held;
    return nullptr;
}

// Who takes a loose part to pieces that is drawn as glass means what he sees in it: the firing pin in a bolt carrier.
static bool isGlassBox(const DetailController *part)
{
    return part && part->game->isDetaching() && part->shownAs != Node::solidMaterial && DetailController::looseWith(part) == part;
}

// Who puts it together means there what is not yet home: a barrel in its slide.
static bool isHalfInGlass(const DetailController *part, const DetailController *box)
{
    const bool isInIt = part && box && part != box && box->game->isAttaching() && box->shownAs != Node::solidMaterial && DetailController::looseWith(part) == box;
    return isInIt && part->comesOff() && part->phase() > 0;
}

// In a lesson a slide that has its turn later stays where it is, and keeps fingers from the magazine behind it, but not from
// the levers that sit on it.
static bool isShielded(const RayHit &hit, const std::vector<RayHit> &locked)
{
    return std::ranges::any_of(locked, [&hit](const RayHit &before) {
        const auto *slide = qobject_cast<const DetailController *>(before.collider->owner), *part = qobject_cast<const DetailController *>(hit.collider->owner);
        if (before.distance > hit.distance || !slide || !slide->keptIn() || slide->isLocked() || slide->shownAs != Node::solidMaterial || !qobject_cast<const Shape *>(before.collider->node)) return false;
        return part && !part->isOn(slide);
    });
}

// Who takes a weapon apart, and draws at its open bolt right over the stop on the far side that keeps it in, reaches round to that.
static bool isStopBehind(const DetailController *part, const DetailController *bolt)
{
    const bool isOpen = part && bolt && part->letsGo() == bolt && bolt->game->isDetaching() && !bolt->liesLoose() && bolt->phase() != bolt->firstPhase();
    const When *kept = isOpen ? bolt->keptIn() : nullptr;
    return kept && !(*kept)() && part->handsWhen();
}

MultiTouchController::Hit MultiTouchController::under(QVector2D screen) const
{
    const Ray ray = scene->camera->ray(screen);
    const auto locked = game->isTutorial() ? scene->physics.hits(ray, 20, Untouchable) : std::vector<RayHit>();
    std::vector<Hit> hits;
    bool isInGlass = true; // so far: a folding butt is taken by that only where nothing is seen in it
    for (const RayHit &hit : scene->physics.hits(ray, 20, Touchable)) {
        if (isShielded(hit, locked)) continue;
        const Hit next{qobject_cast<DetailController *>(hit.collider->owner), hit.point};
        if (isInGlass && !game->isReachedThrough(hit.collider->node)) {
            isInGlass = false;
            if (!hits.empty() && next.part && next.part != hits[0].part && next.part->isOn(hits[0].part)) return next;
        }
        hits.push_back(next);
    }
    if (hits.empty()) return {};
    const DetailController *box = isGlassBox(hits[0].part) ? hits[0].part : nullptr;
    const auto seen = std::ranges::find_if(hits, [box, &hits](const Hit &hit) {
        if (isStopBehind(hit.part, hits[0].part)) return true;
        return box ? hit.part != box && DetailController::looseWith(hit.part) == box : isHalfInGlass(hit.part, hits[0].part);
    });
    return seen != hits.end() ? *seen : hits[0];
}

// Whatever is locked on a part that a finger can move is a handle like any other: scopes, triggers, safeties, the rear end of an
// open bolt. So is a loose part itself while it is glass, where nothing lies in it.
MultiTouchController::Hit MultiTouchController::looseUnder(QVector2D screen) const
{
    const auto locked = scene->physics.hits(scene->camera->ray(screen), 20, Untouchable);
    const auto isMoved = [this](const DetailController *part) { return part->liesLoose() || (part != game->rootDetail && part->layer == Touchable); };
    DetailController *led = nullptr; // it only goes along, as what does not turn with a bolt: that is what a finger draws there, once it is open
    for (Node *node = locked.empty() ? nullptr : locked[0].collider->owner; node; node = node->parentNode()) {
        auto *part = qobject_cast<DetailController *>(node);
        if (!part || !isMoved(part) || part->isLocked()) continue;
        if (!part->isLed()) return {led && part->phase() == part->firstPhase() ? led : part, locked[0].point};
        if (!led) led = part;
    }
    return led ? Hit{led, locked[0].point} : Hit();
}

// Of a lever on the weapon's far side a finger may see the edge, but hardly means it.
static bool isOnFarSide(const DetailController *part, QVector3D point) { return !DetailController::looseWith(part) && point.y() < 0; }

// A trigger guard, say, that comes off later.
static const DetailController *lockedUnder(const GameController &game, QVector2D screen)
{
    const auto locked = game.scene->physics.hits(game.scene->camera->ray(screen), 20, Node::Untouchable);
    const auto *part = locked.empty() ? nullptr : qobject_cast<const DetailController *>(locked[0].collider->owner);
    return part && game.touchable.contains(part) ? part : nullptr;
}

static bool waitsFor(const DetailController &part, const DetailController &lever)
{
    return std::ranges::any_of(part.needs(false), [&lever](const DetailController::Need &need) { return need.when.names(&lever); });
}

// Whoever pulls at a closed cover wants what keeps it, but not the selector below.
static bool isLeverForElse(const DetailController &lever, const DetailController *pulled) { return pulled && !lever.comesOff() && !waitsFor(*pulled, lever); }

// All that moves on a ring round that place, or only what lies in that box; distances in pixels of 720.
std::vector<MultiTouchController::Hit> MultiTouchController::beside(QVector2D screen, int distance, const DetailController *box) const
{
    constexpr int Ways = 12, Small = 25;
    const bool meansOther = lockedUnder(*game, screen);
    std::vector<Hit> found;
    for (int i = 0; i < Ways; ++i) {
        const float angle = 2 * float(M_PI) / Ways * float(i);
        const QVector2D way = QVector2D(std::cos(angle), std::sin(angle)) * float(scene->camera->screen.height()) / 720;
        const auto [part, point, _] = under(screen + way * float(distance));
        if (!part || part->isWall() || part->mustBeHit(meansOther) || std::ranges::find(found, part, &Hit::part) != found.end()) continue;
        if (box && (part == box || DetailController::looseWith(part) != box)) continue;
        found.push_back({part, point, !isOnFarSide(part, point) && under(screen + way * float(distance + Small)).part != part});
    }
    return found;
}

// Whoever presses on the ring of a tutorial means the part that it shows, though it is larger than that, and other loose
// parts lie beside or under it: most of all the one in which it sits, and which may hide it, as a carrier does its bolt. What
// sits on the weapon and is smaller may be what lets it go; a slide is not, whose bushing hardly shows.
MultiTouchController::Hit MultiTouchController::asked(QVector2D screen) const
{
    constexpr float Ring = 25, Inside = 50; // pixels of 720
    QVector3D at;
    DetailController *part = game->isTutorial() && game->tutor ? game->tutor->asksFor(&at) : nullptr;
    if (!part || part->layer != Touchable || !part->isShown()) return {};
    const Hit hit = under(screen);
    DetailController *exact = hit.part;
    const QVector2D ring = scene->camera->toScreen(at).toVector2D();
    const bool isHidden = exact && exact == DetailController::looseWith(part->parentNode()) && under(ring).part == exact;
    if ((ring - screen).length() > (isHidden ? Inside : Ring) * float(scene->camera->screen.height()) / 720) return {};
    const auto sizeOf = [this](DetailController *each) { return scene->physics.bodyShape(each).size.length(); };
    const When *kept = exact && part->letsGo() == exact ? exact->keptIn() : nullptr;
    if (kept && !(*kept)() && part->handsWhen()) return {part, at}; // drawn itself, a bolt would not pass the stop that is to be pressed
    const auto mayLetGo = [&] { return !DetailController::looseWith(exact) && (exact->letsGo() == part || part->letsGo() == exact || sizeOf(exact) < sizeOf(part)); };
    return exact && !exact->isWall() && (exact == part || game->tutor->moves(exact) || mayLetGo()) ? hit : Hit{part, at};
}

// Whoever takes a weapon apart, and has nothing left to do but to draw one part out of what lies there, draws at that: a spring in
// its bolt. In a lesson he sees it.
static DetailController *lastIn(const DetailController *box)
{
    if (!box || !box->game->isDetaching() || box->game->isTutorial() || !box->liesLoose()) return nullptr;
    DetailController *last = nullptr;
    for (const Condition &c : box->game->steps()->rows.back().wants) {
        if (c.kind != Condition::Lasting || c.holds()) continue;
        if (last || c.part == box || DetailController::looseWith(c.part) != box) return nullptr;
        last = c.part;
    }
    return last && last->layer == Node::Touchable && !last->isWall() ? last : nullptr;
}

// A finger covers more than a point: where it hits nothing that moves, it takes the thin lever right beside. What is too
// small to be hit it takes from farther off, unless something else is as near.
MultiTouchController::Hit MultiTouchController::near(QVector2D screen) const
{
    if (const Hit hit = asked(screen); hit.part) return hit;
    const Hit exact = under(screen), loose = exact.part ? Hit() : looseUnder(screen);
    if (DetailController *last = lastIn(exact.part)) return {last, last->worldPose() * last->middle()};
    const DetailController *box = isGlassBox(exact.part) ? exact.part : nullptr;
    if (exact.part && !exact.part->isWall() && !box) return exact;
    constexpr int Close = 10, Far = 25;
    for (int distance = 5; distance <= (loose.part ? Close : Far); distance += 5) {
        const std::vector<Hit> found = beside(screen, distance, box);
        if (found.empty()) continue;
        if (distance > Close && (found.size() > 1 || !found[0].isSmall || isLeverForElse(*found[0].part, lockedUnder(*game, screen)))) break;
        const auto small = std::ranges::find_if(found, &Hit::isSmall); // whoever means the large one has no need to touch beside it
        return small != found.end() ? *small : found[0];
    }
    return exact.part ? exact : loose;
}

std::vector<Touch> MultiTouchController::touches() const
{
    const Input::ButtonState &left = scene->input.buttons[Input::Left];
    std::vector<Touch> all = scene->input.touches;
    if (left.wentUp || (left.down && !usesTouches())) // let go also while a finger is on the screen
        all.push_back({Mouse, left.wentDown ? Touch::Began : left.wentUp ? Touch::Ended : Touch::Moved, scene->input.pointer});
    return all;
}

void MultiTouchController::onUpdate()
{
    if (m_pressed && m_pressed->handsWhen()) keepFree(m_pressed->handsTo);
    if (m_pressed && scene->time() > m_pressedUntil) m_pressed = nullptr;
    if (m_freed && (scene->time() > m_freedUntil || game->gameState == GameController::waiting_start)) forget(); // another round has begun
    const std::vector<Touch> touches = this->touches();
    for (Grip &grip : grips) { // since the last frame a finger may have gone, and another come under its number
        const bool isGone = std::ranges::any_of(touches, [&grip](const Touch &touch) { return touch.phase == Touch::Began && touch.id == grip.touch; });
        if (isGone || (grip.isLifted && scene->steps > grip.since)) release(grip), grip.touch = Mouse;
        if (!game->isRunning()) release(grip);
    }
    usesTouches() ? moveView() : moveViewByMouse();
    for (const Touch &touch : touches) {
        if (!game->isRunning())
            return;
        if (touch.phase == Touch::Began)
            grab(touch);
        for (Grip &grip : grips) {
            if (!touch.isEndedOrCanceled() || !grip.held || touch.id != grip.touch) continue;
            if (scene->steps == grip.since) grip.isLifted = true;
            else release(grip), grip.touch = Mouse;
        }
    }
}

// What it carries it takes along on the last bit of its way, too, on which it is lifted: on a slow machine that is long, and the
// part would not get there. What it only works has got its way by then: a trigger, whose finger ends on it.
void MultiTouchController::onFixedUpdate()
{
    for (const Touch &touch : touches())
        if (DetailController *part = heldBy(touch.id); part && (touch.isMovedOrStationary() || (touch.phase == Touch::Ended && part->liesLoose())))
            part->onTouch(GetTouchToMovePlanePoint(touch.position));
}

// --- the view ---

void MultiTouchController::pan(QVector2D to)
{
    game->cameraCtrl->MoveSpeed(QVector3D(to - mouseLastPos, 0));
    mouseLastPos = to;
}

// While no part is held. Whoever wins still has his finger on the last one: until it is lifted, it must not drag that away.
void MultiTouchController::moveView()
{
    const auto &touches = scene->input.touches;
    if (touches.empty()) return;
    const auto isSpent = [this](const Touch &touch) { return touch.id == grips[0].touch || touch.id == grips[1].touch; };
    const bool isFree = !isHolding() && std::ranges::none_of(touches, isSpent), isPair = touches.size() > 1;
    const Touch &one = touches[0], &other = touches[isPair];
    const QVector2D middle = (one.position + other.position) / 2, apart = one.position - other.position;
    if (one.phase == Touch::Began || other.phase == Touch::Began) {
        mouseLastPos = middle;
        game->cameraCtrl->StartZoom(apart);
    }
    const bool pans = isFree && !PrefsController::useAccelCamera && (isPair || PrefsController::oneFingerCameraMove);
    if (pans && (one.isMovedOrStationary() || other.isMovedOrStationary())) pan(middle);
    if (isFree && isPair && one.isMovedOrStationary()) game->cameraCtrl->Zoom(apart);
    if (one.isEndedOrCanceled()) mouseLastPos = other.position; // the finger that stays goes on without a jump
    else if (other.isEndedOrCanceled()) mouseLastPos = one.position;
}

void MultiTouchController::moveViewByMouse()
{
    const Input &input = scene->input;
    const auto &[left, right, middle] = input.buttons;
    if (right.wentDown) mouseLastPos = input.pointer;
    else if (right.down) pan(input.pointer);
    if (middle.wentDown) game->cameraCtrl->StartZoom(input.pointer);
    else if (middle.down) game->cameraCtrl->Zoom(input.pointer);
    game->cameraCtrl->Zoom(input.wheel);
}

// --- parts ---

// Whoever taps once more where he has just tapped a lever wants that back, wherever it has turned to.
DetailController *MultiTouchController::tappedAgain(QVector3D at) const
{
    constexpr float Same = 0.03f; // units
    const bool isThere = m_tapped && (at - m_tappedAt).length() < Same;
    return isThere && m_tapped->layer == Touchable && !m_tapped->isLocked() ? m_tapped : nullptr;
}

void MultiTouchController::grab(const Touch &touch)
{
    auto [part, point, _] = near(touch.position);
    const auto bares = [part](const DetailController &lever) { return part && part->letsGo() && waitsFor(*part, lever); }; // a flap, the catch below it
    if (DetailController *lever = tappedAgain(GetTouchToMovePlanePoint(touch.position)); lever && lever != part && !bares(*lever)) part = lever, point = lever->grabPoint();
    m_tapped = nullptr;
    if (!part) return;
    const bool isToBeDrawn = m_freed && !m_freed->inherits("Toggle"); // which a tap has turned already
    if (isToBeDrawn && part->isOn(m_freed) && !part->comesOff()) part = m_freed; // by its butt plate, say
    game->gameState = GameController::playing;
    forget(part);
    const bool isFreed = part->handed; // by a finger on its catch, which so has it: now this one draws it
    if (isFreed && part->finger > 0) release(grips[part->finger - 1]);
    const int free = grips[0].held ? 1 : 0;
    if (!grips[free].held && !holds(part)) {
        grips[free] = {part, touch.id, scene->steps};
        part->unsetTouchingLayer(false); // as what lies loose may be, while it is glass
        part->onTouchDown(GetTouchToMovePlanePoint(touch.position), point, free + 1);
    }
    if (isFreed) part->handed = true; // the catch stays pressed
}
