#include "hint.h"
#include "detail.h"

// Whether `of` itself is hidden does not count: a loose round is, as long as it is still in the weapon.
bool Hint::shows(const Node *node) const
{
    const auto isOf = [&](const Hint *piece) { return piece->visible && piece->of == node; };
    for (; node && node != of; node = node->hangsOn()) {
        const auto *part = qobject_cast<const Detail *>(node);
        const bool isApart = part && (part->isOff() || part->isLeftBehind());
        if (!node->visible || isApart || std::ranges::any_of(pieces, isOf)) return false;
    }
    return node;
}
