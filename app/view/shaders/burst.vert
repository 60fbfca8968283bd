// A flat picture that lies along the way of the gas and faces the eye.
uniform mat4 toScreen;
uniform vec3 from;
uniform vec3 along;
uniform vec3 across;
out vec2 at; // 0 .. 1 along, -1 .. 1 across
void main()
{
    at = vec2(gl_VertexID & 1, (gl_VertexID >> 1) * 2 - 1);
    gl_Position = toScreen * vec4(from + along * at.x + across * at.y, 1.0);
}
