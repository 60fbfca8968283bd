#include "kalashnikov.h"

void KalashnikovFeed::throwBack() { rifle()->slideObj->Fire(); }
void KalashnikovFeed::onRimPassed() { rifle()->boltObj->Extract(); }
