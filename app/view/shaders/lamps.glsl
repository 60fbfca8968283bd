// For pictures at rest, which are the sum of many exposures. Window and sky are large lamps: each exposure takes another point of
// them, so shadows are sharp where parts touch and soft further away. Each lamp has a map of the highest thing on each of its rays.
uniform sampler2D keyHeights;
uniform sampler2D skyHeights;
uniform vec4 keyCovers; // the area of the table that the map covers: its corner, and 1 / its size
uniform vec4 skyCovers;
uniform vec2 keySlant;  // distance that a shadow falls for each unit of height
uniform vec2 skySlant;
uniform vec2 chance;    // random, different in each exposure

// A random offset that blurs the shadows of neighbouring exposures into each other. Each group of 2 x 2 pixels uses four different offsets, so that hardly any noise is left.
vec2 stray(vec2 pixel)
{
    vec2 four = floor(pixel * 0.5), way = floor(pixel) - 2.0 * four;
    vec3 mixed = fract(four.xyx * vec3(0.1031, 0.1030, 0.0973));
    mixed += dot(mixed, mixed.yzx + 33.33);
    return fract((mixed.xx + mixed.yz) * mixed.zy + chance + 0.5 * way + 0.25 * way.yx) - 0.5;
}
vec2 onLampMap(vec3 place, vec4 covers, vec2 slant) { return (shadowOf(place, slant) - covers.xy) * covers.zw; }
float reaches(sampler2D map, vec4 covers, vec2 slant, vec3 place, vec2 off)
{
    place.xz += off;
    return step(Lowest + (1.0 - texture(map, onLampMap(place, covers, slant)).r) * Range, place.y + 0.003);
}
vec3 toward(vec2 slant) { return normalize(vec3(-slant.x, 1.0, -slant.y)); }
