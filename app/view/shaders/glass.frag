// Parts shown as glass: their faces are nearly clear and their edges bright, so that the parts inside can be seen. They reflect
// the window like solid parts, or they would look drawn.
in vec4 placeAndEdge;
in vec3 facing;
flat in vec4 tint;
uniform vec3 eye;
uniform vec4 rim;     // colour and opacity of the edges
uniform vec4 inside;  // colour added to the faces, and their opacity
out vec4 colour;
void main()
{
    vec3 toEye = normalize(eye - placeAndEdge.xyz), normal = normalize(facing), mirrored = reflect(-toEye, normal);
    float turned = 1.0 - abs(dot(normal, toEye));
    float edge = max(smoothstep(0.5, 1.0, placeAndEdge.w) * 0.8, turned * turned);
    float toWindow = smoothstep(0.05, 0.5, dot(normal.xz, vec2(-0.45, 0.89))) * smoothstep(0.05, 0.5, normal.y);
    float sheen = smoothstep(0.30, 0.0, abs(mirrored.x + 0.3 * mirrored.z + 0.2)) * max(mirrored.y, 0.0);
    vec3 own = sqrt(tint.rgb) * 0.7 + inside.rgb;
    colour = vec4(mix(own, rim.rgb, edge), 1.0) * min(inside.a + edge * rim.a, 1.0);
    colour.rgb += (0.30 * toWindow + 0.08 * sheen) * rim.a * vec3(0.92, 0.97, 1.0) * (1.0 - colour.rgb);
}
