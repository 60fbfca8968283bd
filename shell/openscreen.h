// The screen that is open: the main menu, a game with a model, or a diagram. Each is opened by its name.
#pragma once
#include "game/guicontroller.h"
#include <memory>

class OpenScreen : public QObject {
    Q_OBJECT
    SHOWN(QString, shown) // "MainMenu", "Diagram" or a model's name
    // Set only while a model's scene is open.
    COMPUTED(Scene *, scene, m_scene.get())
    SHOWN(GUIController *, gui)
    SHOWN(QString, problem) // an error message for the user
public:
    OpenScreen();
    static OpenScreen &instance() { return *s_instance; } // there is only one

    // Opens the screen a moment later. The button that calls this usually belongs to the screen that will be replaced, and must
    // first be painted as pressed.
    Q_INVOKABLE void openSoon(const QString &name, GameModes::GameMode mode = GameModes::firing); // mode: of a game
    void open(const QString &name, GameModes::GameMode mode = GameModes::firing); // at once
    void tell(const QString &problem);

    GameModes::GameMode lastMode = GameModes::firing; // of the open game, or of the last one
signals:
    void changed();

private:
    static inline OpenScreen *s_instance = nullptr;
    std::unique_ptr<Scene> openGame(const QString &model, GameModes::GameMode mode); // null: its scene has a fault, which is told
    std::unique_ptr<Scene> m_scene;
    bool m_isOpening = false;
};
