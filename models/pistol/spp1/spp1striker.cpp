#include "models/common/feeding/refillable.h"
#include "models/common/revolver/chambers.h"
#include "models/common/firing/hammer.h"

// Four rounds held by their rims: they go into the barrels together, and their cases stay in it.
class Spp1Clip : public SlidingPart, public Refillable {
    Q_OBJECT
    SCENE_NEIGHBOUR(Node *, darts) // a child for each barrel
public:
    void begin() override
    {
        SlidingPart::begin();
        for (Node *dart : darts->childNodes()) dart->visible = true;
        if (game->isAttaching()) vanish(); // nobody needs it to put the pistol together
    }
    bool isEmpty() const { return std::ranges::none_of(darts->childNodes(), &Node::visible); }
    bool isSpent(int barrel) const { return !darts->childNodes()[barrel]->visible; }
    bool fire(int barrel) { return std::exchange(darts->childNodes()[barrel]->visible, false); } // false: spent
    bool takesRounds() const override { return !std::ranges::all_of(darts->childNodes(), &Node::visible); }
    void fill() override
    {
        for (Node *dart : darts->childNodes()) dart->visible = true;
        game->trace(objectName() + ": filled");
        audio->play("soundReload");
    }
};

// Turns a quarter whenever the hammer is drawn, and so strikes the barrels in turn: the clip's rounds, or those put in singly.
class Spp1Striker : public Fireable {
    Q_OBJECT
    SCENE_NEIGHBOUR(Hammer *, hammer)
    SCENE_NEIGHBOUR(Spp1Clip *, clip)
    SCENE_NEIGHBOUR(Chambers *, chambers)
public:
    void begin() override { m_barrel = 0; }
    void onMove() override
    {
        constexpr float Begins = 0.3f, Ends = 0.85f; // of the hammer's way back
        const float fraction = std::clamp((hammer->back() - Begins) / (Ends - Begins), 0.0f, 1.0f);
        if (fraction == 0) m_turns = true;
        if (m_turns && fraction == 1) {
            m_turns = false;
            m_barrel = (m_barrel + 1) % 4;
        }
        setLocalAngles({-90 * (float(m_barrel) + (m_turns ? fraction : 0)), 0, 0});
    }
    int state() const override { return m_barrel; }
    Texts::TextLine whyNoShot() const override
    {
        if (!clip->isFitted()) return chambers->whyNoShotFrom(m_barrel);
        if (clip->isEmpty()) return Texts::NoRoundInChambers;
        return clip->isSpent(m_barrel) ? Texts::NotReady : Texts::NoText; // the next one may fire
    }
    void strike() override
    {
        const Way *chamber = chambers->wayOf(m_barrel);
        Projectile *bullet = chambers->bullet;
        bullet->barrelWay->setWorldPosition(chamber->worldPosition() - chamber->span()); // ahead of its case
        if (!clip->isFitted()) chambers->fire(m_barrel, bullet);
        else if (clip->fire(m_barrel)) chambers->shoot(bullet);
    }
private:
    int m_barrel = 0;
    bool m_turns = true; // as the hammer is drawn; once round to the next barrel, it waits until that has fallen
};

SCENE_TYPE(Spp1Clip)
SCENE_TYPE(Spp1Striker)
#include "spp1striker.moc"
