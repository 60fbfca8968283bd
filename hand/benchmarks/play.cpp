// What a model costs. MODEL=aug hand_benchmarks measures another than ak.
#include "catalogue/init.h"
#include "catalogue/modelscenes.h"
#include "hand/walkthrough.h"
#include <QGuiApplication>
#include <benchmark/benchmark.h>

static const QString model = qEnvironmentVariable("MODEL", "ak");

static std::unique_ptr<Scene> laidOut()
{
    std::unique_ptr<Scene> scene = openModel(model);
    scene->find<GameController>()->StartGame(GameModes::attaching);
    return scene;
}

static void Load(benchmark::State &state)
{
    for (auto _ : state)
        benchmark::DoNotOptimize(openModel(model));
}
BENCHMARK(Load)->Unit(benchmark::kMillisecond);

// Parts and bodies, all of them loose.
static void StepAtRest(benchmark::State &state)
{
    const auto scene = laidOut();
    for (int i = 0; i < 500; ++i)
        scene->step();
    for (auto _ : state)
        scene->step();
}
BENCHMARK(StepAtRest)->Unit(benchmark::kMillisecond);

constexpr int Fall = 25; // steps: half a second in the air and on the table

static void lift(GameController &game)
{
    for (DetailController *part : game.details)
        if (part->comesOff() && part->body()) {
            part->setWorldPosition(part->laidAt + QVector3D(0, 0.8f, 0));
            const_cast<Body *>(part->body())->setKinematic(false);
        }
}

static void StepWhileAllFall(benchmark::State &state)
{
    const auto scene = laidOut();
    for (int steps = 0; auto _ : state) {
        if (steps++ % Fall == 0) {
            state.PauseTiming();
            lift(*scene->find<GameController>());
            state.ResumeTiming();
        }
        scene->step();
    }
}
BENCHMARK(StepWhileAllFall)->Unit(benchmark::kMillisecond);

// The same bodies in a world of Bullet's own, with nothing of ours around it.
static void BareBulletWhileAllFall(benchmark::State &state)
{
    const auto scene = laidOut();
    btDefaultCollisionConfiguration configuration;
    btCollisionDispatcher dispatcher(&configuration);
    btDbvtBroadphase pairs;
    btSequentialImpulseConstraintSolver solver;
    btDiscreteDynamicsWorld world(&dispatcher, &pairs, &solver, &configuration);
    btStaticPlaneShape plane({0, 1, 0}, Scene::TableHeight);
    btRigidBody table(0, nullptr, &plane);
    world.addRigidBody(&table);
    std::vector<std::unique_ptr<btRigidBody>> bodies;
    std::vector<btVector3> places;
    for (DetailController *part : scene->find<GameController>()->details)
        if (part->comesOff() && part->body()) {
            btCollisionShape *shape = scene->physics.bodyShape(part).whole.get();
            btVector3 inertia;
            shape->calculateLocalInertia(0.2f, inertia);
            bodies.push_back(std::make_unique<btRigidBody>(0.2f, nullptr, shape, inertia));
            const QVector3D at = part->laidAt + QVector3D(0, 0.8f, 0);
            places.emplace_back(at.x(), at.y(), at.z());
            world.addRigidBody(bodies.back().get());
        }
    for (int steps = 0; auto _ : state) {
        for (size_t i = 0; steps % Fall == 0 && i < bodies.size(); ++i) {
            bodies[i]->setWorldTransform(btTransform(btQuaternion::getIdentity(), places[i]));
            bodies[i]->setLinearVelocity({0, 0, 0});
            bodies[i]->setAngularVelocity({0, 0, 0});
            bodies[i]->activate(true);
        }
        ++steps;
        world.stepSimulation(StepTime, 0);
    }
    for (auto &body : bodies)
        world.removeRigidBody(body.get());
    world.removeRigidBody(&table);
}
BENCHMARK(BareBulletWhileAllFall)->Unit(benchmark::kMillisecond);

static void Round(benchmark::State &state)
{
    const auto mode = GameModes::GameMode(state.range(0));
    const auto scene = openModel(model);
    WalkThrough walk(*scene);
    const long before = scene->steps;
    for (auto _ : state) {
        Hand hand(*scene);
        walk.play(mode, hand);
    }
    state.counters["seconds of play a second"] = benchmark::Counter(double(scene->steps - before) * double(StepTime), benchmark::Counter::kIsRate);
}
BENCHMARK(Round)->ArgName("mode")->Arg(GameModes::detaching)->Arg(GameModes::attaching)->Arg(GameModes::firing)->Unit(benchmark::kMillisecond);

int main(int argc, char **argv)
{
    qputenv("QT_QPA_PLATFORM", "offscreen");
    qputenv("ALSOFT_DRIVERS", "null");
    QGuiApplication app(argc, argv);
    Init::Initiate();
    benchmark::Initialize(&argc, argv);
    benchmark::RunSpecifiedBenchmarks();
}
