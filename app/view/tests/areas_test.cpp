#include "app/view/areas.h"
#include <gtest/gtest.h>

namespace {

struct ChangesTest : testing::Test {
    static constexpr QSize Size{400, 400}; // pixels, of a screen that shows 4 x 4 units of the table from straight above
    Rod rod;
    Picture picture;
    Changes changes;
    ChangesTest()
    {
        rod.material = "steel";
        rod.to = rod.radius = 0.1f;
        picture.toScreen = QMatrix4x4(0.5f, 0, 0, 0, 0, 0, 0.5f, 0, 0, -0.1f, 0, 0, 0, 0, 0, 1);
        picture.things.push_back({0, std::make_shared<Mesh>(QList<Shape *>{&rod}, &rod, false), {}, Look::Solid});
        changes.find(picture, Size);
    }
    void move(QVector3D way)
    {
        picture.things[0].place.translate(way);
        changes.find(picture, Size);
    }
};

TEST_F(ChangesTest, AThingIsPaintedAnewWhereItWasAndWhereItIs)
{
    move({1, 0, 0});
    EXPECT_TRUE(changes.onScreen.contains(QRect(200, 190, 110, 20)));
    EXPECT_FALSE(changes.onScreen.contains(QPoint(200, 300)));
    changes.find(picture, Size);
    EXPECT_TRUE(changes.isNothing && changes.onScreen.isEmpty() && changes.onTable.isEmpty());
}

TEST_F(ChangesTest, WhatLiesInTheTableThrowsNoShadow)
{
    move({0, -0.5f, 0});
    EXPECT_EQ(changes.areas[0].top, Scene::TableHeight);
    move({1, 0, 0});
    EXPECT_TRUE(changes.onScreen.isEmpty() && changes.onTable.isEmpty());
}

} // namespace
