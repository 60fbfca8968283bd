// Random play: taps and drags with one finger and with two, in every mode. It
// then checks whether the round can still be won.
#pragma once
#include <QString>

int playMonkey(const QString &model, int runs, int from = 0); // returns the number of different reasons why rounds could not be won
int watchMonkey(const QString &model, int seed); // plays one run and prints all that happens
