// Most of the screen is table, so each texture() call here takes as much time as all of finish.frag.
in vec2 at;
in vec2 map;
in vec4 lightAndSheen;
#ifdef EXPOSED
in vec2 onKey;
in vec2 onSky;
float isFree(sampler2D heights, vec2 map) { return step(Lowest + (1.0 - texture(heights, map).r) * Range, TableHeight + 0.004); }
#endif
uniform sampler2D wood;
uniform sampler2D shades;
uniform vec3 bright; // difference between the wood's lightest and darkest colour
uniform vec3 dark;
uniform float planks;  // boards in the wood's texture; 0: no boards
out vec4 colour;
void main()
{
#ifdef EXPOSED
    // Four samples side by side blur the shadows of neighbouring exposures into each other, without noise. The higher the thing, the further apart these shadows fall.
    float high = Lowest + (1.0 - texture(keyHeights, onKey).r) * Range - TableHeight, key = 0.0, sky = 1.0;
    vec2 apart = vec2(0.012, 0.03) + vec2(0.035, 0.03) * max(high - 0.3, 0.0);
    for (int i = 0; i < 4; ++i) {
        vec2 off = mat2(0.8, 0.4, -0.4, 0.8) * (vec2(i & 1, i >> 1) - 0.5);
        key += isFree(keyHeights, onKey + off * keyCovers.zw * apart.x);
        sky *= isFree(skyHeights, onSky + off * skyCovers.zw * apart.y);
    }
    // The square root comes last, since light adds up before it. A patch of sky counts only if nothing hides any of it: so the table is nearly black where parts touch it.
    float open = sqrt(0.002 + 0.2220 * key + 0.11 * sky);
#else
    float open = 1.0 - texture(shades, map).r;
#endif
    float tone = texture(wood, at, -0.8).r;
    vec3 own = tone * bright * (1.0 - vec3(0.0, 0.07, 0.16) * (0.9 - tone) * 2.0) + dark; // dark wood is browner
    // each board has a slightly different colour
    own *= 1.0 + (fract(floor(at.y * planks) * 0.618) - 0.5) * vec3(0.06, 0.10, 0.17) * min(planks, 1.0);
    colour = vec4(own * lightAndSheen.rgb * open + lightAndSheen.a * (0.3 + own) * open, 1.0);
}
