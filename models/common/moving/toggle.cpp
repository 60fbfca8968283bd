#include "core/game.h"
#include "notchscale.h"

// A lever that clicks from notch to notch: selectors, latches, sights. It follows the finger; a click turns it to its next notch, and from
// the last one back. With a way of its own it slides, and with `fingerWay` it swings about any axis, like the safety wing of a bolt.

// A place where a Toggle rests. The scene lists them inside the lever; usually a game begins with the first: `Notch { name: "Safe"; at: 56;
// when: hammer.Cocked }`
class Notch : public QObject {
    Q_OBJECT
    SCENE_STANDS_IN("Toggle")
    SCENE_REQUIRED(QString, name) // "Safe" for a safety that is on: who then pulls the trigger is told so
    SCENE_REQUIRED(float, at) // degrees about y, or the fraction of its slide or swing; the values of all notches must rise or all fall
    SCENE_WHEN(when, true) // the lever can be in this notch only while this holds; otherwise it is pushed out
    SCENE_WHEN(heldOnlyWhen, false) // while this holds, the lever stays here only as long as a finger holds it: decockers
    SCENE_OPTION(bool, exists, true) // false: this weapon lacks it, which others with the same lever have, or shared conditions ask for
};

class Toggle : public DetailFixed {
    Q_OBJECT
    SCENE_OPTION(QList<qreal>, notches, {}) // in place of `Notch`es: where they are, if they need neither names nor conditions
    SCENE_TOGETHER(notches, 1)
    SCENE_OPTION(QString, starts, {}) // the notch in which a game begins; default: the first. One without a name has its number, from 0
    SCENE_OPTION(QString, apart, {}) // the notch in which the lever is when the weapon has been taken apart; default: `starts`
    SCENE_OPTION(Detail *, drawnBy, nullptr) // a part, such as a handle's knob: moved up or down, it turns this lever, too
    SCENE_WHEN(drawnWhen, true) // `drawnBy` turns the lever only while this holds
    SCENE_OPTION(float, clicksAt, 0.5f) // fraction of the way to the next notch
    SCENE_OPTION(bool, atTouch, false) // each touch turns it to its next notch at once: buttons, knobs, screws
    SCENE_WHEN(staysWhen, false) // let go between two notches while this holds, it stays there; else it goes on to the notch in which it is
    SCENE_OPTION(bool, passes, false) // held, it can pass several notches at once, like a stock. Else each click drops the finger
    SCENE_WHEN(freeWhen, true) // it can leave its notch only while this holds; else it only gives a little
    SCENE_OPTION(bool, allRound, false) // after the last notch the first one follows
    Q_PROPERTY(int notch READ state NOTIFY clicked) // its number, for values that depend on it: `rate: [700, 900][gas.notch]`
    // its position, counted in notches; 1.5: half way between the second and the third. From the last of four on to the first: 3 to 4
    SCENE_TELLS(float, notchesTurned, m_scale.wrapped(m_at))
    SOUND_OPTION(soundToggle)
    SCENE_OPTION(QString, soundTaken, {}) // played when a finger takes the lever, as the hand lifts its latch: stocks
    SCENE_OPTION(QString, soundLetGo, {})
public:
    void onRead() override
    {
        DetailFixed::onRead();
        for (qsizetype i = 0; i < notches.size(); ++i) {
            auto *notch = new Notch;
            notch->setParent(this);
            notch->name = QString::number(i);
            notch->at = float(notches[i]);
        }
        m_notches = findChildren<Notch *>(Qt::FindDirectChildrenOnly);
        m_notches.removeIf([](const Notch *notch) { return !notch->exists; });
        QList<float> places;
        for (const Notch *notch : std::as_const(m_notches)) places += notch->at;
        const float fullTurn = turns() ? 360 : 1;
        m_scale = {places, allRound ? fullTurn : 0};
    }
    QString stateName(int state) const override
    {
        const Notch *notch = m_notches.value(state);
        return notch ? notch->name : DetailFixed::stateName(state);
    }
    QMap<QString, StateSet> states() const override // those that this weapon lacks are never true
    {
        QMap<QString, StateSet> states = DetailFixed::states();
        for (const Notch *notch : findChildren<Notch *>(Qt::FindDirectChildrenOnly))
            if (!notch->exists) states.insert(notch->name, {});
        return states;
    }
    QString fault() const override
    {
        if (m_notches.isEmpty()) return "it has no notch";
        const auto notRising = std::ranges::adjacent_find(m_notches, std::greater_equal(), &Notch::at);
        const auto notFalling = std::ranges::adjacent_find(m_notches, std::less_equal(), &Notch::at);
        if (notRising != m_notches.end() && notFalling != m_notches.end()) return "its notches must all rise, or all fall";
        for (const QString &name : {starts, apart})
            if (notchCalled(name) < 0) return "it starts in a notch that it lacks: " + name;
        const auto isBeyond = [](const Notch *notch) { return notch->at < 0 || notch->at > 1; };
        if (!turns() && std::ranges::any_of(m_notches, isBeyond)) return "its notches must lie from 0 to 1 on its way";
        return turns() ? "" : DetailFixed::fault();
    }
    void onClick() override
    {
        if (handsFingerOn() || !freeWhen()) return;
        const int next = m_state + m_direction, before = m_state - m_direction;
        const bool goesOn = canReach(next) && !springsBackFrom(next);
        if (!goesOn && canReach(before)) m_direction = -m_direction; // as at the last notch
        if (canReach(m_state + m_direction)) click(m_state + m_direction);
    }
signals:
    void clicked();

protected:
    void onTaken() override
    {
        m_inVain = 0;
        audio->play(soundTaken);
        if (atTouch) onClick();
    }
    void onLetGo() override
    {
        audio->play(soundLetGo);
        const int beyond = m_inVain > 0 ? m_state + 1 : m_state - 1;
        if (std::abs(m_inVain) > clicksAt && m_scale.has(beyond)) emit game->movedInVain(this, Texts::HeldInPlace);
    }
    void resetInPlace() override
    {
        m_state = notchCalled(game->isAttaching() && !apart.isEmpty() ? apart : starts);
        m_direction = 1;
        m_isLeftThere = false;
        emit clicked();
        moveTo(float(m_state));
    }
    void onMove() override
    {
        if (isDrawn()) {
            const float low = furthest(-1), high = furthest(1);
            const bool isBeyond = m_at < low || m_at > high; // barred only now, as a stock that has just clicked, it goes on alone
            m_isLeftThere = false;
            if (!isBeyond) {
                const float to = drawnTo();
                moveTo(std::clamp(to, low, high));
                m_inVain += to - m_at;
                m_isLeftThere = staysWhen();
                return;
            }
        }
        if (m_isLeftThere) return;
        const float step = inPass(turns() ? 360 : 4, Unslowed), place = m_scale.placeAt(m_at);
        moveTo(m_scale.notchAt(std::clamp(m_scale.placeAt(m_state), place - step, place + step)));
        m_clickedAt = m_at;
    }
    void onCheckState() override
    {
        const bool isPushedOut = !canReach(m_state); // of its notch, which can't hold it any longer
        for (int next : {m_state + 1, m_state - 1})
            if (canReach(next) && (isPushedOut || isDrawnTo(next))) return click(next);
    }
private:
    int notchCalled(const QString &name) const // -1: it has none
    {
        if (name.isEmpty()) return 0;
        const auto found = std::ranges::find(m_notches, name, &Notch::name);
        return found == m_notches.end() ? -1 : int(found - m_notches.begin());
    }

