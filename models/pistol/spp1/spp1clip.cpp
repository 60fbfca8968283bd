#include "spp1clip.h"

SCENE_TYPE(Spp1Clip)

bool Spp1Clip::fires() const { return game->gameMode == GameController::firing; }

void Spp1Clip::onAllAttach()
{
    SlidingPart::onAllAttach();
    visible = true;
    fill();
    ammoBox->show(fires());
}

// Nobody needs it to put the pistol together.
void Spp1Clip::onAllDetach()
{
    SlidingPart::onAllDetach();
    fill();
    visible = fires();
    if (!visible) m_body.reset();
    ammoBox->show(fires());
}

bool Spp1Clip::fill()
{
    bool wasFull = true;
    for (Node *dart : darts->childNodes()) wasFull = std::exchange(dart->visible, true) && wasFull;
    return !wasFull;
}

bool Spp1Clip::fire(int barrel) { return std::exchange(darts->childNodes()[barrel]->visible, false); }

void Spp1Clip::OnCollision(const Contact &contact)
{
    if (!fires() || contact.other != ammoBox || !fill()) return;
    onAllDetach(); // back to its place on the table
    game->say(objectName() + ": filled");
    soundCtrl->audioSource->PlayOneShot(soundReload);
}

// The ejector pushes it out as they open, and their frame presses it home as they close.
void Spp1Clip::afterOnUpdate()
{
    const bool areOpen = barrels->phase() != 1 || barrels->out() > 0.4f;
    m_row[0]->letGo = areOpen && !barrels->isHome() ? Stretch::Stays : Stretch::Home;
    SlidingPart::afterOnUpdate();
}
