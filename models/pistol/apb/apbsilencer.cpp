#include "apbsilencer.h"

SCENE_TYPE(apbSilencer)

void apbSilencer::afterOnStart()
{
    MuzzleDevice::afterOnStart();
    m_offMuzzle = m_row;
    m_outOfStock = row(stock, hung);
}

void apbSilencer::hang(bool there)
{
    hangs = there;
    m_row = there ? m_outOfStock : m_offMuzzle;
}

void apbSilencer::onAllDetach()
{
    hang(false);
    MuzzleDevice::onAllDetach();
}

void apbSilencer::onAllAttach()
{
    hang(false);
    MuzzleDevice::onAllAttach();
}

// Loose, it goes where the hand brings it.
void apbSilencer::afterOnUpdate()
{
    if (isOff() && held) hang(hangsWhen() && isOverSeat(m_outOfStock.back()->way->end()));
    MuzzleDevice::afterOnUpdate();
}
