#include "pace.h"
#include "catalogue/settings.h"
#include "engine/scene.h"
#include <algorithm>

constexpr float Smooth = 1 / 60.0f; // s; the longest frame time that still looks smooth

Pace::Pace()
{
    m_time.start();
    m_clock.setSingleShot(true);
    m_clock.setTimerType(Qt::PreciseTimer);
    connect(&m_clock, &QTimer::timeout, this, &Pace::due);
}

void Pace::restart()
{
    m_last = now();
    m_clock.start(0);
}

float Pace::begin(double rate)
{
    const bool isSeldom = rests() && !Settings::showFrameRate; // then one frame for each tick is enough
    const double start = now(), pause = std::max(1 / rate, isSeldom ? double(TickTime) : 0);
    m_frame = float(start - std::exchange(m_last, start));
    const bool isFrameLate = m_frame > 1.05f * std::max(Smooth, float(pause));
    if (!isLate()) m_late = isFrameLate ? m_late + 1 : 0; // once it is late, only onShown() finds that there is time again
    m_due = std::clamp(m_due + pause, start, start + pause); // input may have started several frames too early
    return m_frame;
}

void Pace::onShown()
{
    // there is time for smooth edges, which take twice as long
    if (rests() || (m_rested == 0 && now() - m_last < 0.4 * Smooth)) m_late = 0;
    m_clock.start(int(1000 * std::max(0.0, m_due - now())));
}

void Pace::onInput()
{
    if (rests()) m_clock.start(0);
}
