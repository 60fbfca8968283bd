// The gas of a shot under water: bubbles that spread and fade.
in vec2 at;
uniform float age;
uniform float thickness;
out vec4 colour;
float random(vec2 cell) { return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 43758.5453); }
void main()
{
    float light = 0.0;
    for (int size = 1; size <= 2; ++size) {
        vec2 place = vec2(at.x * 2.0 - age * 0.8, at.y) * (3.0 + 3.0 * float(size));
        vec2 cell = floor(place), middle = vec2(random(cell), random(cell + 7.0)) * 0.5 + 0.25;
        float radius = 0.1 + 0.15 * random(cell + 3.0), off = length(place - cell - middle) / radius;
        float there = step(random(cell + 5.0), 0.75 - age * 0.6);
        light += there * smoothstep(1.0, 0.85, off) * (0.15 + 0.7 * smoothstep(0.6, 1.0, off) + 0.8 * smoothstep(0.35, 0.0, length(place - cell - middle + radius * 0.35) / radius));
    }
    float shape = smoothstep(1.0, 0.3, length(vec2(at.x * 2.0 - 1.0, at.y * 1.2)));
    light *= shape * thickness * (1.0 - age);
    colour = vec4(vec3(0.75, 0.95, 1.0) * light, light);
}
