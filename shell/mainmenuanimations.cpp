#include "mainmenuanimations.h"
#include "catalogue/modelscenes.h"
#include "engine/drawnbounds.h"
#include <QtMath>
#include <algorithm>

constexpr int PressSeen = 60;        // ms; the menu answers first, the model follows
constexpr float SlideFrom = 6, SlideSpeed = 15; // units, units a second
constexpr float FastestHeld = 5, FastestFree = 1;
constexpr float Rest = 0.05f;        // s; a mouse reports less often than some screens show a picture
constexpr float Margin = 1.12f;      // around the model at its widest
constexpr float FieldOfView = 30;    // degrees; a wider one would bend what turns toward the eye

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

void MainMenuAnimations::LoadAnimation()
{
    std::unique_ptr<Scene> before = std::move(m_scene); // its table is shown until the new one is there
    if (!modelFolder(selected_weapon).isEmpty())
        m_scene = openModel(selected_weapon);
    if (m_scene && m_scene->find<GameController>()) {
        auto *game = m_scene->find<GameController>();
        game->StartGame(GameController::detaching); // all parts in their places
        for (Node *part : m_scene->findChildren<Node *>()) part->shownAs = Node::solidMaterial; // also what the first step would have a finger reach through
        RootDetail *weapon = game->rootDetail;

        const auto [low, high] = drawnBounds(*m_scene);
        const QVector3D middle = (low + high) / 2;
        m_reach = (high - middle).length();

        m_showcase = new Node(m_scene->root);
        m_dummy = new Node(m_showcase);
        m_showcase->hangOn(m_scene->root);
        m_dummy->hangOn(m_showcase);
        m_showcase->setWorldPosition(middle);
        m_dummy->setWorldPosition(middle);
        weapon->hangOn(m_dummy);
        m_scene->camera->fieldOfView = FieldOfView;
        m_away = SlideFrom;
        place();
    }
    isMissing = !m_scene;
    emit changed();
}

void MainMenuAnimations::place() const
{
    const float height = Scene::TableHeight + m_reach + 0.1f;
    m_showcase->setWorldPosition({m_away, height, 0});
    Camera *camera = m_scene->camera;
    const float up = std::tan(qDegreesToRadians(camera->fieldOfView / 2));
    const float across = up * float(camera->screen.width() / std::max(1.0, camera->screen.height()));
    camera->setWorldPosition({0, height + Margin * m_reach / std::min(across, 2 * up), 0});
    camera->setWorldRotation(QQuaternion::fromEulerAngles(90, 0, 0));
}

// --- turning ---

static QQuaternion turned(const QQuaternion &from, const QQuaternion &delta, float share)
{
    return QQuaternion::nlerp(from, from * delta, share).normalized();
}

void MainMenuAnimations::onFrame(float time)
{
    if (!m_scene)
        return;
    if (canRotate)
        follow(time);
    m_showcase->setLocalRotation(turned(m_showcase->localRotation(), deltaQuaternionV, time));
    m_dummy->setLocalRotation(turned(m_dummy->localRotation(), deltaQuaternionH, time));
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
    deltaQuaternionH.setZ(isLevel ? std::clamp(-degrees.x(), -fastest, fastest) : 0);
    deltaQuaternionV.setX(isLevel ? 0 : std::clamp(degrees.y(), -fastest, fastest));
}
