// The places in which a lever rests, on its own scale: degrees, or fractions of its way. Counted in notches, 1.5 is half way from the
// second to the third. Where it turns all round, the count goes on: of four, notch 4 is the first again, a full turn on, and -1 is the
// last.
#pragma once
#include <cmath>
#include <vector>

class NotchScale {
public:
    NotchScale() = default;
    NotchScale(std::vector<float> places, float fullTurn) : m_places(std::move(places)), m_fullTurn(fullTurn) {} // 0: it has ends
    bool has(int notch) const { return m_fullTurn > 0 || (notch >= 0 && notch < count()); }
    float wrapped(float notch) const { return notch - float(count() * rounds(notch)); } // from 0 to below their count
    float placeOf(int notch) const { return m_places[size_t(wrapped(float(notch)))] + m_fullTurn * float(rounds(float(notch))); }
    float placeAt(float notch) const
    {
        const int before = int(std::floor(notch));
        return notch == float(before) ? placeOf(before) : std::lerp(placeOf(before), placeOf(before + 1), notch - float(before));
    }
    float notchAt(float place) const
    {
        int before = m_fullTurn > 0 ? count() * int(std::floor((place - m_places[0]) / m_fullTurn)) : 0;
        for (; has(before + 1); ++before) {
            const float past = (place - placeOf(before)) / (placeOf(before + 1) - placeOf(before));
            if (past < 1) return float(before) + past;
        }
        return float(before);
    }
    // The same place, counted so that the way from there to the notch is the shorter one.
    float nearTo(int notch, float at) const
    {
        if (m_fullTurn == 0) return at;
        const float place = placeAt(at);
        return notchAt(place - m_fullTurn * std::round((place - placeOf(notch)) / m_fullTurn));
    }
private:
    int count() const { return int(m_places.size()); }
    int rounds(float notch) const { return int(std::floor(notch / float(count()))); } // complete ones
    std::vector<float> m_places;
    float m_fullTurn = 0;
};
