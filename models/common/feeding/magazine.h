// Magazines that come off: straight down, or rocked about their front edge, as the scene's stretches say. They take their rounds along, and
// are filled again at the ammunition box. A clip that goes into the weapon together with its rounds has an outlet, and falls out there.
#pragma once
#include "feed.h"
#include "refillable.h"
#include "core/slidingpart.h"

class Magazine : public SlidingPart, public Refillable {
    Q_OBJECT
    SCENE_NEIGHBOUR(RoundStack *, stack)
    SCENE_OPTION(Node *, outlet, nullptr) // the clip falls out here, along the z axis of this node
    SCENE_WHEN(fallsOutWhen, false)
    SCENE_OPTION(int, startsWith, 1) // number of rounds in it when a game begins outside firing mode
    SCENE_OPTION(int, firingWith, INT_MAX) // number of rounds in it when firing mode begins; default: full
    SCENE_ANY_SIZE(firingWith)
    SCENE_OPTION(bool, leftOut, false) // the magazine is put in only in firing mode
    SCENE_OPTION(Way *, feedWay, nullptr) // the rounds' way from its lips, where magazines of different kinds fit
public:
    Magazine();
    QString fault() const override;
    std::vector<Pose> ends() const override; // also its place on the table, to which it returns when it is filled
    bool takesRounds() const override { return stack->count < stack->capacity; }
    void fill() override;
    virtual Texts::TextLine howToLoad() const // what a user is told whose weapon has no round
    {
        const bool isOutOfReach = isFitted() && stack->count > 0; // of the bolt, which is still to be drawn
        if (isOutOfReach) return game->isAssembled() ? Texts::NotReady : Texts::NotAssembled;
        if (isFitted()) return Texts::TakeMagazineOut;
        return isBetween() && stack->count > 0 ? Texts::MagazineNotHome : Texts::NothingToFire;
    }
    void onAllBegun() override;

protected:
    int stage() const override { return elsewhere() ? int(Off) : m_stage; } // Off also while it serves as a butt, in its other seat
    QQuaternion tableRotation() const override;
    void onFitted() override // it clicks in, and the finger is done with it
    {
        dropFinger();
        feedWeapon();
    }
    void onCheckState() override { isFitted() && fallsOutWhen() ? fallOut() : SlidingPart::onCheckState(); }
private:
    void feedWeapon();
    void fallOut();
};
