// The view under water: distorted and swaying, greener toward the edges, with moving nets of light from the waves.
in vec2 at;
uniform sampler2D scene;
uniform float time;
uniform float bend;
uniform float nets;
out vec4 colour;
void main()
{
    vec2 fromCentre = at * 2.0 - 1.0;
    float far = dot(fromCentre, fromCentre);
    vec2 sway = vec2(sin(fromCentre.y * 7.0 + time * 1.3), cos(fromCentre.x * 6.0 + time)) * 0.004;
    vec3 seen = texture(scene, clamp(fromCentre * (1.0 - bend * (0.09 - 0.06 * far)) * 0.5 + 0.5 + sway * bend, 0.0, 1.0)).rgb;
    float net = 0.4;
    if (nets > 0.0) {
        vec2 wave = fromCentre * vec2(9.0, 5.0);
        wave += vec2(sin(wave.y * 1.3 + time), cos(wave.x * 1.1 - time * 0.8));
        net = max(1.0 - abs(sin(wave.x + sin(wave.y))) * 0.6 - abs(cos(wave.y - sin(wave.x * 0.7))) * 0.6, 0.0);
    }
    vec3 light = vec3(0.60, 1.0, 1.0) * (1.15 + 0.6 * net);
    colour = vec4(mix(seen * light, vec3(0.02, 0.20, 0.25), clamp(0.10 + far * 0.28, 0.0, 0.8)), 1.0);
}
