// A magazine that fits two places: the well, where it feeds, and the rear end once the stock is off, where it serves as
// butt. To the weapon it is out of its well there.
#pragma once
#include "models/common/magazine.h"

class pp2000ButtSeat : public Node { // with the stretches on the way out of it
    Q_OBJECT
    SCENE_FIELD(QVector3D, home)
    SCENE_FIELD(QVector3D, turned) // the magazine's angles there
    SCENE_WHEN(when, true)
public:
    QList<Stretch *> row;
};

class pp2000Magazine : public Magazine {
    Q_OBJECT
    SCENE_PART(pp2000ButtSeat*, butt)
    Q_PROPERTY(bool isButt READ isButt)
public:
    int phase() const override { return m_isAtButt ? int(Loose) : Magazine::phase(); }
    bool isButt() const { return m_isAtButt && !isOff(); }
    void onAllAttach() override;
    void onAllDetach() override;
protected:
    bool canFit() const override { return m_isAtButt ? butt->when() : Magazine::canFit(); }
    void afterOnStart() override;
    void afterOnUpdate() override;
    void onHome() override;
    void onAttachPhase(int next) override { if (!m_isAtButt) Magazine::onAttachPhase(next); }
private:
    void aimAtButt(bool isButt);
    bool m_isAtButt = false; // there, or carried toward it
};
