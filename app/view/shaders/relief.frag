// Short shadows beside raised details such as levers and pins, and darker joints. The lamp's height map is too coarse for them, so
// this compares each pixel's depth with those of its neighbours in the picture.
in vec2 map;
uniform sampler2D depths;
uniform sampler2D shades;
uniform vec2 pixel;    // size of a pixel; the whole picture is 1
uniform vec2 lens;     // converts a value of the depth buffer into a distance
uniform float scale;   // size of a unit at distance 1, in pixels
uniform float leastShade; // the table gets these shadows only where it is darker than this
// the way toward the lamp for each unit of height: pixels to the right and up at distance 1, and how much nearer to the eye
uniform vec3 toLamp;
out vec4 colour;
const mat2 Turn = mat2(-0.7374, 0.6755, -0.6755, -0.7374); // a rotation by the golden angle

// nothing is further away than the table
float away(vec2 at) { return min(lens.y / (texture(depths, at * pixel).r - lens.x), 1.0 / gl_FragCoord.w); }

void main()
{
    vec2 here = gl_FragCoord.xy;
    float own = away(here), table = 1.0 / gl_FragCoord.w;
    bool isPart = own < table - 0.001;
    int looks = isPart || texture(shades, map).r > leastShade ? LOOKS : 0, pairs = isPart ? PAIRS : 0;

    float shadow = 0.0;
    vec2 toward = toLamp.xy / own;
    for (int i = 0; i < looks; ++i) {
        float share = (float(i) + 0.6) / float(LOOKS), up = 0.16 * share * share + 0.003;
        float over = own - away(here + toward * up) - up * toLamp.z;
        shadow = max(shadow, clamp(over / (0.004 + 0.5 * up), 0.0, 1.0) * (1.0 - share * share));
    }
    float deep = 0.0;
    vec2 way = vec2(0.5) * scale / own; // not random, which would be seen as noise on polished steel
    for (int i = 0; i < pairs; ++i) { // looks in two opposite directions at once, so that a plain slope does not count as a joint
        float far = 0.012 + 0.06 * (float(i) + 0.5) / float(PAIRS);
        vec2 off = way * far;
        float sum = clamp(own - away(here + off), -far, far) + clamp(own - away(here - off), -far, far);
        deep += clamp(sum / far, 0.0, 1.0);
        way = Turn * way;
    }
    deep /= float(PAIRS);
    colour = vec4(vec3((1.0 - (isPart ? 0.45 : 0.4) * shadow) * (1.0 - 0.4 * deep)), 1.0);
}
