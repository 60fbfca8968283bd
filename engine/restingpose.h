#pragma once
#include "pose.h"
#include <vector>

// The pose in which a thing with these points rests on a level table at this height: on three of them, around its middle.
Pose restingPose(const std::vector<QVector3D> &points, float table);
