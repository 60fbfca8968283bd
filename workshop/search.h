// Each search looks for one kind of fault, in any model, in the way in which a
// user would find it: with fingers on the screen.
#pragma once
#include <QStringList>
#include <vector>

class Bench;

struct Search {
    const char *name, *finds;
    void (*look)(Bench &);
};
extern const std::vector<Search> handlingSearches, lookSearches; // for faults in how the weapon works, and in how it looks
std::vector<Search> allSearches();
QStringList searchModel(const Search &search, const QString &model); // the faults found in this model
