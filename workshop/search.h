// Looks for one kind of fault at a time, in any model, the way a user would run into it: by fingers on a screen.
#pragma once
#include <QStringList>
#include <vector>

class Bench;

struct Search {
    const char *name, *finds;
    void (*look)(Bench &);
};
extern const std::vector<Search> handlings, sights; // how it works, how it looks
const Search *searchCalled(const QString &name); // null: there is none
QStringList searchModel(const Search &search, const QString &model); // what it found there
