// Muzzle fire: a white ball at the muzzle, and orange flames with ragged edges.
in vec2 at;
uniform sampler2D grainMap;
uniform float age;
uniform float seed;
out vec4 colour;
void main()
{
    vec2 drift = vec2(at.x * 0.7 - age * 0.6, at.y * 0.9) + seed;
    float cloud = texture(grainMap, drift).b * 0.65 + texture(grainMap, drift * 2.7).b * 0.35;
    float width = (0.08 + 0.95 * at.x * (1.1 - at.x)) * (0.2 + 1.4 * cloud);
    float tongue = smoothstep(width, width * 0.15, abs(at.y)) * smoothstep(1.0, 0.3, at.x + 0.9 * (cloud - 0.35) * at.x);
    float ball = smoothstep(0.5, 0.0, length(vec2(at.x - 0.14, at.y * 0.7)));
    float heat = (tongue * 0.8 + ball * ball * 1.5) * smoothstep(0.02, 0.1, at.x) * (1.0 - age);
    colour = vec4(vec3(1.0, 0.50, 0.13) * heat + vec3(0.9, 0.85, 0.7) * heat * heat, 0.0);
}
