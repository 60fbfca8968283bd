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
std::vector<Search> allSearches();
extern const std::vector<Search> lookSearches; // those of them that look for faults in what is seen
QStringList searchModel(const Search &search, const QString &model); // the faults found in this model
