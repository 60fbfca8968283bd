#pragma once
#include "pose.h"
#include <vector>

// How a thing comes to lie on a level table: on three of its points, with its middle between them.
Pose lying(const std::vector<QVector3D> &points, float table);
