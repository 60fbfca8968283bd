// Pictures of a whole weapon: icons, diagrams, what a stranger is to name.
#pragma once
#include "core/gamecontroller.h"
#include "engine/drawnbounds.h"

void poseForIcon(Scene &scene); // whole and loaded, with nothing beside it
// Looks at that from far off, through a long lens: from near, what faces the middle swells. Leaning by so many degrees,
// it sees the top as well as the side, and what is round looks round. The margin is a share of its size.
void photograph(Scene &scene, QSizeF picture, const DrawnBounds &shown, float margin, float lean);
