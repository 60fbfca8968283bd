// Throws nothing past the shooter's face: what the extractor draws out of the chamber is lifted above it, and the closing
// carrier pushes it into a tube beside the barrel. There each pushes the one before it, until the first falls out ahead.
#pragma once
#include "models/common/carrier.h"
#include <deque>

class fnf2000Tube : public BulletPool { // its port: the tube's front end
    Q_OBJECT
    SCENE_PART(Carrier*, carrier)
    SCENE_FIELD(QVector3D, drawnOut) // of a case's base: where the extractor leaves it,
    SCENE_FIELD(QVector3D, lifted)     // above the bolt's way,
    SCENE_FIELD(QVector3D, inTube)     // pushed home by the carrier,
    SCENE_FIELD(QVector3D, atMouth)   // and falling out
    SCENE_FIELD(float, caseLength)
    SCENE_FIELD(float, roundLength)
    SCENE_PART(Node*, aside)           // its z axis is the way out of the opened receiver
    SCENE_WHEN(open, false)
    Q_PROPERTY(float front READ front)         // how far the first one is on its way: 0 .. 1
public:
    void EmmitNext(bool isFired) override;
    void onSceneStart() override;
    void onPhysicsStep() override;
private:
    struct Thrown { bool isFired; float gone; }; // units from the chamber
    float toTube() const { return (lifted - drawnOut).length() + (inTube - lifted).length(); }
    float whole() const { return toTube() + (atMouth - inTube).length(); }
    float front() const { return m_cases.empty() ? 0 : m_cases.back().gone / whole(); }
    QVector3D at(float gone) const;
    void push();
    void show();
    std::deque<Thrown> m_cases; // the newest first
    std::vector<BulletShell *> m_seen;
};
