#include "cases.h"
#include "core/game.h"

SCENE_TYPE(Cases)

void Cases::onSceneStart()
{
    game = scene->find<Game>();
    connect(game, &Game::begins, this, &Cases::begin);
    constexpr int Most = 30; // so many lie about
    for (int i = 0; i < Most; ++i) {
        pool.push_back(scene->create<Round>(round ? round : game->round, scene->root));
        pool.back()->setUp();
        pool.back()->hide();
    }
}

void Cases::begin()
{
    for (Round *each : pool) each->hide();
    thrown = 0;
    m_random.seed(20136); // begins with throws of medium strength: after a weak one the case would fall onto the weapon
}

// When the weapon lies on the side of its port, cases shoot out from under it across the table, where they can be seen.
static QVector3D aboveTable(QVector3D outward)
{
    constexpr float IntoTable = -0.3f;
    if (outward.y() > IntoTable) return outward;
    outward.setY(0);
    return outward.lengthSquared() > 0.01f ? outward.normalized() : QVector3D(0, 0, 1);
}

Round *Cases::nextCase(bool isFired)
{
    Round *round = pool[size_t(thrown++) % pool.size()];
    round->hide(); // from the last throw it may still lie on the table
    round->show(isFired);
    return round;
}

Round *Cases::throwOut(Round *round, Node *from, float force, float randomForce, float torque)
{
    round->hangOn(scene->root);
    round->setWorldPose({from->worldPosition(), game->rootDetail->worldRotation()});
    round->body = scene->physics.addBody(round, 0.02f, false, Body::Case);
    round->body->angularDrag = 0;
    fling(*round->body, from, force, randomForce, torque);
    return round;
}

void Cases::fling(Body &body, const Node *from, float force, float randomForce, float torque)
{
    const float pace = game->tempo.ofPhysics, scatter = random(-1, 1) * randomForce;
    const float most = game->rootDetail->turnedOver ? -torque : torque;
    const float roll = random(-0.25f * most, 0.25f * most), turn = random(-most, -0.5f * most);
    body.push((aboveTable(from->forward()) * force + QVector3D(scatter, scatter, scatter)) * pace);
    body.spin(QVector3D(0, turn, roll) * pace);
}
