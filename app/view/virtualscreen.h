// Painting needs a screen. Without one, this restarts the program on a virtual screen.
#pragma once

void findScreen(char **argv); // call it before creating the application object
