// Rounds flat sides off toward their edges, as polishing does: each normal becomes the mean of its neighbours on the same side.
// Runs twice, along x and along y. The result's alpha is 0 where there is no part, else 1, and down to 0.5 beside raised parts.
in vec2 at;
uniform sampler2D sides;
uniform vec2 way; // from one sample to the next
uniform float chance; // random, different in each exposure
out vec4 colour;
void main()
{
    vec4 own = texture(sides, at);
    vec3 found = vec3(0.0);
    float above = 0.0, all = 0.001;
    int looks = own.a > 0.0 ? 5 : -1;
    for (int i = -looks; i <= looks; ++i) {
        vec4 near = texture(sides, at + way * (float(i) + chance));
        float far = (float(i) + chance) / 6.0, counts = near.a * smoothstep(0.03, 0.01, abs(near.z - own.z)) * (1.0 - far * far);
        found += vec3(near.xy, 1.0) * counts;
        above += (1.0 - far * far) * max(smoothstep(0.01, 0.03, near.z - own.z) * step(0.1, near.a), 2.0 * (near.a > 0.1 ? 1.0 - near.a : 0.0));
        all += 1.0 - far * far;
    }
    colour = vec4(found.xy / max(found.z, 0.001), own.z, own.a > 0.0 ? 1.0 - 0.5 * above / all : 0.0);
}
