#include "shape.h"
#include <algorithm>

SCENE_TYPE(Marking)

// Short texts without digits name a selector's positions: they are filled with paint, to be readable.
bool Marking::isBare() const
{
    const bool isSign = text.size() < 5 && std::none_of(text.begin(), text.end(), [](QChar sign) { return sign.isDigit(); });
    return material == "engraved" || (material == "stamped" && !isSign);
}

namespace {

// Letters and lines are grooves with a round floor: one wall catches the window's light, the other is in shadow. Places are counted from
// the text's middle, as it is read.
struct Grooves {
    const Marking &of;
    const float right = of.y < 0 ? -1 : 1; // where the reader's right is
    const float dark = !of.isBare() ? 0 : of.material == "engraved" ? 0.8f : 0.55f; // 0: filled with paint
    Shape::Triangles made{};

    void add(QVector2D at, QVector2D lean = {}) // lean: how steep it is there, and toward where. The floor is level
    {
        const float lit = std::max(lean.y() - lean.x(), 0.0f); // painted letters are worn bright where they face the window
        const float edge = dark == 0 ? 1.6f * lit : lean.isNull() ? -dark : -dark / 2;
        const QVector3D normal(right * lean.x(), right, lean.y());
        made.push_back({{of.x + right * at.x(), of.y + right * 0.001f, of.z + at.y()}, normal.normalized(), edge});
    }
    void addWall(QVector2D a, QVector2D b, QVector2D deepA, QVector2D deepB) // from its rim, a to b, down to the floor
    {
        const QVector2D lean = (deepA - a).normalized() * 0.55f;
        for (QVector2D p : {a, b, deepB, a, deepB, deepA}) add(p, p == a || p == b ? lean : QVector2D());
    }
};

} // namespace

Shape::Triangles Marking::mesh(bool)
{
    Grooves grooves{*this};
    std::vector<Outline> floor;
    for (const Outline &rim : letters(text, height)) {
        const Outline &deep = floor.emplace_back(inset(rim, 0.05f * height));
        for (size_t i = 0; i < rim.size(); ++i) grooves.addWall(rim[i], after(rim, i), deep[i], after(deep, i));
    }
    for (QVector2D p : fill(floor)) grooves.add(p);

    Outline path = toOutline(line); // two walls meet on it, without a floor
    for (QVector2D &p : path) p = {grooves.right * (p.x() - x), p.y() - z};
    const Outline rim = band(path, thickness); // along the path's right side, and back along its left
    for (size_t i = 0; i + 1 < path.size(); ++i) {
        const size_t left = rim.size() - 1 - i;
        const QVector2D deep = (rim[i] + rim[left]) / 2, nextDeep = (rim[i + 1] + rim[left - 1]) / 2;
        grooves.addWall(rim[i], rim[i + 1], deep, nextDeep);
        grooves.addWall(rim[left - 1], rim[left], nextDeep, deep);
    }
    return repeated(grooves.made);
}
