// Writes the normal (x, z) and the height of each pixel, for turnover.frag.
in vec4 placeAndEdge;
in vec3 facing;
out vec4 colour;
void main() { colour = vec4(normalize(facing).xz, placeAndEdge.y, 1.0); }
