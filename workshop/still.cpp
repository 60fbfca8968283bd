// Takes a picture of a model, or of any scene file.
#include "commands.h"
#include "app/view/photographer.h"
#include "engine/store.h"
#include <QFileInfo>
#include <QRegularExpression>

// The settings that are a level, each with the highest. Those of the user have the names that the store gives them.
static const QMap<QString, int> highest{{"glass", 2},  {"GlossLevel", 2},    {"tableTextureID", 2},
                                        {"water", 1},  {"Glossiness", 1},    {"AntialiasingLevel", 3},
                                        {"turned", 1}, {"xRayHiQuality", 1}, {"WaterQualityLevel", 3}};

// Returns 0 if the picture was saved and 2 if no scene could be opened. All settings are checked
// before the scene is opened.
int takeStill(const QString &name, const QString &file, const QStringList &settings)
{
    // These are the defaults, and also the only names allowed besides the levels.
    QMap<QString, QString> chosen{{"mode", "detaching"}, {"size", "1280x720"}, {"eye", ""}};
    for (const QString &setting : settings) {
        const QString what = setting.section('=', 0, 0), value = setting.section('=', 1);
        if (highest.contains(what)) {
            const int level = number(value);
            if (level < 0 || level > highest[what]) return refuse(QString("%1 goes from 0 to %2").arg(what).arg(highest[what]));
            if (store().contains(what)) store().setValue(what, level);
        } else if (!chosen.contains(what)) {
            return refuse("there is no setting " + what);
        }
        // If a setting is given twice, the last one counts.
        chosen[what] = value;
    }
    const auto mode = called<GameModes::GameMode>(chosen["mode"]);
    if (!mode) return refuse("there is no mode " + chosen["mode"]);
    // "1280x720" is cut at the x into 1280 and 720; a side of zero or less makes the size empty,
    // which is refused below.
    const QSize size(number(chosen["size"].section('x', 0, 0)), number(chosen["size"].section('x', 1)));
    constexpr int Most = 4096; // pixels each way: a larger picture takes minutes
    if (size.isEmpty() || std::max(size.width(), size.height()) > Most)
        return refuse(QString("write: size=1920x1080, each up to %1").arg(Most));
    // Nothing, or two or three numbers with commas and no blanks: "0,2" and "0,2,.5" pass, "5" and
    // "0,2," do not.
    static const QRegularExpression places(R"(^$|^(-?\d*\.?\d+,){1,2}-?\d*\.?\d+$)");
    if (!places.match(chosen["eye"]).hasMatch()) return refuse("write: eye=0,2,0.5");

    const std::unique_ptr<Scene> scene = QFileInfo(name).isFile() ? Scene::open(QFileInfo(name).absoluteFilePath()) : openModel(name);
    if (!scene) return 2;
    Photographer photographer(*scene, size);
    // A scene without a game is pictured as it is: mode, glass, water and turned do nothing there.
    if (auto *game = scene->find<GameController>()) {
        game->startGame(*mode);
        // A level that was not given is an empty string here, which toInt turns into 0.
        game->setSeeThroughLevel(chosen["glass"].toInt());
        game->setUnderWater(chosen["water"].toInt());
        if (chosen["turned"].toInt()) game->turnOver();
    }
    runTicks(*scene, 150); // until all parts lie still
    // An empty eye splits into one empty piece, so the camera stays where it is. With two numbers
    // the third is 0: "1,2" becomes (1, 2, 0).
    if (const QStringList eye = chosen["eye"].split(','); eye.size() > 1) {
        scene->camera->setWorldPosition({eye[0].toFloat(), eye[1].toFloat(), eye.value(2).toFloat()});
        scene->camera->setWorldRotation(QQuaternion::fromEulerAngles(90, 0, 0));
    }
    return !savePicture(photographer.takeFinely(), file);
}
