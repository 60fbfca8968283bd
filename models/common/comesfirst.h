// Why a part does not come off, go on or close: the scene's condition names another that must be seen to first.
#pragma once
#include "catalogue/textlines.h"
#include "core/when.h"

class DetailController;
class GameController;

void tellUser(const GameController &game, Texts::TextLine text);
void tellThatComesFirst(const DetailController *part, const DetailController *taken = nullptr); // by the finger that did so in vain
void tellWhatComesFirst(const When &need, bool wanted = true); // to whoever has just tried in vain
