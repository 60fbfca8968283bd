// The lamp is a wide box, not a point: the higher a thing lies above the table, the softer its shadow.
// Done once on a small picture of the table, it costs the table next to nothing.
in vec2 at;
out float shade;
vec2 spiral(int i, float count) { float turn = float(i) * 2.4; return vec2(cos(turn), sin(turn)) * sqrt((float(i) + 0.5) / count) / Covered; }
void main()
{
    float found = 0.0, height = 0.0;
    for (int i = 0; i < 12; ++i) {
        float above = heightAt(at + spiral(i, 12.0) * 0.17) - TableHeight;
        found += step(0.01, above);
        height += max(above, 0.0);
    }
    if (found == 0.0) {
        shade = 0.0;
        return;
    }
    float blur = 0.015 + 0.3 * height / found, hidden = 0.0;
    for (int i = 0; i < 16; ++i)
        hidden += step(0.01, heightAt(at + spiral(i, 16.0) * blur) - TableHeight);
    shade = hidden / 16.0 * 0.72 + found / 12.0 * 0.28;
}
