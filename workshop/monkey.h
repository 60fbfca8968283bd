// Random hands: taps and drags with one finger and with two, in every mode. Can the round still be won then?
#pragma once
#include <QString>

int playMonkey(const QString &model, int runs, int from = 0); // how many kinds of rounds could not be won
int followMonkey(const QString &model, int seed); // one run, and all that happens in it
