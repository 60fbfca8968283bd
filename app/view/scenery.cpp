#include "scenery.h"
#include "catalogue/settings.h"
#include "core/game.h"
#include "engine/curve.h"
#include <cmath>

void Scenery::show(Scene *scene)
{
    if (m_scene) m_scene->onTicked = [] {};
    m_scene = scene;
    m_things.show(scene);
    m_muzzles.show(scene);
    m_game = scene ? scene->find<Game>() : nullptr;
    if (!scene) return;
    scene->onTicked = [this] { m_things.motion.stepped(); };
    m_time = scene->time();
}

// The colours and the place of the table's boards, which differ from weapon to weapon.
static Boards boards(const Scene &scene)
{
    // oiled, waxed, weathered, old, new
    static constexpr QVector3D stains[] = {
        {1.0f, 0.97f, 0.92f}, {1.03f, 0.95f, 0.84f}, {0.88f, 0.88f, 0.87f}, {0.80f, 0.71f, 0.62f}, {1.06f, 1.05f, 1.03f}};
    const quint16 chance = qChecksum(scene.name().toUtf8());
    // scenes of pistols have a larger scale, but their table must not look coarser
    const float finer = scene.root->property("mmPerUnit").toFloat() == 100 ? 1.4f : 1;
    return {.from = QVector2D(float(chance % 61), float(chance / 61 % 53)) * 0.37f,
            .turned = (chance % 2 ? 0.022f : -0.022f) * float(2 + chance / 2 % 8),
            .narrow = (0.8f + 0.05f * float(chance % 11)) * finer,
            .stain = stains[chance % std::size(stains)]};
}

// Tilt of the weapon's side. With a greater one it is not lying, but held or being turned, and this is 0.
static QVector2D tiltOf(const RootDetail &weapon)
{
    const QVector3D up = weapon.up(), side = up.y() < 0 ? -up : up;
    const QVector2D tilt(side.x(), side.z());
    return tilt * std::clamp(2 - 5 * tilt.length(), 0.0f, 1.0f);
}

static Quality quality() // that the user has chosen
{
    constexpr int samples[] = {0, 2, 4, 8};
    return {.table = std::clamp<int>(Settings::table, 0, 2),
            .gloss = std::clamp<int>(Settings::woodGloss, 0, 2),
            .darkRoom = Settings::table == 0 && !Settings::metalMirrorsRoom,
            .samples = samples[std::clamp<int>(Settings::smoothEdges, 0, 3)],
            .fineGlass = Settings::fineGlass,
            .fineWater = Settings::waterQuality % 2 == 1};
}

void Scenery::look(Picture &picture) const
{
    const Camera &camera = *m_scene->camera;
    const QVector3D eye = camera.worldPosition(), ahead = camera.forward();
    constexpr float Near = 0.1f, Far = 80, FarthestTable = 100;
    picture.eye = eye;
    picture.toScreen.perspective(camera.fieldOfView, float(camera.screen.width() / std::max(1.0, camera.screen.height())), Near, Far);
    picture.toScreen.scale(1, 1, -1); // the scene is left-handed, and OpenGL is not
    picture.toScreen *= camera.worldPose().inverse().matrix();
    const float way = ahead.y() < -0.01f ? (Scene::TableHeight - eye.y()) / ahead.y() : FarthestTable;
    picture.middle = {eye.x() + ahead.x() * way, eye.z() + ahead.z() * way};
}

float Scenery::bend() const
{
    static const QList<qreal> overTime{0, 0.6, 0.2, 1, 0.45, 0.5, 0.7, 0.9, 1, 0.6}; // of a wave
    if (!m_game || !m_game->tempo.isUnderWater) return -1;
    return Settings::waterQuality < 2 ? 0 : valueAt(overTime, m_wave);
}

Picture Scenery::now()
{
    Picture picture;
    picture.quality = quality();
    if (!m_scene) return picture;
    const float time = m_scene->time() - std::exchange(m_time, m_scene->time());
    settle();
    m_things.takeInNew();
    m_wave = std::fmod(m_wave + time * (0.1f - 0.02f * float(std::rand()) / float(RAND_MAX)), 1.0f);
    look(picture);
    picture.boards = boards(*m_scene);
    if (picture.quality.table != 0) picture.boards.stain = {1, 1, 1}; // only walnut is stained
    if (m_game && m_game->rootDetail) picture.tilt = tiltOf(*m_game->rootDetail);
    picture.water = bend();
    picture.time = picture.water < 0 ? 0 : m_time;
    picture.things = m_things.now();
    picture.bursts = m_muzzles.after(time, m_game ? m_game->tempo.ofParts : 1, picture.water >= 0);
    return picture;
}
