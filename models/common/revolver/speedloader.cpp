#include "chambers.h"

// Holds a cylinder's rounds, and releases them when its knob is turned. Filled again when that is closed and enough lie on the table.
//
//     Speedloader { id: loader; releasesWhen: knob.Open; refillsWhen: crane.On }
class Speedloader : public SlidingPart { // its stretches lead away from the cylinder
    Q_OBJECT
    SCENE_NEIGHBOUR(Chambers *, chambers) // the chambers; their `carried` is the number of rounds that it holds
    SCENE_NEIGHBOUR(Node *, ring) // the node that carries the rounds, in the middle of their bases
    SCENE_WHEN(releasesWhen, false)
    SCENE_WHEN(refillsWhen, false)
    SCENE_TELLS(bool, loaded, ring->visible)
public:
    Speedloader() { accessory = true; }
    void layOnTable() override
    {
        SlidingPart::layOnTable();
        ring->visible = true;
    }
protected:
    Texts::TextLine whyNotOn() const override
    {
        return chambers->state() != Chambers::Empty && chambers->isOpen(0) ? Texts::ChamberNotEmpty : SlidingPart::whyNotOn();
    }
    void setUp() override
    {
        SlidingPart::setUp();
        for (int i = 0; i < chambers->carried; ++i) scene->create<Round>(game->round, ring)->setLocalPosition(chambers->fromAxis(i));
    }
    void onMove() override
    {
        SlidingPart::onMove();
        if (loaded() && isFitted() && releasesWhen()) {
            for (int i = 0; i < chambers->count; ++i) chambers->loadCarried(i, false);
            ring->visible = false;
        }
        if (!loaded() && isOff() && !held && refillsWhen()) refill();
    }
private:
    void refill()
    {
        const QList<ChamberRound *> loose = chambers->looseRounds();
        if (loose.size() < chambers->carried || std::ranges::any_of(loose, &ChamberRound::heldNow)) return;
        for (ChamberRound *round : loose.first(chambers->carried)) round->hide();
        layOnTableAnew();
        audio->play("soundReload");
        game->trace(objectName() + ": filled");
    }
};

SCENE_TYPE(Speedloader)
#include "speedloader.moc"
