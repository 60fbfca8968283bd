in vec2 at;
uniform sampler2D grainMap;
uniform float age;
uniform float thickness;
out vec4 colour;
void main()
{
    vec2 drift = vec2(at.x * 0.5 - age * 0.25, at.y * 0.35);
    float cloud = texture(grainMap, drift).b * 0.6 + texture(grainMap, drift * 2.3 + 0.4).b * 0.4;
    float shape = smoothstep(1.0, 0.1, length(vec2((at.x * 2.0 - 1.0) * 0.95, at.y * 1.15)));
    float thick = smoothstep(0.32, 0.75, cloud + shape * 0.35) * shape * 0.75 * thickness * (1.0 - age) * smoothstep(0.0, 0.08, age);
    colour = vec4(vec3(0.72, 0.70, 0.68) * thick, thick);
}
