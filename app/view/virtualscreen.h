// Pictures need a screen. Where there is none, the program begins again on a virtual one.
#pragma once

void findScreen(char **argv); // before the application object
