#pragma once

// The modes of a round. In a header of their own, since the texts need them without the round's controller.
struct GameModes {
    enum GameMode {
        attaching,
        detaching,
        detaching_attaching1, // both in one run: first taking apart,
        detaching_attaching2, // then putting together, while the clock runs on
        firing,
        tutorial_attach,
        tutorial_detach,
    };
};
