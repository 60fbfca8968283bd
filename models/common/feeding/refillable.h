// What holds rounds and comes off: the ammunition on the table fills it.
#pragma once

class Refillable {
public:
    virtual bool takesRounds() const = 0; // not while it is full
    virtual void fill() = 0;
protected:
    ~Refillable() = default;
};
