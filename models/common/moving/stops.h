// What ends the way of a bolt, carrier or slide. The scene lists it inside that: `Catch { at: 0.95; when: boltCatch.Up }`.
#pragma once
#include "core/when.h"
#include "engine/way.h"

class CarrierStop : public QObject {
    Q_OBJECT
    SCENE_STANDS_IN("Carrier")
    SCENE_OPTION(float, at, 0) // the x coordinate of the carrier's origin, in the plan, when it rests against the stop
    SCENE_OPTION(Node *, on, nullptr) // used instead of `at`: a point on another part, which pushes the carrier along
    SCENE_WHEN(when, true)
    SCENE_OPTION(QString, sound, {}) // as the carrier comes against it
public:
    float placeOn(const Way &stroke) const;
};
class FrontStop : public CarrierStop { // ends a carrier's way forward
    Q_OBJECT
};
class Catch : public FrontStop { // a sear or catch, which holds a carrier open until it is released
    Q_OBJECT
};
class RearStop : public CarrierStop { // ends a carrier's way back
    Q_OBJECT
};

// The room that a carrier has between its nearest stops. All places are fractions of its stroke.
class Stops {
public:
    struct End {
        float at;
        const CarrierStop *stop = nullptr; // what stands there; null at the end of the stroke itself
    };
    void read(const QObject &carrier) { m_all = carrier.findChildren<CarrierStop *>(Qt::FindDirectChildrenOnly); }
    // The carrier is at `back` now: what it has passed does not stop it. A piston keeps it at least as far back as `pressedTo`.
    void update(const Way &stroke, float back, float pressedTo);
    float firstCatch(const Way &stroke) const; // the foremost; 0.6 if there is none

    End front{0}, rear{1};
    bool isAtFront(float back) const { return back < front.at + Near; }
    bool isAtRear(float back) const { return back > rear.at - Near; }
    bool isCaught(float back) const { return isAtFront(back) && qobject_cast<const Catch *>(front.stop); }
    bool arePushing() const { return (front.stop && front.stop->on) || (rear.stop && rear.stop->on); }
private:
    static constexpr float Near = 0.001f;
    QList<CarrierStop *> m_all;
};
