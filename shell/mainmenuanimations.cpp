#include "mainmenuanimations.h"
#include "catalogue/modelscenes.h"
#include "core/photograph.h"
#include "engine/drawnbounds.h"
#include <QtMath>
#include <algorithm>

constexpr int PressSeen = 60;        // ms; the menu answers first, the model follows
constexpr float SlideFrom = 6, SlideSpeed = 15; // units, units a second
constexpr float FastestHeld = 5, FastestFree = 1;
constexpr float Rest = 0.05f;        // s; a mouse reports less often than some screens show a picture
constexpr float Lean = 35, Aside = 15, FieldOfView = 30; // degrees: whoever stands at the table sees it so
constexpr float Margin = 1.06f;      // around all that the model passes while it turns

MainMenuAnimations::MainMenuAnimations(QObject *parent) : QObject(parent)
{
    m_loading.setSingleShot(true);
    m_loading.setInterval(PressSeen);
    connect(&m_loading, &QTimer::timeout, this, &MainMenuAnimations::LoadAnimation);
}

MainMenuAnimations::~MainMenuAnimations() = default;

void MainMenuAnimations::ChangeAnimation(PrefsController::CurrentWeapon weapon)
{
    const QString name = PrefsController::nameOf(weapon);
    if (name == selected_weapon)
        return;
    selected_weapon = name;
    if (m_scene) m_showcase->visible = false; // under the next one's name it would be taken for that
    m_loading.start(); // once more when the next model is chosen quickly
}

// Circles round the pivot, on which its outermost corners move.
static std::vector<QVector3D> passedBy(const std::vector<QVector3D> &corners)
{
    std::vector<QVector2D> profile; // how far from the pivot, and how far up along it
    for (const QVector3D &corner : corners) profile.emplace_back(corner.toVector2D().length(), corner.z());
    constexpr int Ways = 16, Places = 32;
    std::vector<QVector3D> passed;
    for (int way = 0; way <= Ways; ++way) {
        const float lean = float(M_PI) * float(way) / Ways;
        const QVector2D outward(std::sin(lean), std::cos(lean));
        const QVector2D outermost = *std::ranges::max_element(profile, {}, [&](const QVector2D &at) { return QVector2D::dotProduct(at, outward); });
        for (int place = 0; place < Places; ++place) {
            const float turn = 2 * float(M_PI) * float(place) / Places;
            passed.emplace_back(outermost.x() * std::cos(turn), outermost.x() * std::sin(turn), outermost.y());
        }
    }
    return passed;
}

void MainMenuAnimations::LoadAnimation()
{
    std::unique_ptr<Scene> before = std::move(m_scene); // its table is shown until the new one is there
    if (!modelFolder(selected_weapon).isEmpty())
        m_scene = openModel(selected_weapon);
    if (m_scene && m_scene->find<GameController>()) {
        poseForIcon(*m_scene);
        for (Node *part : m_scene->findChildren<Node *>()) part->shownAs = Node::solidMaterial; // also what the first step would have a finger reach through
        layDown(*m_scene);
        RootDetail *weapon = m_scene->find<GameController>()->rootDetail;
        const bool pointsLeft = weapon->right().x() > 0;

        const auto [low, high] = drawnBounds(*m_scene);
        const QVector3D middle = (low + high) / 2;
        m_reach = (high - middle).length();

        m_showcase = new Node(m_scene->root);
        m_dummy = new Node(m_showcase);
        m_showcase->hangOn(m_scene->root);
        m_dummy->hangOn(m_showcase);
        m_showcase->setWorldPose({middle, QQuaternion::fromEulerAngles(-90, 0, 0)}); // the pivot stands upright
        m_dummy->setWorldPose(m_showcase->worldPose());
        weapon->hangOn(m_dummy);
        m_corners = drawnCorners(*m_scene, weapon);
        for (QVector3D &corner : m_corners) corner = m_dummy->worldPose().inverse() * corner;
        m_passed = passedBy(m_corners);
        m_dummy->setLocalRotation(QQuaternion::fromAxisAndAngle(0, 0, 1, pointsLeft ? -Aside : Aside)); // the muzzle toward the viewer
        m_scene->camera->fieldOfView = FieldOfView;
        m_away = SlideFrom;
        place();
    }
    isMissing = !m_scene;
    emit changed();
}

