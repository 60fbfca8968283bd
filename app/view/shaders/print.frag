// Turns the sum of the exposures into the picture on the screen.
in vec2 at;
uniform sampler2D film;
uniform float done; // fraction of the exposures that the sum holds so far
out vec4 colour;
void main()
{
    vec4 light = texture(film, at) / done;
    colour = vec4(sqrt(light.rgb * light.a), light.a) * done;
}
