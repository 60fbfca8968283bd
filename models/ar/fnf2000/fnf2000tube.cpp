#include "fnf2000tube.h"
#include "core/gamecontroller.h"
#include <algorithm>

SCENE_TYPE(fnf2000Tube)

void fnf2000Tube::onSceneStart()
{
    BulletPool::onSceneStart();
    const int most = int(whole() / caseLength) + 2;
    for (int i = 0; i < most; ++i) {
        m_seen.push_back(scene->create<BulletShell>(game->round, this));
        m_seen.back()->hide();
    }
}

void fnf2000Tube::EmmitNext(bool isFired)
{
    if (open()) return BulletPool::EmmitNext(isFired, aside, 0.5f, 0.5f, 0);
    m_cases.push_front({isFired, 0});
    ++thrown; // for whoever counts; it is only on its way
}

void fnf2000Tube::onPhysicsStep()
{
    if (thrown == 0) m_cases.clear(); // another round has begun
    if (!m_cases.empty()) push();
    show();
}

void fnf2000Tube::push()
{
    const float lift = (lifted - drawnOut).length(), speed = 12 * StepTime * game->timeScale;
    const float pushed = lift + (toTube() - lift) * std::clamp(1.2f - 2 * carrier->back(), 0.0f, 1.0f);
    m_cases[0].gone = std::max(m_cases[0].gone, std::min(m_cases[0].gone + speed, pushed));
    for (size_t i = 1; i < m_cases.size(); ++i)
        m_cases[i].gone = std::max(m_cases[i].gone, m_cases[i - 1].gone + (m_cases[i - 1].isFired ? caseLength : roundLength));
    if (open() && m_cases[0].gone < toTube()) {
        BulletPool::EmmitNext(m_cases[0].isFired, aside, 0.5f, 0.5f, 0);
        m_cases.pop_front();
    } else if (front() >= 1) {
        BulletPool::EmmitNext(m_cases.back().isFired);
        m_cases.pop_back();
    }
}

QVector3D fnf2000Tube::at(float gone) const
{
    QVector3D from = drawnOut;
    for (QVector3D to : {lifted, inTube}) {
        const float way = (to - from).length();
        if (gone < way) return from + (to - from) * (gone / way);
        gone -= way;
        from = to;
    }
    return from + (atMouth - from).normalized() * gone;
}

void fnf2000Tube::show()
{
    constexpr float Tilt = 14; // degrees, half way to the tube
    for (size_t i = 0; i < m_seen.size(); ++i) {
        if (i >= m_cases.size()) {
            m_seen[i]->hide();
            continue;
        }
        const float up = std::min(1.0f, m_cases[i].gone / toTube());
        m_seen[i]->show(m_cases[i].isFired);
        m_seen[i]->setLocalPosition(at(m_cases[i].gone));
        m_seen[i]->setLocalAngles({0, 4 * Tilt * up * (1 - up), 0});
    }
}
