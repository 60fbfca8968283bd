// A part told by two tables: its states, each with the path on which it then moves, and the passages between
// them. path() is the first table, onCheckState() the second, a line for each row.
#pragma once
#include "core/detaildetachable.h"

class StatedDetail : public DetailDetachable { // fromAngle: fitted; toAngle: loose
    Q_OBJECT
public:
    int &state = AttachedPhase; // -1 loose, 0 fitted, above: on the way

protected:
    virtual Node *path(int state) const = 0; // of every state but -1: a loose part has the whole table

    void enter(int next, const QString &sound = {});
    void seat(const QString &sound = {}); // home, and out of the finger's hold

    void afterOnUpdate() override; // goes with the finger; parts that also spring or turn have their own
    void afterOnAllAttach() override;
    void afterOnAllDetach() override { onDetach(); }
    void onAttachPhase(int next) override { track = path(next); }
    void onDetach() override;
};
