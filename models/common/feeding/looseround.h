// A round that lies loose, to be pressed into the open magazine. What comes out of the weapon lies loose, too: cases can't be loaded.
#pragma once
#include "core/slidingpart.h"
#include "toploadedstack.h"

class LooseRound : public SlidingPart { // its stretches lead from its place in the magazine to above the magazine's mouth
    Q_OBJECT
    SCENE_NEIGHBOUR(TopLoadedStack *, stack)
    SCENE_OPTION(TopLoadedStack *, otherStack, nullptr) // the one into which its OtherSeat leads; without it, it does not fit there
    SCENE_OPTION(bool, spare, false) // hidden until a round is thrown out or taken out of the magazine
    SCENE_OPTION(bool, takesCases, false) // a case can be loaded like a round; it does not fire
    SCENE_OPTION(bool, anytime, false) // the round can also be loaded outside firing mode
public:
    LooseRound()
    {
        accessory = true;
        soundUnlock = soundHome = QString(); // the magazine is heard
    }
    static LooseRound *nextOut(const Scene &scene, bool isFired = false); // to be shown as what comes out of the weapon; or null
    void layOnTable() override;
    void rise(const TopLoadedStack *from, bool isFired);
    void comeOut(const Node *port, bool isFired = false); // puts the round at the port; the caller then pushes its body
    bool isFired() const { return m_round->isFired; }
    // how far it has gone through the mouth of that stack: 0 outside .. 1 on all stretches but the outermost
    float passedInto(const TopLoadedStack *into) const
    {
        if (m_stage <= On || target() != into) return 0;
        if (m_stage < stretches().size()) return 1;
        return std::max(0.01f, 1 - out()); // dropped right over the mouth, it has begun to go in
    }
    // how far it presses the other rounds down there, 0 .. 1: on its first stretch
    float pressedInto(const TopLoadedStack *into) const { return m_stage == 1 && target() == into ? 1 - out() : 0; }

protected:
    bool canFit(const Seat &seat) const override;
    Texts::TextLine whyNotOn() const override { return stack->full() ? Texts::FullyLoaded : SlidingPart::whyNotOn(); }
    void setUp() override;
    void onLetGo() override;
    void onMove() override;
    void onFitted() override;
private:
    int usefulness(bool asCase) const;
    TopLoadedStack *target() const { return behind(*m_seat); }
    TopLoadedStack *behind(const Seat &seat) const { return &seat == &m_seats.front() ? stack : otherStack; }
    Round *m_round = nullptr;
};

// The rounds that lie beside a weapon, to be loaded, and hidden ones for those that come out of it: of these the last appears first.
class RoundsBeside : public Node {
    Q_OBJECT
    SCENE_REQUIRED(QQmlComponent *, round) // a LooseRound
    SCENE_REQUIRED(int, count)
    SCENE_REQUIRED(int, laid) // number of them on the table when firing mode begins
    SCENE_REQUIRED(QVector3D, first) // where the first one lies
    SCENE_REQUIRED(QVector3D, next) // the step from one to the next
public:
    void onSceneStart() override;
};
