// What the painter keeps on the graphics card: shaders, textures and meshes.
#include "painter.h"
#include "engine/finish.h"
#include "engine/folders.h"
#include <QFile>
#include <QOffscreenSurface>
#include <QOpenGLContext>
#include <QRegularExpression>
#include <cmath>

bool hasGraphicsCard()
{
    static const bool card = [] {
        if (qEnvironmentVariableIsSet("GRAPHICS_CARD")) return qEnvironmentVariableIntValue("GRAPHICS_CARD") > 0;
        QOpenGLContext *const before = QOpenGLContext::currentContext();
        QOffscreenSurface surface;
        surface.create();
        QOpenGLContext context;
        if (!context.create() || !context.makeCurrent(&surface)) return false;
        const QString drawnBy = reinterpret_cast<const char *>(context.functions()->glGetString(GL_RENDERER));
        if (before) before->makeCurrent(before->surface());
        return !drawnBy.contains(QRegularExpression("llvmpipe|softpipe|SwiftShader|Basic Render|Software"));
    }();
    return card;
}

static std::unique_ptr<QOpenGLTexture> upload(const QImage &image, QOpenGLTexture::TextureFormat format,
                                              QOpenGLTexture::PixelFormat channels, QOpenGLTexture::PixelType type)
{
    auto texture = std::make_unique<QOpenGLTexture>(QOpenGLTexture::Target2D);
    texture->setFormat(format);
    texture->setSize(image.width(), image.height());
    texture->setMipLevels(texture->maximumMipLevels());
    texture->allocateStorage(channels, type);
    texture->setData(channels, type, image.constBits());
    texture->setMinMagFilters(QOpenGLTexture::LinearMipMapLinear, QOpenGLTexture::Linear);
    return texture;
}

std::unique_ptr<QOpenGLTexture> Painter::texture(const QString &name)
{
    const QImage image(projectFile("app/view/textures/") + name);
    auto texture = image.isGrayscale() ? upload(image, QOpenGLTexture::R8_UNorm, QOpenGLTexture::Red, QOpenGLTexture::UInt8)
                                       : upload(image.convertToFormat(QImage::Format_RGBA8888), QOpenGLTexture::RGBA8_UNorm,
                                                QOpenGLTexture::RGBA, QOpenGLTexture::UInt8);
    texture->setWrapMode(QOpenGLTexture::Repeat);
    if (!m_card) texture->setMinificationFilter(QOpenGLTexture::LinearMipMapNearest);
    return texture;
}

// The light of the room around the table, up to 16 times as bright as its ceiling. The picture file stores square roots of
// these values. Dull surfaces mirror its coarser mipmap levels.
static std::unique_ptr<QOpenGLTexture> room()
{
    QImage image = QImage(projectFile("app/view/textures/room.png")).convertToFormat(QImage::Format_RGBX32FPx4);
    auto *light = reinterpret_cast<float *>(image.bits());
    for (qsizetype i = 0; i < image.sizeInBytes() / qsizetype(sizeof(float)); ++i) light[i] *= light[i] * 16;
    auto texture = upload(image, QOpenGLTexture::RGBA16F, QOpenGLTexture::RGBA, QOpenGLTexture::Float32);
    texture->setWrapMode(QOpenGLTexture::ClampToEdge);
    return texture;
}

void Painter::sample(GLuint texture, GLenum filter)
{
    QOpenGLFunctions &gl = *QOpenGLContext::currentContext()->functions();
    gl.glBindTexture(GL_TEXTURE_2D, texture);
    for (GLenum size : {GL_TEXTURE_MIN_FILTER, GL_TEXTURE_MAG_FILTER}) gl.glTexParameteri(GL_TEXTURE_2D, size, filter);
    for (GLenum way : {GL_TEXTURE_WRAP_S, GL_TEXTURE_WRAP_T}) gl.glTexParameteri(GL_TEXTURE_2D, way, GL_CLAMP_TO_EDGE);
}

Painter::Painter()
{
    initializeOpenGLFunctions();
    m_quick = makeLit({});
    m_table = program("table.vert", "table.frag");
    m_glass = program("finish.vert", "glass.frag");
    m_depth = program("finish.vert", "nothing.frag");
    m_height = program("height.vert", "nothing.frag");
    m_shade = program("whole.vert", "shade.frag");
    m_flash = program("burst.vert", "flash.frag");
    m_smoke = program("burst.vert", "smoke.frag");
    m_bubbles = program("burst.vert", "bubbles.frag");
    m_water = program("whole.vert", "water.frag");
    m_grain = texture("grain.png");
    m_wear = texture("wear.png");
    m_room = room();
    m_empty.create();
    const QSize size = (Covered.size() * (m_card ? 320 : 128)).toSize();
    m_heights = std::make_unique<Depths>(size); // the depth buffer of the lamp's view
    m_shades = std::make_unique<QOpenGLFramebufferObject>(size / 2, QOpenGLFramebufferObject::NoAttachment, GL_TEXTURE_2D, GL_R8);
    m_shades->addColorAttachment(size / 2, GL_RGBA16F);
    for (GLuint texture : m_shades->textures()) sample(texture, GL_LINEAR);
}

