#include "finish.h"
#include "engine/report.h"

const std::vector<Finish> &finishes()
{
    static const std::vector<Finish> all{
        //             colour             metal  rough  streaks wear
        {"blued",      QColor("#37393e"), 1.0f, 0.30f, 0.25f, 0.7f},
        {"steel",      QColor("#84888d"), 1.0f, 0.26f, 0.60f, 0.3f},
        {"parkerised", QColor("#4a4e4b"), 0.6f, 0.75f, 0.00f, 0.6f},
        {"aluminium",  QColor("#b4b7bc"), 1.0f, 0.50f, 0.10f, 0.2f},
        {"polymer",    QColor("#1d1e20"), 0.0f, 0.55f, 0.00f, 0.1f},
        {"wood",       QColor("#74391a"), 0.0f, 0.30f, 1.00f, 0.3f},
        {"brass",      QColor("#d8a847"), 1.0f, 0.25f, 0.10f, 0.2f},
        {"copper",     QColor("#c9714a"), 1.0f, 0.28f, 0.10f, 0.2f},
        {"rubber",     QColor("#17171a"), 0.0f, 0.95f, 0.00f, 0.0f},
        {"spring",     QColor("#8b8f96"), 1.0f, 0.20f, 0.00f, 0.0f},
        {"anodised",   QColor("#2c2e31"), 0.6f, 0.50f, 0.00f, 0.5f},
        {"olive",      QColor("#3d4632"), 0.0f, 0.55f, 0.00f, 0.1f},
        {"smoked",     QColor("#5a4630"), 0.0f, 0.25f, 0.00f, 0.1f},
        {"lens",       QColor("#2b3f66"), 0.9f, 0.06f, 0.00f, 0.0f},
    };
    return all;
}

int finishNumber(const QString &material)
{
    for (size_t i = 0; i < finishes().size(); ++i)
        if (material == QLatin1String(finishes()[i].name))
            return int(i);
    report(material + ": no material is called so");
    return 0;
}
