// Adds one exposure to the sum of all. Colours are stored as square roots, but light adds up only as their squares.
in vec2 at;
uniform sampler2D plate;
uniform float fraction;
out vec4 colour;
void main()
{
    vec4 seen = texture(plate, at);
    colour = vec4(seen.rgb * seen.rgb, seen.a) * fraction;
}
