#pragma once

// The modes of a round. They stand apart from the round's controller because the texts need them too.
struct GameModes {
    enum GameMode {
        attaching,
        detaching,
        detaching_attaching1, // both in one run: first apart,
        detaching_attaching2, // then together, the clock running on
        firing,
        tutorial_attach,
        tutorial_detach,
    };
};
