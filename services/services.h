#pragma once

// Starts adverts, achievements and the game service. Call it after Startup::run(): they need catalogue and settings.
void startServices();
