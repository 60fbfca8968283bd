// What can be seen of a part where it now is: nobody can do as he is told with what he does not find.
#pragma once

class DetailController;

bool isSeen(const DetailController &part); // by whoever looks at the table: some of it, or of what sits on it
bool isSeenFromAnySide(const DetailController &part); // or by whoever turns the weapon over
bool liesUnderneath(const DetailController &part); // on the weapon's far side, though some can be touched from here by their TouchBox
