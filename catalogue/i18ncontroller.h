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
        russian,
        english,
        spanish,
        portugese,
        polish,
        german,
        italian,
        french,
        chinese,
        japanese,
        korean,
        turkish,
        arabic,
        hebrew,
        czech,
        afrikaans,
        hungarian,
        vietnamese,
    };
    Q_ENUM(Language)

    static inline QString folder = resource("resources"); // of all text files
    static inline Language current_lang = english;
    static inline bool isInited = false;
    static inline std::array<QString, Texts::Count> i18nStrArray; // indexed by Texts::TextLine

    static const QString &text(Texts::TextLine line) { return i18nStrArray[line]; }

    static void AutoChooseLang(); // the system's language
    static void Init(); // reads the table of current_lang

    static void choose(Language language);

    // A line of the table with `name` in place of its %1. Among Arabic and Hebrew words, the name keeps its own direction.
    static QString about(int line, const QString &name);

    // Line 0: name, 1: address of the video, 2: address of the diagram, 3: path of the diagram's picture.
    static QString GetWeaponPrefs(PrefsController::CurrentWeapon weapon, int index);
    static QString GetWeaponInfos(PrefsController::CurrentWeapon weapon); // the long description
    static QString GetWeaponTutors(PrefsController::CurrentWeapon weapon, GameModes::GameMode mode, int index);
};
