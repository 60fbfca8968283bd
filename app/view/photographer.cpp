#include "photographer.h"
#include "painter.h"
#include "engine/report.h"
#include "engine/visiblebounds.h"
#include <QFileInfo>
#include <QOffscreenSurface>
#include <QSaveFile>
#include <algorithm>
#include <unistd.h>

void findScreen(char **argv)
{
    // this platform has no OpenGL: the picture would stay white
    if (qgetenv("QT_QPA_PLATFORM") == "offscreen") qunsetenv("QT_QPA_PLATFORM");
    for (const char *screen : {"DISPLAY", "WAYLAND_DISPLAY", "QT_QPA_PLATFORM"})
        if (qEnvironmentVariableIsSet(screen)) return;
    std::vector<char *> again{const_cast<char *>("xvfb-run"), const_cast<char *>("-a")};
    for (char **word = argv; *word; ++word) again.push_back(*word);
    again.push_back(nullptr);
    execvp(again[0], again.data());
    fputs("no screen, and no xvfb-run that would make one\n", stderr);
}

bool savePicture(const QImage &picture, const QString &file, int quality)
{
    QSaveFile whole(file); // on a full disk half a picture would stay, and count as drawn
    const QByteArray format = QFileInfo(file).suffix().toUtf8();
    if (whole.open(QFile::WriteOnly) && picture.save(&whole, format, quality) && whole.commit()) return true;
    report(file + ": no picture can be saved there, or not in this format");
    return false;
}

// There is only one painter, whose shaders take seconds to compile. It paints what has changed into its last picture.
static QImage paint(const Picture &picture, QSize size)
{
    static QOffscreenSurface &surface = *new QOffscreenSurface;
    static QOpenGLContext &context = *new QOpenGLContext;
    if (!context.isValid()) {
        surface.create();
        context.create();
    }
    if (!context.makeCurrent(&surface)) qFatal("no OpenGL here; try xvfb-run");
    static Painter &painter = *new Painter;
    static std::unique_ptr<QOpenGLFramebufferObject> target;
    if (!target || target->size() != size) target = std::make_unique<QOpenGLFramebufferObject>(size);
    painter.paint(picture, *target);
    return target->toImage();
}

Photographer::Photographer(Scene &scene, QSize size) : m_scene(scene), m_size(size)
{
    scene.camera->screen = size;
    m_scenery.show(&scene);
}

QImage Photographer::take() { return paint(m_scenery.now(), m_size); }

QImage Photographer::takeFinely(bool cutOut)
{
    Picture picture = m_scenery.now();
    picture.care = Care::MostAtOnce;
    picture.quality.cutOut = cutOut;
    return paint(picture, m_size);
}

QRectF seenOn(const Scene &scene, const Node *only)
{
    const QSizeF screen = scene.camera->screen;
    QPolygonF seen;
    for (const QVector3D &corner : visibleCorners(scene, shapesOn(only))) {
        const QVector3D pixel = scene.camera->toScreen(corner);
        seen << QPointF(pixel.x(), screen.height() - pixel.y());
    }
    return seen.boundingRect() & QRectF({}, screen);
}

QRect Photographer::closeUp(const Node *only, int margin) const
{
    const QRectF seen = seenOn(m_scene, only), part = seen.adjusted(-margin, -margin, margin, margin);
    if (only && seen.isEmpty()) return closeUp(); // it is hidden, or has no shape
    QRectF shown({}, QSizeF(m_size).scaled(part.size(), Qt::KeepAspectRatioByExpanding).boundedTo(m_size));
    shown.moveCenter(part.center());
    shown.moveLeft(std::clamp(shown.left(), 0.0, m_size.width() - shown.width()));
    shown.moveTop(std::clamp(shown.top(), 0.0, m_size.height() - shown.height()));
    return shown.toRect();
}
