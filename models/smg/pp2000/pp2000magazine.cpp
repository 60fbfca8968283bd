#include "pp2000magazine.h"

SCENE_TYPE(pp2000ButtSeat)
SCENE_TYPE(pp2000Magazine)

void pp2000Magazine::afterOnStart()
{
    Magazine::afterOnStart();
    std::swap(fromAngle, butt->turned);
    butt->row = row(butt, butt->home);
    std::swap(fromAngle, butt->turned);
}

void pp2000Magazine::aimAtButt(bool isButt)
{
    if (m_isAtButt == isButt) return;
    m_isAtButt = isButt;
    m_row.swap(butt->row);
    std::swap(fromAngle, butt->turned);
    toAngle = fromAngle; // carried, it already points into its seat
}

void pp2000Magazine::onAllAttach()
{
    aimAtButt(false);
    Magazine::onAllAttach();
}

void pp2000Magazine::onHome()
{
    if (m_isAtButt) return;
    Magazine::onHome();
    scene->find<MagazineCatch>()->magazine = this;
}

void pp2000Magazine::onAllDetach()
{
    aimAtButt(false);
    Magazine::onAllDetach();
}

void pp2000Magazine::afterOnUpdate()
{
    constexpr float Nearer = 0.7f; // so that it does not turn to and fro between them
    if (isOff() && held) {
        auto far = [this](const QList<Stretch *> &row) { return getToPointScreenPDistance(row.back()->way->end()->worldPosition()); };
        const float toWell = far(m_isAtButt ? butt->row : m_row), toButt = far(m_isAtButt ? m_row : butt->row);
        if (!butt->when() || toWell < Nearer * toButt) aimAtButt(false);
        else if (toButt < Nearer * toWell) aimAtButt(true);
    }
    Magazine::afterOnUpdate();
}
