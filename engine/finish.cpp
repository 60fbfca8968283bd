#include "finish.h"
#include <algorithm>

const std::vector<Finish> &finishes()
{
    static const std::vector<Finish> all{
        //             colour             metal  rough  streaks wear
        {"blued", QColor("#2c2d2f"), 1.0f, 0.25f, 0.06f, 0.8f},
        {"rustblue", QColor("#26282b"), 1.0f, 0.24f, 0.07f, 1.0f}, // boiled, rusted and brushed again and again: old German pistols
        {"royalblue", QColor("#24262a"), 1.0f, 0.22f, 0.06f, 0.6f}, // polished like a mirror first: a Python
        {"steel", QColor("#444443"), 1.0f, 0.30f, 0.45f, 0.4f},
        {"bright", QColor("#555554"), 1.0f, 0.27f, 0.35f, 0.2f}, // milled and left bare, as seen through a dark ejection port
        {"parkerised", QColor("#353735"), 0.8f, 0.37f, 0.00f, 0.8f},
        {"lacquered", QColor("#1f2124"), 0.8f, 0.34f, 0.00f, 0.9f}, // black, baked on over phosphate: Soviet and Chinese rifles
        {"nitrided", QColor("#232425"), 0.9f, 0.32f, 0.00f, 0.25f}, // the matt slides of plastic pistols
        {"hardened", QColor("#4b453f"), 1.0f, 0.36f, 0.70f, 0.2f}, // hardened in charcoal: the frames of old revolvers
        {"casehardened", QColor("#2b2b2d"), 1.0f, 0.34f, 0.90f, 0.1f}, // mottled grey, blue and straw: a Colt's frame
        {"aluminium", QColor("#b5b5b6"), 1.0f, 0.50f, 0.10f, 0.2f},
        {"polymer", QColor("#303030"), 0.0f, 0.56f, 0.00f, 0.1f},
        {"stippled", QColor("#2e2e2e"), 0.0f, 0.60f, 0.00f, 0.0f}, // polymer, moulded in fine points: where a hand must not slip
        {"wood", QColor("#46301c"), 0.0f, 0.44f, 0.55f, 0.3f},
        {"birch", QColor("#4a301c"), 0.0f, 0.42f, 0.52f, 0.3f}, // stained, and plainer than walnut: Finnish and Soviet stocks
        {"brass", QColor("#8d6c3a"), 1.0f, 0.26f, 0.10f, 0.2f},
        {"copper", QColor("#8a553a"), 1.0f, 0.28f, 0.10f, 0.2f},
        {"rubber", QColor("#1d1d1e"), 0.0f, 0.68f, 0.00f, 0.0f},
        {"spring", QColor("#323234"), 1.0f, 0.28f, 0.00f, 0.0f},
        {"anodised", QColor("#2c2e30"), 0.8f, 0.36f, 0.00f, 0.25f},
        {"olive", QColor("#35372d"), 0.0f, 0.56f, 0.00f, 0.1f},
        {"webbing", QColor("#393a2b"), 0.0f, 0.85f, 0.00f, 0.0f}, // cotton straps
        {"bakelite", QColor("#2c1a12"), 0.0f, 0.35f, 0.00f, 0.2f},
        {"russet", QColor("#3c1c0a"), 0.0f, 0.30f, 0.00f, 0.2f}, // glass fibre in resin: Kalashnikov magazines
        {"sand", QColor("#665947"), 0.2f, 0.54f, 0.00f, 0.4f}, // aluminium, painted
        {"earth", QColor("#534737"), 0.0f, 0.56f, 0.00f, 0.1f}, // plastic parts beside `sand`, in nearly the same colour
        // steel, coated as brown as the plastic below it: the pistols of the American army
        {"coyote", QColor("#4a3c2d"), 0.2f, 0.46f, 0.00f, 0.5f},
        {"ebonite", QColor("#221f1d"), 0.0f, 0.30f, 0.00f, 0.1f}, // hard rubber, polished: the black grips of old pistols
        {"smoked", QColor("#15130f"), 0.0f, 0.30f, 0.00f, 0.1f, 0.70f},
        {"hull", QColor("#8e1414"), 0.0f, 0.35f, 0.00f, 0.0f}, // of shotgun shells
        {"stamped", QColor("#96938b"), 0.2f, 0.60f, 0.00f, -0.2f}, // stamped letters, filled with residue from years of cleaning
        {"white", QColor("#a8a59b"), 0.0f, 0.90f, 0.00f, 0.0f}, // plastic, and fresh paint in letters
        {"red", QColor("#a3261f"), 0.0f, 0.90f, 0.00f, 0.0f},
        {"engraved", QColor("#0e0e0f"), 1.0f, 0.95f, 0.00f, 1.6f}, // dark but for the lip that catches the light
        {"lens", QColor("#10151f"), 0.0f, 0.06f, 0.00f, 0.0f},
    };
    return all;
}

int finishNumber(const QString &material)
{
    const auto found = std::ranges::find(finishes(), material, &Finish::name);
    return found == finishes().end() ? 0 : int(found - finishes().begin());
}
