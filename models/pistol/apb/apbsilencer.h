// The silencer, which also hangs in the stock while it is not needed.
#pragma once
#include "models/common/muzzledevice.h"

class apbSilencer : public MuzzleDevice { // its own stretches lead off the muzzle
    Q_OBJECT
    SCENE_FIELD(QVector3D, hung) // its origin in the stock
    SCENE_PART(Node*, stock) // whose stretches lead out of that
    SCENE_WHEN(hangsWhen, false) // there is a stock to hang it in
    SCENE_VALUE(bool, hangs, false)
public:
    void onAllDetach() override;
    void onAllAttach() override;
    QVector3D wayOut() const { return m_outOfStock.back()->way->end()->worldPosition(); } // of the stock
    bool isOnMuzzle() const override { return !hangs && MuzzleDevice::isOnMuzzle(); }

protected:
    bool canFit() const override { return hangs ? hangsWhen() : MuzzleDevice::canFit(); }
    void afterOnStart() override;
    void afterOnUpdate() override;
private:
    void hang(bool there);
    QList<Stretch *> m_offMuzzle, m_outOfStock;
};
