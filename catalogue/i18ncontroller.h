#pragma once
#include "gamemode.h"
#include "prefscontroller.h"
#include "textlines.h"
#include "engine/folders.h"
#include <QObject>
#include <array>

// The language of the interface, its string table, and the texts of the models, which exist in Russian
// and English: every other language shows the English ones.
class i18nController {
    Q_GADGET
public:
    enum Language {
        russian, english, spanish, portugese, polish, german, italian, french, chinese,
        japanese, korean, turkish, arabic, hebrew, czech, afrikaans, hungarian, vietnamese,
    };
    Q_ENUM(Language)

    static inline QString folder = resource("resources"); // where all texts lie
    static inline Language current_lang = english;
    static inline bool isInited = false;
    static inline std::array<QString, Texts::Count> i18nStrArray; // Texts::TextLine names its lines

    static const QString &text(Texts::TextLine line) { return i18nStrArray[line]; }

    static void AutoChooseLang(); // the system's language
    static void Init();           // reads the table of current_lang

    static void choose(Language language);

    // A line of the table with a name or path for its %1, which keeps its own order among Arabic and Hebrew words.
    static QString about(int line, const QString &name);

    // Line 0: name, 1: address of the video, 2: address of the diagram, 3: path of the diagram's picture.
    static QString GetWeaponPrefs(PrefsController::CurrentWeapon weapon, int index);
    static QString GetWeaponInfos(PrefsController::CurrentWeapon weapon); // the long description
    static QString GetWeaponTutors(PrefsController::CurrentWeapon weapon, GameModes::GameMode mode, int index);
};
