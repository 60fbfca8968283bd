#include "models/common/magazine.h"

// A magazine that fits two places: the well, where it feeds, and the rear end once the stock is off, where it serves as
// butt. To the weapon it is out of its well there.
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
    SCENE_TELLS(bool, isButt, m_isAtButt && !isOff())
public:
    int phase() const override { return m_isAtButt ? int(Loose) : Magazine::phase(); }
    void onAllAttach() override
    {
        aimAtButt(false);
        Magazine::onAllAttach();
    }
    void onAllDetach() override
    {
        aimAtButt(false);
        Magazine::onAllDetach();
    }
protected:
    bool canFit() const override { return m_isAtButt ? butt->when() : Magazine::canFit(); }
    void afterOnStart() override
    {
        Magazine::afterOnStart();
        std::swap(fromAngle, butt->turned);
        butt->row = row(butt, butt->home);
        std::swap(fromAngle, butt->turned);
    }
    void afterOnUpdate() override
    {
        constexpr float Nearer = 0.7f; // so that it does not turn to and fro between them
        if (isOff() && held) {
            auto far = [this](const QList<Stretch *> &row) { return getToPointScreenPDistance(row.back()->way->end()->worldPosition()); };
            const float toWell = far(m_isAtButt ? butt->row : m_row), toButt = far(m_isAtButt ? m_row : butt->row);
            if (!butt->when() || toWell < Nearer * toButt) aimAtButt(false);
            else if (toButt < Nearer * toWell) aimAtButt(true);
        }
        Magazine::afterOnUpdate();
    }
    void onHome() override
    {
        if (m_isAtButt) return;
        Magazine::onHome();
        scene->find<MagazineCatch>()->magazine = this;
    }
    void onAttachPhase(int next) override { if (!m_isAtButt) Magazine::onAttachPhase(next); }
private:
    void aimAtButt(bool isButt)
    {
        if (m_isAtButt == isButt) return;
        m_isAtButt = isButt;
        m_row.swap(butt->row);
        std::swap(fromAngle, butt->turned);
        toAngle = fromAngle; // carried, it already points into its seat
    }
    bool m_isAtButt = false; // there, or carried toward it
};

SCENE_TYPE(pp2000ButtSeat)
SCENE_TYPE(pp2000Magazine)
#include "pp2000magazine.moc"
