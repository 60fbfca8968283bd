#include "pp2000magazine.h"

SCENE_TYPE(pp2000ButtSeat)
SCENE_TYPE(pp2000Magazine)

void pp2000Magazine::afterOnStart()
{
    Magazine::afterOnStart();
    std::swap(fromAngle, m_butt->turned);
    m_butt->row = row(m_butt, m_butt->home);
    std::swap(fromAngle, m_butt->turned);
}

void pp2000Magazine::aimAtButt(bool isButt)
{
    if (m_isAtButt == isButt) return;
    m_isAtButt = isButt;
    m_row.swap(m_butt->row);
    std::swap(fromAngle, m_butt->turned);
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
    if (isOff() && touchedDown) {
        auto far = [this](const QList<Stretch *> &row) { return getToPointScreenPDistance(row.back()->way->end()->worldPosition()); };
        const float toWell = far(m_isAtButt ? m_butt->row : m_row), toButt = far(m_isAtButt ? m_row : m_butt->row);
        if (!m_butt->when() || toWell < Nearer * toButt) aimAtButt(false);
        else if (toButt < Nearer * toWell) aimAtButt(true);
    }
    Magazine::afterOnUpdate();
}
