// Computes the table's light at the corners of a coarse mesh: it changes slowly, and pixels would take much longer. Further out
// its cells are larger. Each is two triangles.
const ivec2 Corners[6] = ivec2[](ivec2(0, 0), ivec2(1, 0), ivec2(1, 1), ivec2(0, 0), ivec2(1, 1), ivec2(0, 1));
uniform mat4 toScreen;
uniform vec2 textureSize;
uniform vec2 boards; // offset of the boards
uniform vec2 along;  // their direction
// moves the wood's texture along the boards, for each repetition across them
uniform float shift;
uniform vec2 middle;
uniform float reach;
uniform vec3 eye;
uniform float gloss;
uniform vec4 flash;
out vec2 at;
out vec2 map;
out vec4 lightAndSheen;
float line(int i) { return 0.5 * float(i) * (1.0 + float(i * i) / 800.0); }
void main()
{
    int cell = gl_VertexID / 6;
    ivec2 corner = ivec2(cell / TableCells, cell % TableCells) + Corners[gl_VertexID % 6] - TableCells / 2;
    vec2 position = vec2(line(corner.x), line(corner.y));
    vec3 place = vec3(position.x, TableHeight, position.y);
    at = (mat2(along.x, -along.y, along.y, along.x) * position + boards) / textureSize;
    at.x += shift * at.y;
    map = onMap(place);
    vec2 fromWindow = (position - middle) / reach - vec2(-1.5, 1.9); // the window is to the upper left, outside the picture
    float light = 2.05 / (1.0 + 0.115 * dot(fromWindow, fromWindow)); // fades evenly toward the other side
    vec2 fromFlash = position - flash.xz;
    vec3 fire = vec3(0.55, 0.30, 0.11) * (flash.w / (0.25 + dot(fromFlash, fromFlash)));
    // the place on the ceiling that lacquer reflects
    vec2 above = position + (position - eye.xz) / max(eye.y - TableHeight, 0.1) * 5.0;
    vec2 box = smoothstep(vec2(9.0, 6.4), vec2(3.0, 0.4), abs(above - vec2(-1.0, 6.5)));
    lightAndSheen = vec4(light + fire, gloss * box.x * box.y);
    gl_Position = toScreen * vec4(place, 1.0);
}
