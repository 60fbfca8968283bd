// Parts that stay on, and the receiver.
#pragma once
#include "detail.h"
#include "engine/extent.h"

class DetailFixed : public Detail {
    Q_OBJECT
public:
    QString fault() const override
    {
        const bool canMove = ownWay || endAngles != homeAngles;
        return canMove || handsTo || !touchable ? "" : "no finger can move it: it needs slidesTo, swings or endAngles";
    }
    int state() const override { return m_state; }
protected:
    int m_state = 0;
    void enter(int next, const QString &sound = {});
};

// Receiver or frame. The user can turn it over.
class RootDetail : public DetailFixed {
    Q_OBJECT
    Q_PROPERTY(bool turnedOver READ isTurnedOver NOTIFY turned) // also for values that depend on it: `receiver.turnedOver ? 1 : 2`
    SCENE_OPTION(bool, showsRightSide, false) // it lies so at first, and with its left side up when it is turned over
    SCENE_OPTION(float, centredAt, 0) // the x coordinate of the plan that lies in the middle of the table
public:
    void onRead() override;
    void turnOver() { lie(!turnedOver); }
    void shift(QVector3D by); // from where it lies: by its recoil, or in a hand that swings it
    const bool &turnedOver = m_isTurnedOver;
    bool isTurnedOver() const { return m_isTurnedOver; }
signals:
    void turned();

private:
    void resetInPlace() override
    {
        m_covered = {};
        lie(false);
    }
    void lie(bool over);
    bool m_isTurnedOver = false;
    QVector3D m_placeAtFirst; // its position when it is not turned over
    QVector3D m_shifted; // how far it is now from where it lies
    Extent m_covered; // of the table, before it was turned over
};
