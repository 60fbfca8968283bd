// Prints what the film holds.
in vec2 at;
uniform sampler2D film;
uniform float done; // 1: all of it is there
out vec4 colour;
void main()
{
    vec4 light = texture(film, at) / done;
    vec3 shown = sqrt(light.rgb / max(light.a, 0.001));
    colour = vec4(shown * light.a, light.a) * done;
}
