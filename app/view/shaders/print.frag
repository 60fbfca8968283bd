// Turns the sum of the exposures into the picture on the screen: slightly sharpened, with a fine film grain.
in vec2 at;
uniform sampler2D film;
uniform float done; // share of the exposures that the sum holds so far
uniform vec2 pixel;
out vec4 colour;
vec3 seen(vec2 place)
{
    vec4 light = texture(film, place) / done;
    return sqrt(light.rgb / max(light.a, 0.001));
}
void main()
{
    vec4 light = texture(film, at) / done;
    vec3 shown = seen(at), around = vec3(0.0);
    for (int i = 0; i < 4; ++i) around += seen(at + pixel * (vec2(i & 1, i >> 1) * 2.0 - 1.0)) * 0.25;
    // sharpens a little, as cameras do
    shown = clamp(shown + 0.35 * clamp(shown - around, -0.04, 0.05), 0.0, 1.0);
    vec3 cell = fract(gl_FragCoord.xyx * vec3(0.1031, 0.1030, 0.0973)); // film grain
    cell += dot(cell, cell.yzx + 33.33);
    vec2 chances = fract((cell.xx + cell.yz) * cell.zy);
    shown += (chances.x + chances.y - 1.0) * 0.02 * (1.0 - 0.5 * shown.g);
    colour = vec4(shown * light.a, light.a) * done;
}
