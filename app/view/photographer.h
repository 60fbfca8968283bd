// For tools that take pictures. They need no window.
#pragma once
#include "scenery.h"
#include <QImage>

// Painting needs a screen. Without one, this restarts the program on a virtual screen. Call it before creating the application object.
void findScreen(char **argv);
bool savePicture(const QImage &picture, const QString &file, int quality = -1); // false if that fails, which is reported

QRectF seenOn(const Scene &scene, const Node *only = nullptr); // the part of the screen that shows this, or all; from its upper left corner

class Photographer {
public:
    explicit Photographer(Scene &scene, QSize size = {1280, 720});
    QRect closeUp(const Node *only = nullptr, int margin = 40) const; // the part of the picture that shows this; null: all that is visible
    QImage take(); // as users see it while something moves
    QImage takeFinely(bool cutOut = false); // as they see it at rest; cutOut: on a transparent background
private:
    Scene &m_scene;
    const QSize m_size;
    Scenery m_scenery;
};
