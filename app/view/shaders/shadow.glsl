// The lamp's height map: the highest thing on each of its rays, which come from the upper left. A ray is found by the point where
// it meets the table, so the map does not depend on the camera.
// painter.cpp adds TableHeight, Spread, Slant, Covered, AtOnce, Finishes and TableCells.
const float Lowest = -0.2, Range = 3.0;
uniform sampler2D heights;

// How far a shadow falls, for slant 1. It is shorter than real ones: otherwise parts would seem to float above the table, and high
// ones would throw very long shadows.
float fall(float height) { return 0.7 * height / (1.0 + 0.1 * height); }
vec2 shadowOf(vec3 place, vec2 slant) { return place.xz + (slant + Spread * place.xz) * fall(max(place.y - TableHeight, 0.0)); }
vec2 onMap(vec3 place) { return shadowOf(place, Slant) / Covered + 0.5; }
float heightAt(vec2 map) { return Lowest + (1.0 - texture(heights, map).r) * Range; }
