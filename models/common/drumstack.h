// The rounds of a drum: two rows, one around the other. The outer one is fed first; then the inner one follows into its mouth.
#pragma once
#include "magazine.h"

class DrumStack : public CartridgeStack {
    Q_OBJECT
    SCENE_FIELD(float, outer) // radius of the rows
    SCENE_FIELD(float, inner)
    SCENE_FIELD(float, middle) // how far below the lips they have it
    SCENE_PART(DetailController*, guide) // the wall between them; it pushes the outer row
    SCENE_PART(DetailController*, pusher) // pushes the inner one
    SCENE_PART(DetailController*, rotor)
public:
    void onUpdate() override;
protected:
    float columnPressed() const override { return CartridgeStack::columnPressed() / 3; }
    Pose placeOf(int above) const override;
private:
    static constexpr int InnerRow = 34, Mouth = 3; // rounds
    int outerRow() const { return std::max(0, count - InnerRow); }
    float innerDepth(int above) const; // the inner row waits until only the mouth is left of the outer one
    QVector3D along(float row, float depth) const;
    QVector3D behind(float row, float depth) const;
};