Painter::Depths::Depths(QSize size) : QOpenGLExtraFunctions(QOpenGLContext::currentContext())
{
    glGenTextures(1, &texture);
    sample(texture, GL_NEAREST);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_DEPTH24_STENCIL8, size.width(), size.height(), 0, GL_DEPTH_STENCIL, GL_UNSIGNED_INT_24_8, nullptr);
    glGenFramebuffers(1, &target);
    glBindFramebuffer(GL_FRAMEBUFFER, target);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_TEXTURE_2D, texture, 0);
}

Painter::Depths::~Depths()
{
    glDeleteFramebuffers(1, &target);
    glDeleteTextures(1, &texture);
}

// --- shaders ---

static QByteArray contents(const QString &name)
{
    QFile file(projectFile("app/view/shaders/") + name);
    if (!file.open(QIODevice::ReadOnly)) qFatal("%s is missing", qPrintable(file.fileName()));
    return file.readAll();
}

static QByteArray constants(int atOnce, int tableCells) // that the shaders share with the painter
{
    const char *const lines = "const float TableHeight = %.3f, Spread = %.3f;\n"
                              "const vec2 Slant = vec2(%.3f, %.3f), Covered = vec2(%.3f, %.3f);\n"
                              "const int AtOnce = %d, TableCells = %d, Finishes = %d;\n";
    const int all = int(finishes().size());
    return QString::asprintf(lines, Scene::TableHeight, Spread, Slant.x(), Slant.y(), Covered.width(), Covered.height(), atOnce, tableCells,
                             all)
        .toUtf8();
}

Painter::Lit Painter::makeLit(const QByteArray &head)
{
    return {program("finish.vert", "finish.frag", head), program("finish.vert", "finish.frag", head + "#define PATTERNED\n")};
}

std::unique_ptr<QOpenGLShaderProgram> Painter::program(const char *vertex, const char *fragment, const QByteArray &head)
{
    const QByteArray lamps = head.contains("EXPOSED") ? contents("lamps.glsl") : QByteArray();
    const QByteArray common = "#version 330 core\n" + head + constants(AtOnce, TableCells) + contents("shadow.glsl") + lamps + "#line 1\n";
    auto program = std::make_unique<QOpenGLShaderProgram>();
    program->addShaderFromSourceCode(QOpenGLShader::Vertex, common + contents(vertex));
    program->addShaderFromSourceCode(QOpenGLShader::Fragment, common + contents(fragment));
    if (!program->link()) qFatal("%s, %s: %s", vertex, fragment, qPrintable(program->log()));
    program->bind();
    static constexpr std::pair<const char *, Slot> maps[] = {{"heights", Heights},       {"shades", Shades}, {"keyHeights", KeyHeights},
                                                             {"skyHeights", SkyHeights}, {"wearMap", Wear},  {"roomMap", Room}};
    for (const auto &[map, slot] : maps) program->setUniformValue(map, slot);
    const auto linear = [](float shown) { return std::pow(shown, 2.2f); };
    std::vector<QVector4D> tints, made;
    for (const Finish &f : finishes()) {
        tints.emplace_back(linear(f.colour.redF()), linear(f.colour.greenF()), linear(f.colour.blueF()), f.metal);
        made.emplace_back(f.roughness, f.streaks, f.wear, f.smoke);
    }
    program->setUniformValueArray("tints", tints.data(), int(tints.size()));
    program->setUniformValueArray("finishes", made.data(), int(made.size()));
    return program;
}

// --- meshes ---

template <class Values> static void fill(QOpenGLBuffer &buffer, const Values &values)
{
    buffer.create();
    buffer.bind();
    buffer.allocate(values.data(), int(values.size() * sizeof values[0]));
}

Painter::OnCard &Painter::onCard(const std::shared_ptr<const Mesh> &mesh)
{
    const auto [found, isNew] = m_meshes.try_emplace(mesh);
    OnCard &on = found->second;
    if (!isNew) return on;
    on.count = int(mesh->triangles.size());
    on.net.create();
    on.net.bind();
    fill(on.corners, mesh->corners);
    fill(on.triangles, mesh->triangles);
    const auto give = [this](GLuint input, int numbers, size_t offset) { // an input of the shaders
        glEnableVertexAttribArray(input);
        glVertexAttribPointer(input, numbers, GL_FLOAT, GL_FALSE, sizeof(Mesh::Corner), reinterpret_cast<void *>(offset));
    };
    give(0, 3, offsetof(Mesh::Corner, position));
    give(1, 3, offsetof(Mesh::Corner, normal));
    give(2, 4, offsetof(Mesh::Corner, pattern)); // with the edge and the finish, which follow it
    return on;
}
