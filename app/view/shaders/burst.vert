// A rectangle for muzzle fire, smoke or bubbles. It lies along the barrel and faces the camera.
uniform mat4 toScreen;
uniform vec3 from;
uniform vec3 along;
uniform vec3 across;
out vec2 at; // x: 0 .. 1 along the barrel, y: -1 .. 1 across it
void main()
{
    at = vec2(gl_VertexID & 1, (gl_VertexID >> 1) * 2 - 1);
    gl_Position = toScreen * vec4(from + along * at.x + across * at.y, 1.0);
}
