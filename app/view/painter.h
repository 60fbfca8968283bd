// Paints pictures with OpenGL: quickly while things move (painter.cpp), finely once they rest (exposures.cpp).
#pragma once
#include "areas.h"
#include <QOpenGLBuffer>
#include <QOpenGLExtraFunctions>
#include <QOpenGLFramebufferObject>
#include <QOpenGLShaderProgram>
#include <QOpenGLTexture>
#include <QOpenGLVertexArrayObject>
#include <functional>
#include <map>
#include <optional>

bool hasGraphicsCard(); // false: OpenGL runs on the processor (software rendering)

class Painter : private QOpenGLExtraFunctions {
public:
    Painter();
    bool paint(const Picture &picture, QOpenGLFramebufferObject &target); // true: painting the same picture again would make it finer

private:
    enum Slot { Main, Heights, Shades, KeyHeights, SkyHeights, Wear, Room }; // where shaders find their textures
    struct OnCard { // a mesh in the graphics card's memory
        QOpenGLVertexArrayObject net;
        QOpenGLBuffer corners, triangles{QOpenGLBuffer::IndexBuffer};
        int count;
        std::vector<QMatrix4x4> places; // where `draw` is about to draw it
    };
    struct Depths : private QOpenGLExtraFunctions { // a depth buffer that shaders can read
        explicit Depths(QSize size);
        ~Depths();
        GLuint texture = 0, target = 0;
    };
    struct Lamp { // as in lamps.glsl
        const char *name;
        Slot slot;
        QVector2D slant = {};
        std::unique_ptr<Depths> heights = {};
    };
    struct Sheet { // on which a burst is painted: it lies along the barrel, and faces the eye
        float from, length, width; // in parts of the burst's size
    };
    struct Lit { // the shaders for parts
        std::unique_ptr<QOpenGLShaderProgram> finish, patterned;
        template <class Value> void set(const char *name, const Value &value) const
        {
            for (QOpenGLShaderProgram *program : {finish.get(), patterned.get()}) {
                program->bind();
                program->setUniformValue(name, value);
            }
        }
    };

    // oncard.cpp
    static constexpr int AtOnce = 32; // copies of a mesh that one call draws
    static constexpr int TableCells = 48; // of the table's mesh, each way
    std::unique_ptr<QOpenGLShaderProgram> program(const char *vertex, const char *fragment, const QByteArray &head = {});
    Lit makeLit(const QByteArray &head);
    std::unique_ptr<QOpenGLTexture> texture(const QString &name);
    static void sample(GLuint texture, GLenum filter); // how shaders read it: not beyond its edges
    OnCard &onCard(const std::shared_ptr<const Mesh> &mesh);

    // painter.cpp
    void paintShadows(const Picture &picture);
    void paintHeights(const Picture &picture);
    void paintScene(const Picture &picture, QOpenGLFramebufferObject &target);
    QRect areaOfParts(const Picture &picture, QSize size) const;
    void paintParts(const Picture &picture, const Lit &lit);
    void paintGlassAndHints(const Picture &picture);
    void paintTable(const Picture &picture);
    void paintWhole(const QOpenGLFramebufferObject &picture);
    void paintThings(const Picture &picture, QOpenGLShaderProgram &program, Look look, std::optional<bool> patterned = {});
    void paintNearest(const Picture &picture, QOpenGLShaderProgram &program, Look look);
    void paintClear(const Picture &picture, Look look, QVector4D rim, QVector4D inside);
    void paintBursts(const Picture &picture);
    void paintBurst(const Picture &picture, const Burst &burst, QOpenGLShaderProgram &program, float age, const Sheet &on);
    void paintUnderWater(const Picture &picture, QOpenGLFramebufferObject &target);
    void draw(const Picture &picture, QOpenGLShaderProgram &program, const std::function<bool(size_t)> &isWanted);
    void paintOn(QSize size, const QRect &area); // the next picture has this size; only the area changes
    void give(Slot slot, GLuint texture);
    void useSamples(int samples, QSize size);

    // exposures.cpp
    bool paintAtRest(const Picture &picture, QOpenGLFramebufferObject &target);
    void prepareExposures(QSize size);
    QVector2D onDisc(int step) const;
    void expose(const Picture &picture);
    void paintLampMap(const Picture &picture, const Lamp &lamp);
    void develop(QOpenGLFramebufferObject &target);
    static constexpr int Exposures = 32; // in a finished picture
    static constexpr int NoExposures = -1; // the picture was painted quickly

    const bool m_card = hasGraphicsCard();
    Lit m_quick, m_exposed;
    std::unique_ptr<QOpenGLShaderProgram> m_table, m_glass, m_depth, m_height, m_lampHeight, m_shade, m_flash, m_smoke, m_bubbles, m_water,
        m_collect, m_print;
    std::unique_ptr<QOpenGLTexture> m_grain, m_wear, m_room, m_woods[3];
    std::unique_ptr<QOpenGLFramebufferObject> m_shades, m_air; // the shadows on the table; the picture that the water distorts
    std::unique_ptr<QOpenGLFramebufferObject> m_plate, m_film; // a single exposure, and the sum of all
    Lamp m_key{"key", KeyHeights}, m_sky{"sky", SkyHeights};
    int m_exposures = NoExposures; // how many m_film holds
    std::unique_ptr<QOpenGLFramebufferObject> m_smooth; // the parts, with several samples for each pixel
    std::unique_ptr<Depths> m_heights; // for the shadows
    QOpenGLVertexArrayObject m_empty;
    int m_samples = 0;
    std::map<std::weak_ptr<const Mesh>, OnCard, std::owner_less<>> m_meshes;
    Changes m_changes;
};
