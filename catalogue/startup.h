#pragma once

// The start of the program: each main() calls run() before it opens a scene. It chooses the language, and counts this start.
class Startup {
public:
    static void run();
    static bool isRestrictedRegion(); // models with isRestricted are hidden here
    static void leaveHiddenModel(); // if the current one is hidden
};
