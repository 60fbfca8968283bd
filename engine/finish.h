// The materials of all surfaces. One shader paints them all, so that a part of steel, brass and wood is a single mesh.
#pragma once
#include <QColor>
#include <QString>
#include <vector>

struct Finish {
    const char *name;
    QColor colour;
    float metal; // 1: mirrors its surroundings in its own colour, 0: has a colour and a clear gloss
    float roughness; // 0: a mirror .. 1: chalk; from 0.3 up also grainy, as phosphate and moulded plastic are
    // strength of the pattern along each piece: brushed steel, wood grain; on metal, above 0.8 gives the mottled colours of case-hardening
    float streaks;
    float wear; // how bright worn edges are; below 0: how much paint a letter has lost
    float smoke = 0; // above 0: transparent like smoked plastic; how much it darkens what is behind it
};

const std::vector<Finish> &finishes();
int finishNumber(const QString &material); // an unknown one counts as blued steel
inline const Finish &finishOf(const QString &material) { return finishes()[size_t(finishNumber(material))]; }
