#include "fingers.h"

const std::vector<Finger> fingers{
    {"calm", 0.03f, 0, 0.2f}, {"slow", 0.008f, 0, 0.2f}, {"fast", 0.15f, 0, 0.2f},
    {"turns away at once", 0.03f, 0, 0.03f}, {"trembles by 2 pixels", 0.03f, 0.012f, 0.2f}};

const Finger *fingerCalled(const QString &name)
{
    const qsizetype at = QStringList{"calm", "slow", "fast", "hasty", "trembling"}.indexOf(name);
    return at < 0 ? nullptr : &fingers[size_t(at)];
}