    // --- the finger ---
    bool isDrawn() const { return held ? !handsFingerOn() : drawnBy && drawnBy->held && drawnWhen(); } // by the finger on it, or on that
    float drawnTo() const // where that takes it in this pass
    {
        constexpr float Way = 0.1f; // the upward movement of `drawnBy` from notch to notch, in units
        if (!held) return m_at + drawnBy->finger.drawnOnWeapon().z() / Way;
        const bool isPushedBack = isPushButton() && m_state + 1 == m_notches.size();
        const float drawn = turns() ? finger.degreesDrawn() : isPushedBack ? -finger.fractionDrawn() : finger.fractionDrawn();
        return m_scale.notchAt(m_scale.placeAt(m_at) + drawn);
    }
    bool isDrawnTo(int next) const
    {
        const int toward = next - m_state;
        const bool movesThere = (m_at - m_clickedAt) * toward > 0; // else it has merely not reached the notch to which it has just clicked
        return isDrawn() && movesThere && (m_at - m_state) * toward > clicksAt;
    }
    bool turns() const { return !ownWay && fingerWay.isNull(); }
    void moveTo(float notch)
    {
        m_at = notch;
        if (turns()) setLocalAngles({0, m_scale.placeAt(notch), 0});
        else setFraction(m_scale.placeAt(notch));
    }

    // --- its notches: all round, -1 is the last, and the number after that the first ---
    const Notch *notchOf(int number) const { return m_notches[int(m_scale.wrapped(number))]; }
    bool springsBackFrom(int notch) const { return notchOf(notch)->heldOnlyWhen(); }
    bool canReach(int notch) const // and stay there
    {
        if (!m_scale.has(notch) || !notchOf(notch)->when()) return false;
        const bool isOnItsWay = notchOf(notch) == notchOf(m_state) && m_at != m_state; // clicked, it first moves all the way to it
        return held || isOnItsWay || !springsBackFrom(notch);
    }
    float furthest(int toward) const // that it can reach: 1 toward the last one, -1 toward the first
    {
        constexpr float Gives = 0.1f; // fraction of the way to the next notch
        if (!freeWhen()) return m_state + (m_scale.has(m_state + toward) ? Gives * toward : 0);
        int notch = m_state;
        while (canReach(notch + toward) && std::abs(notch + toward - m_state) < m_notches.size()) notch += toward; // once round
        return notch;
    }
    void click(int next)
    {
        const int to = int(m_scale.wrapped(next));
        m_at += float(to - next); // all round: on the last notch's side of the first one, or the other way round
        m_clickedAt = m_at;
        m_inVain = 0;
        m_isLeftThere = false;
        enter(to, soundToggle);
        emit clicked();
        if (held) finger.hasMoved = true; // however little: letting go is then no click, which would turn it on
        if (passes || springsBackFrom(to)) return;
        dropFinger();
        if (drawnBy) drawnBy->dropFinger();
    }

    QList<Notch *> m_notches;
    NotchScale m_scale;
    // --- counted in notches ---
    float m_at = 0; // where it is; m_state is the notch in which it rests, or to which it goes
    float m_clickedAt = 0; // where it was at the last click, or at rest
    float m_inVain = 0; // how far beyond where it can go the finger has drawn it since then
    bool m_isLeftThere = false; // between two notches
    int m_direction = 1; // direction in which a click turns it: 1 to the next notch, -1 to the one before
};

SCENE_TYPE(Notch)
SCENE_TYPE(Toggle)
#include "toggle.moc"
