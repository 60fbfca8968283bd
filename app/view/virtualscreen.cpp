#include "virtualscreen.h"
#include <QtGlobal>
#include <cstdio>
#include <unistd.h>
#include <vector>

void findScreen(char **argv)
{
    // this platform has no OpenGL: the picture would stay white
    if (qgetenv("QT_QPA_PLATFORM") == "offscreen") qunsetenv("QT_QPA_PLATFORM");
    for (const char *screen : {"DISPLAY", "WAYLAND_DISPLAY", "QT_QPA_PLATFORM"})
        if (qEnvironmentVariableIsSet(screen)) return;
    std::vector<char *> again{const_cast<char *>("xvfb-run"), const_cast<char *>("-a")};
    for (char **word = argv; *word; ++word) again.push_back(*word);
    again.push_back(nullptr);
    execvp(again[0], again.data());
    fputs("no screen, and no xvfb-run that would make one\n", stderr);
}
