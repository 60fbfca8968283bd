#include "showcase.h"
#include "game/openmodel.h"
#include "engine/restingpose.h"
#include "engine/visiblebounds.h"
#include <QTimer>
#include <cmath>

constexpr int PressSeen = 60; // ms; time to paint the pressed button before the model is loaded
constexpr float SlideFrom = 6, SlideSpeed = 15; // units, units a second
constexpr float FastestHeld = 5, FastestFree = 1; // most of turnSpeed and tiltSpeed: with a finger on the model, and without
constexpr float FromAbove = 35, Aside = 15, FieldOfView = 30; // degrees: the view of a person standing at the table
constexpr float Margin = 1.06f; // free space around the turning model, as a factor

void Showcase::show(const QString &model)
{
    if (model == m_model) return;
    m_model = model;
    QTimer::singleShot(PressSeen, this, [this, model] {
        if (model == m_model) loadModel(); // no other one was chosen in the meantime
    });
}

// An outline of the space that these corners pass through when they turn about the z axis: the two rims of a drum.
static std::vector<QVector3D> passedBy(const std::vector<QVector3D> &corners)
{
    float radius = 0, low = 0, high = 0;
    for (const QVector3D &corner : corners) {
        radius = std::max(radius, corner.toVector2D().length());
        low = std::min(low, corner.z());
        high = std::max(high, corner.z());
    }
    std::vector<QVector3D> rims;
    for (float turn = 0; turn < 2 * float(M_PI); turn += 0.2f)
        for (const float z : {low, high}) rims.emplace_back(radius * std::cos(turn), radius * std::sin(turn), z);
    return rims;
}

void Showcase::loadModel()
{
    std::unique_ptr<Scene> before = std::move(m_scene); // kept until the new scene is there, so that the table stays in view
    m_scene = openModel(m_model);
    if (m_scene) {
        poseForPortrait(*m_scene);
        hangOnPivot();
        m_scene->camera->fieldOfView = FieldOfView;
        m_slidesIn = SlideFrom;
        place();
    }
    emit changed();
}

void Showcase::hangOnPivot()
{
    RootDetail *weapon = m_scene->find<GameController>()->rootDetail;
    weapon->setWorldPose(restingPose(visibleCorners(*m_scene, shapesOn(weapon)), Scene::TableHeight) *
                         weapon->worldPose()); // as it really lies
    const float aside = weapon->right().x() > 0 ? -Aside : Aside; // turns the muzzle toward the viewer
    const auto [low, high] = visibleBounds(*m_scene);
    const QVector3D middle = (low + high) / 2;
    m_radius = (high - middle).length();

    m_tilting = new Node(m_scene->root);
    m_turning = new Node(m_tilting);
    m_tilting->hangOn(m_scene->root);
    m_turning->hangOn(m_tilting);
    m_tilting->setWorldPose({middle, QQuaternion::fromEulerAngles(-90, 0, 0)}); // the pivot stands upright
    weapon->hangOn(m_turning);
    m_corners = visibleCorners(*m_scene, shapesOn(weapon));
    for (QVector3D &corner : m_corners) corner = m_turning->worldPose().inverse() * corner;
    m_passed = passedBy(m_corners);
    m_turning->setLocalRotation(QQuaternion::fromAxisAndAngle(0, 0, 1, aside));
}

// The height at which the lowest of these places, after this rotation, touches the table.
static float heightOf(const std::vector<QVector3D> &places, const QQuaternion &turn)
{
    const QVector3D down = turn.conjugated().rotatedVector({0, -1, 0});
    float deepest = 0;
    for (const QVector3D &place : places) deepest = std::max(deepest, QVector3D::dotProduct(place, down));
    return Scene::TableHeight + deepest;
}

// The camera shows the space of a full turn, so that it does not move while the model turns.
void Showcase::place() const
{
    m_tilting->setWorldPosition({m_slidesIn, heightOf(m_corners, m_turning->worldRotation()), 0});
    const QQuaternion tilt = m_tilting->worldRotation();
    const Pose highest{{0, heightOf(m_passed, tilt), 0}, tilt};
    std::vector<QVector3D> places;
    for (const QVector3D &place : m_passed) places.push_back(highest * place);
    m_scene->camera->showAll(places, FromAbove, Margin);
}

// --- turning ---

void Showcase::onFrame(float time)
{
    if (!m_scene) return;
    constexpr float Step = 1 / 60.0f; // s: the finger's movement counts in that time, however often the screen shows a frame
    m_measured += time;
    if (m_isHeld && m_measured > 0.9f * Step) {
        m_dragged = (m_finger - m_fingerBefore) / m_screenWidth * 360 * (Step / m_measured);
        m_measured = 0;
        m_fingerBefore = m_finger;
        turnBy(FastestHeld);
    }
    m_tilting->setLocalRotation((m_tilting->localRotation() * QQuaternion(1, tiltSpeed * time, 0, 0)).normalized());
    m_turning->setLocalRotation((m_turning->localRotation() * QQuaternion(1, 0, 0, turnSpeed * time)).normalized());
    m_slidesIn = std::max(0.0f, m_slidesIn - SlideSpeed * time);
    place();
}

bool Showcase::press(qreal x, qreal y)
{
    if (!m_scene) return false;
    const QVector2D finger{float(x), float(y)};
    const Ray ray = m_scene->camera->ray(finger);
    m_finger = m_fingerBefore = finger;
    m_dragged = {};
    m_measured = 0;
    return m_isHeld = m_tilting->worldPosition().distanceToLine(ray.origin, ray.direction.normalized()) < m_radius;
}

void Showcase::drag(qreal x, qreal y, qreal screenWidth)
{
    m_finger = {float(x), float(y)};
    m_screenWidth = float(screenWidth);
}

void Showcase::release()
{
    if (std::exchange(m_isHeld, false)) turnBy(FastestFree);
}

void Showcase::turnBy(float fastest)
{
    const bool isLevel = std::abs(m_dragged.x()) > std::abs(m_dragged.y());
    turnSpeed = isLevel ? std::clamp(-m_dragged.x(), -fastest, fastest) : 0;
    tiltSpeed = isLevel ? 0 : std::clamp(m_dragged.y(), -fastest, fastest);
}
