#pragma once
#include "gamemode.h"
#include "textlines.h"
#include "engine/folders.h"
#include <array>

// The language of the interface, its string table, and the texts of the models, which exist in Russian
// and English: every other language shows the English ones.
class Translation {
public:
    static void choose(const QString &language); // by the name of its table
    static void chooseSystemLanguage();
    static const QString &language() { return s_language; }
    static bool isRussian() { return s_language == "ru"; } // else all about the models is in English

    static const QString &text(Texts::TextLine line) { return s_table[line]; }

    // A line of the table with `name` in place of its %1. Among Arabic and Hebrew words, the name keeps its own direction.
    static QString textAbout(Texts::TextLine line, const QString &name);
    static QString seconds(double time); // with the unit, as the next
    static QString points(qint64 count);

    enum ModelLine { Title, VideoAddress, DiagramAddress, DiagramPicture }; // of its file in resources/WeaponPrefs
    static QString modelLine(const QString &model, ModelLine line);
    static QString modelDescription(const QString &model);
    static QString lessonText(const QString &model, GameModes::GameMode mode, int index);

    // The names of a model's part in English and in Russian, as the table resources/partNames.txt has them. The English name is made from
    // the part's id (gasTube: Gas tube), unless the table gives another. A line applies to all weapons, or to a single one when its key
    // begins with the model: `m60.slide`.
    static QStringList partNames(const QString &model, const QString &id);
    static QString partName(const QString &model, const QString &id) { return partNames(model, id)[isRussian()]; } // for the user

    static inline QString folder = projectFile("resources"); // of all text files; tests replace it
private:
    static inline QString s_language = "en";
    static inline std::array<QString, Texts::Count> s_table; // indexed by Texts::TextLine
};
