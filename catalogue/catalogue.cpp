#include "catalogue.h"
#include "translation.h"

namespace {
using enum Catalogue::ModelKind;
using enum Catalogue::Model;

enum Badge { Plain, Hero, Restricted };
struct Entry {
    Catalogue::Model model;
    Catalogue::ModelKind kind;
    BestTimes::MedalNorms together, apart, both; // s for bronze, silver and gold
    int allGoldPoints;
    Badge badge;
};

// In the order in which they were released.
const Entry models[] = {
    // model          kind      together       apart          both           gold badge
    {ak, ar, {22, 18, 14}, {21, 17, 13}, {44, 36, 28}, 150, Restricted},
    {vss, rifle, {27, 23, 18}, {27, 23, 18}, {56, 48, 38}, 200, Restricted},
    {ak74m, ar, {23, 19, 15}, {22, 18, 14}, {46, 38, 30}, 150, Restricted},
    {sr3m, ar, {25, 21, 16}, {25, 21, 16}, {52, 44, 34}, 150, Restricted},
    {aks74u, ar, {19, 15, 11}, {19, 15, 11}, {39, 31, 23}, 100, Restricted},
    {m4a1, ar, {23, 19, 14}, {25, 21, 16}, {50, 42, 30}, 150, Restricted},
    {aps, pistol, {9, 8, 7}, {9, 8, 7}, {17, 15, 13}, 100, Restricted},
    {apb, pistol, {14, 13, 12}, {13, 11, 10}, {26, 23, 21}, 150, Restricted},
    {pm, pistol, {9, 8, 7}, {10, 9, 8}, {17, 15, 13}, 100, Restricted},
    {glock17, pistol, {9, 8, 7}, {10, 9, 8}, {17, 15, 13}, 150, Restricted},
    {m1911a1, pistol, {25, 22, 19}, {23, 20, 17}, {48, 42, 36}, 200, Plain},
    {tt, pistol, {20, 17, 14}, {22, 19, 16}, {42, 36, 30}, 150, Hero},
    {pp19, smg, {18, 14, 10}, {18, 14, 10}, {37, 29, 21}, 100, Restricted},
    {aug, ar, {18, 14, 10}, {19, 15, 11}, {38, 30, 22}, 100, Restricted},
    {mp40, smg, {15, 11, 7}, {16, 12, 8}, {30, 22, 14}, 100, Plain},
    {pps43, smg, {14, 10, 6}, {14, 10, 6}, {28, 20, 12}, 100, Hero},
    {stg44, ar, {18, 14, 10}, {17, 13, 9}, {32, 28, 20}, 150, Plain},
    {PPSh41, smg, {13, 9, 5}, {14, 10, 7}, {28, 20, 13}, 100, Hero},
    {svd, rifle, {32, 27, 25}, {32, 27, 25}, {64, 54, 50}, 250, Restricted},
    {nagant, revolver, {8, 7, 6}, {8, 7, 6}, {16, 14, 12}, 100, Hero},
    {m1928, smg, {17, 15, 13}, {16, 14, 12}, {35, 30, 26}, 100, Plain},
    {mosin, rifle, {26, 22, 18}, {25, 21, 17}, {59, 44, 36}, 200, Hero},
    {dp27, mg, {42, 37, 32}, {42, 37, 32}, {89, 79, 69}, 500, Hero},
    {c96, pistol, {15, 13, 11}, {15, 13, 11}, {30, 26, 22}, 100, Plain},
    {p08, pistol, {17, 15, 13}, {17, 15, 13}, {34, 30, 26}, 100, Plain},
    {p38, pistol, {9, 8, 7}, {9, 8, 7}, {17, 15, 13}, 100, Plain},
    {gsh18, pistol, {14, 13, 12}, {14, 13, 12}, {29, 27, 25}, 100, Restricted},
    {m1garand, rifle, {29, 27, 25}, {23, 21, 19}, {52, 48, 46}, 200, Plain},
    {m240, mg, {35, 30, 25}, {35, 30, 25}, {71, 61, 51}, 250, Restricted},
    {g36, ar, {35, 30, 25}, {30, 25, 20}, {67, 57, 47}, 150, Restricted},
    {m82, rifle, {19, 15, 11}, {19, 15, 11}, {38, 30, 22}, 150, Restricted},
    {mp5, smg, {22, 18, 14}, {22, 18, 14}, {44, 36, 28}, 150, Restricted},
    {p90, smg, {10, 8, 6}, {11, 9, 7}, {22, 18, 14}, 100, Restricted},
    {af, ar, {30, 27, 24}, {30, 27, 24}, {62, 56, 50}, 300, Plain},
    {uzi, smg, {14, 12, 10}, {15, 13, 11}, {29, 25, 21}, 100, Restricted},
    {mossberg500, shotgun, {18, 16, 14}, {18, 16, 14}, {36, 32, 28}, 150, Plain},
    {scar, ar, {21, 19, 17}, {19, 17, 15}, {41, 37, 33}, 150, Restricted},
    {sks, rifle, {20, 18, 16}, {20, 18, 16}, {41, 37, 33}, 150, Restricted},
    {win1873, rifle, {41, 38, 35}, {38, 35, 32}, {80, 74, 68}, 500, Plain},
    {pb, pistol, {20, 18, 16}, {20, 18, 16}, {45, 41, 37}, 200, Restricted},
    {mg42, mg, {40, 35, 30}, {40, 35, 30}, {85, 75, 65}, 300, Restricted},
    {pkm, mg, {19, 17, 15}, {26, 23, 20}, {47, 42, 37}, 150, Restricted},
    {ppk, pistol, {8, 7, 6}, {8, 7, 6}, {17, 15, 13}, 100, Plain},
    {m1909, revolver, {12, 11, 10}, {16, 15, 14}, {29, 27, 25}, 100, Plain},
    {svt40, rifle, {30, 28, 26}, {29, 27, 25}, {60, 56, 50}, 300, Hero},
    {mauser98k, rifle, {16, 14, 12}, {20, 18, 16}, {38, 34, 30}, 200, Plain},
    {BerettaM9, pistol, {7, 6, 5}, {8, 7, 6}, {16, 14, 12}, 100, Restricted},
    {deagle, pistol, {9, 8, 7}, {8, 7, 6}, {18, 16, 14}, 100, Plain},
    {ppk42, smg, {7, 6, 5}, {7, 6, 5}, {15, 13, 11}, 100, Plain},
    {famas, ar, {19, 17, 15}, {19, 17, 15}, {39, 35, 31}, 150, Restricted},
    {cz75, pistol, {8, 7, 6}, {8, 7, 6}, {17, 15, 13}, 100, Restricted},
    {sten, smg, {13, 12, 11}, {12, 11, 10}, {26, 24, 22}, 100, Plain},
    {smle, rifle, {7, 6, 5}, {7, 6, 5}, {13, 12, 11}, 100, Plain},
    {bhp, pistol, {10, 9, 8}, {10, 9, 8}, {20, 18, 16}, 100, Plain},
    {saiga12, shotgun, {12, 11, 10}, {12, 11, 10}, {24, 22, 20}, 100, Restricted},
    {webley4, revolver, {9, 8, 7}, {10, 9, 8}, {19, 17, 15}, 100, Plain},
    {PYa, pistol, {7, 6, 5}, {7, 6, 5}, {14, 12, 10}, 100, Restricted},
    {mac11, smg, {10, 9, 8}, {9, 8, 7}, {20, 18, 16}, 100, Restricted},
    {fg42, rifle, {20, 18, 16}, {19, 17, 15}, {41, 37, 33}, 200, Plain},
    {nambu14, pistol, {18, 16, 14}, {17, 15, 13}, {37, 33, 29}, 200, Plain},
    {ak12, ar, {24, 20, 16}, {23, 19, 15}, {50, 42, 34}, 150, Restricted},
    {coltsaa, revolver, {4, 3, 2}, {7, 6, 5}, {12, 10, 8}, 100, Plain},
    {sig516, ar, {26, 21, 16}, {27, 22, 17}, {54, 44, 34}, 150, Restricted},
    {BenelliM4, shotgun, {26, 24, 22}, {26, 24, 22}, {54, 50, 46}, 250, Restricted},
    {fnfal, rifle, {10, 9, 8}, {10, 9, 8}, {20, 18, 16}, 100, Restricted},
    {vector, smg, {11, 10, 9}, {10, 9, 8}, {20, 19, 18}, 100, Restricted},
    {l85a2, ar, {21, 20, 19}, {21, 20, 19}, {42, 40, 38}, 100, Restricted},
    {spas12, shotgun, {13, 12, 11}, {14, 13, 12}, {28, 26, 24}, 200, Restricted},
    {vz58, ar, {15, 14, 13}, {15, 14, 13}, {31, 29, 27}, 100, Restricted},
    {oc14, ar, {16, 15, 14}, {17, 16, 15}, {34, 32, 30}, 150, Restricted},
    {rpg7, launcher, {12, 11, 10}, {12, 11, 10}, {25, 23, 21}, 100, Restricted},
    {arisaka38, rifle, {12, 11, 10}, {12, 11, 10}, {24, 22, 20}, 150, Plain},
    {an94, ar, {34, 32, 30}, {34, 32, 30}, {68, 64, 60}, 250, Restricted},
    {ak107, ar, {24, 20, 16}, {24, 20, 16}, {48, 40, 32}, 150, Restricted},
    {bar1918a2, mg, {28, 24, 20}, {28, 24, 20}, {58, 50, 42}, 250, Plain},
    {pp91kedr, smg, {8, 7, 6}, {8, 7, 6}, {16, 14, 12}, 100, Restricted},
    {g3a3, rifle, {18, 17, 16}, {17, 16, 15}, {35, 33, 31}, 150, Restricted},
    {pp2000, smg, {7, 6, 5}, {8, 7, 6}, {15, 13, 11}, 100, Restricted},
    {m249, mg, {34, 32, 30}, {36, 34, 32}, {70, 66, 62}, 250, Restricted},
    {hk416, ar, {26, 21, 16}, {26, 21, 16}, {52, 42, 32}, 150, Restricted},
    {m14, rifle, {26, 21, 16}, {25, 20, 15}, {51, 41, 31}, 150, Plain},
    {mp7, smg, {22, 21, 20}, {22, 21, 20}, {44, 42, 40}, 150, Restricted},
    {ptrd41, launcher, {12, 11, 10}, {12, 11, 10}, {24, 22, 20}, 100, Hero},
    {fn57, pistol, {6, 5, 4}, {7, 6, 5}, {11, 10, 9}, 100, Restricted},
    {tar21, ar, {16, 15, 14}, {15, 14, 13}, {31, 29, 27}, 150, Restricted},
    {rpd, mg, {18, 17, 16}, {19, 18, 17}, {39, 37, 35}, 250, Restricted},
    {ptrs41, launcher, {23, 22, 21}, {22, 21, 20}, {45, 43, 41}, 150, Hero},
    {vz61, smg, {9, 8, 7}, {9, 8, 7}, {18, 16, 14}, 100, Restricted},
    {m60, mg, {22, 21, 20}, {25, 24, 23}, {49, 47, 45}, 250, Restricted},
    {rem870, shotgun, {12, 11, 10}, {12, 11, 10}, {28, 26, 24}, 150, Plain},
    {usp, pistol, {7, 6, 5}, {7, 6, 5}, {15, 13, 11}, 100, Restricted},
    {sig551, ar, {15, 14, 13}, {15, 14, 13}, {32, 30, 28}, 150, Restricted},
    {ump, smg, {9, 8, 7}, {9, 8, 7}, {18, 16, 14}, 100, Restricted},
    {qbz95, ar, {17, 16, 15}, {17, 16, 15}, {34, 32, 30}, 200, Restricted},
    {webleyfosbery, revolver, {14, 13, 12}, {15, 14, 13}, {30, 28, 26}, 150, Plain},
    {usas12, shotgun, {18, 17, 16}, {19, 18, 17}, {38, 36, 34}, 150, Restricted},
    {k2, ar, {18, 17, 16}, {18, 17, 16}, {38, 36, 34}, 150, Restricted},
    {k31, rifle, {15, 14, 13}, {14, 13, 12}, {30, 28, 26}, 200, Plain},
    {mp9, smg, {13, 12, 11}, {15, 14, 13}, {30, 28, 26}, 150, Restricted},
    {lewis, mg, {15, 14, 13}, {13, 12, 11}, {29, 27, 25}, 250, Plain},
    {boomstick, shotgun, {4, 3, 2}, {9, 8, 7}, {13, 11, 9}, 100, Plain},
    {tec9, pistol, {13, 12, 11}, {13, 12, 11}, {27, 25, 23}, 150, Plain},
    {python, revolver, {12, 11, 10}, {16, 15, 14}, {29, 27, 25}, 100, Plain},
    {sigmcx, ar, {22, 21, 20}, {18, 17, 16}, {47, 42, 38}, 250, Restricted},
    {avs36, rifle, {33, 31, 29}, {32, 30, 28}, {66, 62, 58}, 300, Hero},
    {mc255, shotgun, {7, 6, 5}, {9, 8, 7}, {17, 15, 13}, 100, Plain},
    {m1carbine, rifle, {16, 15, 14}, {15, 14, 13}, {33, 31, 29}, 150, Plain},
    {fnf2000, ar, {19, 17, 15}, {18, 16, 14}, {38, 34, 30}, 150, Restricted},
    {landstad1900, revolver, {19, 17, 15}, {20, 18, 16}, {41, 37, 33}, 200, Plain},
    {m3grease, smg, {8, 7, 6}, {10, 9, 8}, {18, 16, 14}, 100, Plain},
    {m1903a4, rifle, {15, 14, 13}, {16, 15, 14}, {32, 30, 28}, 150, Plain},
    {ChiappaRhino, revolver, {16, 15, 14}, {16, 15, 14}, {37, 35, 33}, 150, Plain},
    {carcano, rifle, {11, 10, 9}, {12, 11, 10}, {24, 22, 20}, 150, Plain},
    {scorpion3, smg, {7, 6, 5}, {7, 6, 5}, {15, 13, 11}, 100, Restricted},
    {p99, pistol, {6, 5, 4}, {8, 7, 6}, {14, 12, 10}, 100, Restricted},
    {pp90, smg, {13, 12, 11}, {9, 8, 7}, {20, 19, 18}, 100, Restricted},
    {apspec, ar, {18, 17, 16}, {19, 18, 17}, {38, 36, 34}, 200, Restricted},
    {spp1, pistol, {13, 12, 11}, {13, 12, 11}, {27, 25, 23}, 200, Restricted},
    {suomi, smg, {9, 8, 7}, {10, 9, 8}, {20, 18, 16}, 100, Restricted},
    {schwarzlose1908, pistol, {7, 6, 5}, {8, 7, 6}, {16, 14, 12}, 100, Plain},
    {ar70, ar, {18, 17, 16}, {19, 18, 17}, {38, 36, 34}, 200, Restricted},
    {type81, ar, {14, 13, 12}, {15, 14, 13}, {30, 28, 26}, 150, Restricted},
    {p226, pistol, {10, 9, 8}, {10, 9, 8}, {19, 18, 17}, 100, Restricted},
    {_9a91, ar, {10, 9, 8}, {10, 9, 8}, {18, 17, 16}, 150, Restricted},
    {ppd40, smg, {6, 5, 4}, {6, 5, 4}, {12, 10, 8}, 100, Hero},
    {krag1894, rifle, {10, 9, 8}, {10, 9, 8}, {20, 18, 16}, 100, Plain},
    {win1912, shotgun, {11, 10, 9}, {12, 11, 10}, {24, 22, 20}, 150, Plain},
    {ruger2, pistol, {7, 6, 5}, {9, 8, 7}, {17, 15, 13}, 150, Plain},
    {win1887, shotgun, {9, 8, 7}, {11, 10, 9}, {20, 18, 16}, 200, Plain},
    {p320, pistol, {11, 10, 9}, {12, 11, 10}, {24, 22, 20}, 150, Restricted},
    {izh27, shotgun, {4, 3, 2}, {7, 6, 5}, {11, 9, 7}, 100, Plain},
};
}

Catalogue::ModelEntry::ModelEntry(Model model)
    : model(model), title(Translation::modelLine(model, Translation::Title)),
      videoAddress(Translation::modelLine(model, Translation::VideoAddress))
{
    name = nameOf(model);
}

QString Catalogue::ModelEntry::file(const QString &ending) const
{
    return projectFile(QString("models/%1/%2/%2.%3").arg(nameOf(kind), name, ending));
}

int Catalogue::earnedPoints()
{
    int points = 0;
    for (const auto &[model, entry] : entries)
        for (const GameModes::GameMode mode : BestTimes::timedModes) points += entry.points(mode);
    return points;
}

void Catalogue::fillCatalogue()
{
    int release = 0;
    for (const auto &[model, kind, together, apart, both, allGoldPoints, badge] : models) {
        ModelEntry &entry = entries.emplace(model, model).first->second;
        entry.releaseOrder = ++release;
        entry.kind = kind;
        entry.norms = {together, apart, both};
        entry.allGoldPoints = allGoldPoints;
        entry.isHero = badge == Hero;
        entry.isRestricted = badge == Restricted;
        entry.readStoredTimes();
    }
}
