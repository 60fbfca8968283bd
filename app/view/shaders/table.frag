// Most of the screen is table, so each texture() call here takes as much time as all of finish.frag.
in vec2 at;
in vec2 map;
in vec4 lightAndSheen;
uniform sampler2D wood;
uniform sampler2D shades;
uniform vec3 bright; // difference between the wood's lightest and darkest colour
uniform vec3 dark;
uniform float planks;  // boards in the wood's texture; 0: no boards
out vec4 colour;
void main()
{
    float open = 1.0 - texture(shades, map).r;
    float tone = texture(wood, at, -0.8).r;
    vec3 own = tone * bright * (1.0 - vec3(0.0, 0.07, 0.16) * (0.9 - tone) * 2.0) + dark; // dark wood is browner
    // each board has a slightly different colour
    own *= 1.0 + (fract(floor(at.y * planks) * 0.618) - 0.5) * vec3(0.06, 0.10, 0.17) * min(planks, 1.0);
    colour = vec4(own * lightAndSheen.rgb * open + lightAndSheen.a * (0.3 + own) * open, 1.0);
}