// How high they must be held, turned like that, for the lowest one to touch the table.
static float heightOf(const std::vector<QVector3D> &places, const QQuaternion &turn)
{
    const QVector3D down = turn.conjugated().rotatedVector({0, -1, 0});
    float deepest = 0;
    for (const QVector3D &place : places) deepest = std::max(deepest, QVector3D::dotProduct(place, down));
    return Scene::TableHeight + deepest;
}

// The eye takes in all that the model passes in a whole turn, so it rests while the model turns.
void MainMenuAnimations::place() const
{
    m_showcase->setWorldPosition({m_away, heightOf(m_corners, m_dummy->worldRotation()), 0});
    const QQuaternion tilt = m_showcase->worldRotation();
    const Pose highest{{0, heightOf(m_passed, tilt), 0}, tilt};
    std::vector<QVector3D> places;
    for (const QVector3D &place : m_passed) places.push_back(highest * place);
    const float lean = qDegreesToRadians(Lean);
    m_scene->camera->takeIn(places, {0, -std::cos(lean), std::sin(lean)}, {0, 0, 1}, Margin);
}

// --- turning ---

static QQuaternion turned(const QQuaternion &from, const QQuaternion &delta, float share)
{
    return delta.isIdentity() ? from : QQuaternion::nlerp(from, from * delta, share).normalized(); // at rest not even the last digit may move
}

void MainMenuAnimations::onFrame(float time)
{
    if (!m_scene)
        return;
    if (canRotate)
        follow(time);
    if (m_away <= 0) { // the first glance is the best one
        m_showcase->setLocalRotation(turned(m_showcase->localRotation(), deltaQuaternionV, time));
        m_dummy->setLocalRotation(turned(m_dummy->localRotation(), deltaQuaternionH, time));
    }
    m_away = std::max(0.0f, m_away - SlideSpeed * time);
    place();
}

bool MainMenuAnimations::press(qreal x, qreal y)
{
    if (!m_scene)
        return false;
    const QVector2D finger{float(x), float(y)};
    const Ray ray = m_scene->camera->ray(finger);
    m_finger = mouseLastPos = finger;
    mouseDeltaPos = {};
    m_still = 0;
    return canRotate = m_showcase->worldPosition().distanceToLine(ray.origin, ray.direction.normalized()) < m_reach;
}

void MainMenuAnimations::drag(qreal x, qreal y, qreal screenWidth)
{
    m_finger = {float(x), float(y)};
    m_screenWidth = float(screenWidth);
}

// Frame by frame, so that a finger at rest holds the model still.
void MainMenuAnimations::follow(float time)
{
    m_still = m_finger == mouseLastPos ? m_still + time : 0;
    if (m_still > 0 && m_still < Rest)
        return;
    mouseDeltaPos = (m_finger - mouseLastPos) / m_screenWidth * 360;
    mouseLastPos = m_finger;
    turnBy(mouseDeltaPos, FastestHeld);
}

void MainMenuAnimations::release()
{
    if (!canRotate)
        return;
    canRotate = false;
    if (m_finger != mouseLastPos) // a flick may end within a frame
        follow(0);
    turnBy(mouseDeltaPos, FastestFree);
}

void MainMenuAnimations::turnBy(QVector2D degrees, float fastest)
{
    const bool isLevel = std::abs(degrees.x()) > std::abs(degrees.y());
    const bool isTurnedOver = QVector3D::dotProduct(m_showcase->forward(), m_scene->camera->up()) < 0; // yet the near side follows the finger
    deltaQuaternionH.setZ(isLevel ? std::clamp(isTurnedOver ? degrees.x() : -degrees.x(), -fastest, fastest) : 0);
    deltaQuaternionV.setX(isLevel ? 0 : std::clamp(degrees.y(), -fastest, fastest));
}
