// Adds one exposure to the film, as light adds up.
in vec2 at;
uniform sampler2D plate;
uniform float share;
out vec4 colour;
void main()
{
    vec4 seen = texture(plate, at);
    colour = vec4(seen.rgb * seen.rgb, seen.a) * share;
}
