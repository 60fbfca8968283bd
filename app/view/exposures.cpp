// The patient painter: once nothing moves, many exposures make one fine picture. For each of them lamps and pixels are shifted
// a little, which gives soft shadows and smooth edges. Machines with and without a graphics card paint the same.
#include "painter.h"
#include <cmath>

constexpr QSize LampMap(2048, 1024);

void Painter::prepareExposures(QSize size)
{
    if (!m_exposed.finish) {
        m_exposed = makeLit("#define EXPOSED\n");
        m_lampHeight = program("height.vert", "nothing.frag", "#define EXPOSED\n");
        m_collect = program("whole.vert", "collect.frag");
        m_print = program("whole.vert", "print.frag");
        for (Lamp *lamp : {&m_key, &m_sky}) lamp->heights = std::make_unique<Depths>(LampMap);
    }
    if (m_plate && m_plate->size() == size) return;
    m_plate = std::make_unique<QOpenGLFramebufferObject>(size);
    m_film = std::make_unique<QOpenGLFramebufferObject>(size, QOpenGLFramebufferObject::NoAttachment, GL_TEXTURE_2D, GL_RGBA16F);
}

// Draws the lamp's depth map. It covers only the things on the table, so that its pixels are as fine as possible.
void Painter::paintLampMap(const Picture &picture, const Lamp &lamp)
{
    const auto throwsShadow = [&](size_t i) {
        return picture.things[i].look == Look::Solid && m_changes.areas[i].top > Scene::TableHeight;
    };
    QPolygonF shadows;
    for (size_t i = 0; i < picture.things.size(); ++i)
        if (throwsShadow(i))
            for (const QVector3D &corner : picture.things[i].mesh->extent.corners())
                shadows << shadowOf(picture.things[i].place.map(corner), lamp.slant).toPointF();
    constexpr float Rim = 0.02f; // a border without shadows, which also stands for everything outside the map
    const QRectF covered = shadows.empty() ? QRectF(0, 0, 1, 1) : shadows.boundingRect().adjusted(-Rim, -Rim, Rim, Rim);
    const QVector4D covers(covered.x(), covered.y(), 1 / covered.width(), 1 / covered.height());
    glBindFramebuffer(GL_FRAMEBUFFER, lamp.heights->target);
    paintOn(LampMap, QRect({}, LampMap));
    glClear(GL_DEPTH_BUFFER_BIT);
    m_lampHeight->bind();
    m_lampHeight->setUniformValue("keyCovers", covers);
    m_lampHeight->setUniformValue("keySlant", lamp.slant);
    draw(picture, *m_lampHeight, throwsShadow);
    m_exposed.set(QByteArray(lamp.name) + "Covers", covers);
    m_exposed.set(QByteArray(lamp.name) + "Slant", lamp.slant);
}

// A point on a disc for each exposure. Each `step` gives another order, so that lamp, sky and pixels vary independently. Only an odd one
// reaches all of them, as their number is a power of 2.
QVector2D Painter::onDisc(int step) const
{
    constexpr float GoldenAngle = 2.39996f; // radians: turned by it again and again, points lie evenly on the disc
    const float place = float(m_exposures * step % Exposures); // in this order
    const float far = std::sqrt((place + 0.5f) / Exposures), turn = GoldenAngle * place;
    return QVector2D(std::cos(turn), std::sin(turn)) * far;
}

void Painter::expose(const Picture &picture)
{
    m_key.slant = Slant + onDisc(19) * 0.11f;
    // more of the sky's light comes from the window's side; very flat rays would need a huge map
    const QVector2D sky = onDisc(13) * 0.70f + Slant * 0.22f;
    m_sky.slant = sky / std::sqrt(1 - sky.lengthSquared());
    m_exposed.set("chance", QVector2D(0.7549f, 0.5698f) * float(m_exposures));
    glEnable(GL_DEPTH_TEST);
    glDepthFunc(GL_LEQUAL);
    glDepthMask(GL_TRUE);
    glEnable(GL_CULL_FACE);
    for (const Lamp *lamp : {&m_key, &m_sky}) paintLampMap(picture, *lamp);
    for (const Lamp *lamp : {&m_key, &m_sky}) give(lamp->slot, lamp->heights->texture);
    glDisable(GL_CULL_FACE);

    Picture shifted = picture; // by less than a pixel
    const QVector2D aside = onDisc(21) * 0.9f / QVector2D(float(m_plate->width()), float(m_plate->height()));
    const QVector4D ahead = picture.toScreen.row(3);
    shifted.toScreen.setRow(0, picture.toScreen.row(0) + ahead * aside.x());
    shifted.toScreen.setRow(1, picture.toScreen.row(1) + ahead * aside.y());
    paintScene(shifted, *m_plate);

    glDisable(GL_SCISSOR_TEST);
    m_film->bind();
    if (m_exposures++ == 0) {
        glClearColor(0, 0, 0, 0);
        glClear(GL_COLOR_BUFFER_BIT);
    }
    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE);
    m_collect->bind();
    m_collect->setUniformValue("fraction", 1.0f / Exposures);
    paintWhole(*m_plate);
    glDisable(GL_BLEND);
}

// Blends the sum of the exposures into the screen's picture: the more there are, the stronger.
void Painter::develop(QOpenGLFramebufferObject &target)
{
    const float done = float(m_exposures) / Exposures;
    target.bind();
    glEnable(GL_BLEND);
    glBlendColor(0, 0, 0, 1 - done);
    glBlendFunc(GL_ONE, GL_CONSTANT_ALPHA);
    m_print->bind();
    m_print->setUniformValue("done", done);
    paintWhole(*m_film);
    glDisable(GL_BLEND);
}

// Continues with the exposures of this picture: one for each frame, or all of them at once. Returns false after the last one.
bool Painter::paintAtRest(const Picture &picture, QOpenGLFramebufferObject &target)
{
    prepareExposures(target.size());
    m_changes.onScreen = QRect({}, target.size());
    const int until = picture.care == Care::MostAtOnce ? Exposures : std::min(m_exposures + 1, Exposures);
    while (m_exposures < until) expose(picture);
    develop(target);
    return m_exposures < Exposures;
}
