// What the program shows: the main menu, a model's scene or a diagram. One at a time, each loaded by its name.
#pragma once
#include "core/guicontroller.h"
#include <memory>

class Stage : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString shown MEMBER shown NOTIFY changed) // "MainMenu", "WeaponScheme" or "<model>_game"
    // Of a model's scene; none elsewhere.
    Q_PROPERTY(Scene *scene READ scene NOTIFY changed)
    Q_PROPERTY(GUIController *gui MEMBER gui NOTIFY changed)
    Q_PROPERTY(QString problem MEMBER problem NOTIFY problemChanged) // what went wrong
public:
    Stage();
    ~Stage() override;
    static Stage &instance() { return *s_instance; } // a program has one

    // Takes place a moment later, since whoever asks usually belongs to what goes away; the press is drawn first.
    Q_INVOKABLE void load(const QString &name);
    void open(const QString &name); // at once
    void tell(const QString &problem);

    Scene *scene() const { return m_scene.get(); }

    QString shown, problem;
    GUIController *gui = nullptr;
signals:
    void changed();
    void problemChanged();

private:
    void checkStore();
    static inline Stage *s_instance = nullptr;
    std::unique_ptr<Scene> m_scene;
    bool m_isLoading = false;
};
