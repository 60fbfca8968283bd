// Where a lever rests, on its own scale: degrees, or fractions of its way. Counted in notches, 1.5 is half way from the second to the
// third. If it turns all round, the first follows the last: of four, notch 4 is the first, a full turn on, and -1 is the last.
#pragma once
#include "engine/curve.h"

class NotchScale {
public:
    NotchScale(const QList<float> &places = {}, float fullTurn = 0) : m_count(int(places.size())), m_isRound(fullTurn > 0) // 0: it has ends
    {
        const int beyond = m_isRound ? 1 : 0; // notches on either side
        for (int notch = -beyond; notch < m_count + beyond; ++notch) {
            const float place = places[int(wrapped(notch))] + fullTurn * std::floor(float(notch) / float(m_count));
            const QList<qreal> pair{place, qreal(notch)};
            m_places += {qreal(notch), place};
            m_notches = places.front() > places.back() ? pair + m_notches : m_notches + pair;
        }
    }
    bool has(int notch) const { return m_isRound || (notch >= 0 && notch < m_count); }
    float wrapped(float notch) const { return notch - std::floor(notch / float(m_count)) * float(m_count); } // from 0 to below their count
    float placeAt(float notch) const { return valueAt(m_places, notch); }
    float notchAt(float place) const { return valueAt(m_notches, place); }
private:
    int m_count;
    bool m_isRound;
    QList<qreal> m_places, m_notches; // notch, place, notch, place ... and the other way round, both rising
};
