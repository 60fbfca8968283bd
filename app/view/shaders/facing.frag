// How each place faces, and how high it lies: what `turnover` rounds the sides with.
in vec4 placeAndEdge;
in vec3 facing;
out vec4 colour;
void main() { colour = vec4(normalize(facing).xz, placeAndEdge.y, 1.0); }
