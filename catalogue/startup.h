#pragma once

// The start of the program: each main() calls run() before it opens a scene. It chooses the language, counts this
// start, and leaves a model that is hidden here.
class Startup {
public:
    static void run();
    static bool isRestrictedRegion(); // models with isRestricted are hidden here
};
