#include "app/view/motion.h"
#include <gtest/gtest.h>

namespace {

struct MotionTest : testing::Test {
    Node weapon, carrier, bolt;
    Motion motion;
    MotionTest()
    {
        carrier.hangOn(&weapon);
        bolt.hangOn(&weapon);
        for (Node *node : {&carrier, &bolt}) motion.follow(node);
    }
    float x(const Node &node, float tickFraction) const { return motion.at(&node, tickFraction).position.x(); }
};

TEST_F(MotionTest, APartIsSeenOnItsWayBetweenTwoSteps)
{
    bolt.setLocalPosition({0.4f, 0, 0});
    motion.stepped();
    motion.settle();
    EXPECT_FLOAT_EQ(x(bolt, 0), 0);
    EXPECT_FLOAT_EQ(x(bolt, 0.5f), 0.2f);
    EXPECT_FLOAT_EQ(x(bolt, 1), 0.4f);
    motion.stepped(); // it has stopped
    EXPECT_FLOAT_EQ(x(bolt, 0), 0.4f);
}

TEST_F(MotionTest, WhatIsPutElsewhereDoesNotSweepAcrossTheTable)
{
    bolt.setLocalPosition({0.4f, 0, 0}); // outside a tick, like a game that is laid out again
    motion.settle();
    EXPECT_FLOAT_EQ(x(bolt, 0), 0.4f);
    bolt.setLocalPosition({3, 0, 0}); // in a step, but further than any part travels
    motion.stepped();
    EXPECT_FLOAT_EQ(x(bolt, 0), 3);
    bolt.visible = false;
    motion.stepped();
    bolt.visible = true; // a spent case appears at the ejection port
    bolt.setLocalPosition({2.5f, 0, 0});
    motion.stepped();
    EXPECT_FLOAT_EQ(x(bolt, 0), 2.5f);
}

TEST_F(MotionTest, APartThatIsFittedGoesOnFromWhereItWasSeen)
{
    carrier.setLocalPosition({1, 0, 0});
    motion.settle();
    bolt.hangOn(&carrier);
    bolt.setWorldPosition({0.2f, 0, 0});
    motion.stepped();
    EXPECT_NEAR(x(bolt, 0), 0, 1e-6);
    EXPECT_NEAR(x(bolt, 0.5f), 0.1f, 1e-6);
}

TEST_F(MotionTest, AShakenWeaponTakesItsMovingPartsAlongAtOnce)
{
    bolt.setLocalPosition({0.4f, 0, 0});
    motion.stepped();
    weapon.setLocalPosition({0, 0, 0.1f}); // moved in onFrame()
    motion.settle();
    EXPECT_FLOAT_EQ(x(bolt, 0.5f), 0.2f);
    EXPECT_FLOAT_EQ(motion.at(&bolt, 0.5f).position.z(), 0.1f);
}

} // namespace
