// What the program shows: the main menu, a model's scene or a diagram. One at a time, each loaded by its name.
#pragma once
#include "core/guicontroller.h"
#include <memory>

class Stage : public QObject {
    Q_OBJECT
    Q_PROPERTY(QString shown MEMBER shown NOTIFY changed) // "MainMenu", "WeaponScheme" or "<model>_game"
    Q_PROPERTY(QString loading MEMBER loading NOTIFY loadingChanged)
    // Of a model's scene; none elsewhere.
    Q_PROPERTY(Scene *scene READ scene NOTIFY changed)
    Q_PROPERTY(GUIController *gui MEMBER gui NOTIFY changed)
    // What went wrong, one thing at a time: a sentence for users, lines of files for authors.
    Q_PROPERTY(QString problem MEMBER problem NOTIFY problemChanged)
    Q_PROPERTY(QStringList faults MEMBER faults NOTIFY problemChanged)
public:
    Stage();
    ~Stage() override;
    static Stage &instance() { return *s_instance; } // a program has one

    // Takes place a moment later, since whoever asks usually belongs to what goes away; the press is drawn first.
    Q_INVOKABLE void load(const QString &name);
    void open(const QString &name); // at once
    void tell(const QString &problem, const QStringList &faults = {});
    Q_INVOKABLE void closeProblem();

    Scene *scene() const { return m_scene.get(); }

    QString shown, loading, problem;
    QStringList faults;
    GUIController *gui = nullptr;
signals:
    void changed();
    void loadingChanged();
    void problemChanged();

private:
    void checkStore();
    void show(const QString &name, std::unique_ptr<Scene> scene);
    static inline Stage *s_instance = nullptr;
    std::unique_ptr<Scene> m_scene;
    QList<std::pair<QString, QStringList>> m_untold;
};
