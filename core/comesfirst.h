// Why a part does not come off, go on or close: the scene's condition names another that must be seen to first.
#pragma once
#include "when.h"

class GameController;

DetailController *atFault(const When::Term &term, bool wanted, bool byValue = false); // whose state makes it fail, or how far it is
void tellWhatComesFirst(const GameController &game, const When &need, bool wanted = true); // to whoever has just tried in vain
