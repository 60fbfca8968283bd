layout(location = 0) in vec3 position;
uniform mat4 places[AtOnce]; // of all copies of this mesh
void main()
{
    mat4 place = places[gl_InstanceID];
    vec3 world = (place * vec4(position, 1.0)).xyz;
#ifdef EXPOSED
    vec2 map = onLampMap(world, keyCovers, keySlant);
#else
    vec2 map = onMap(world);
#endif
    gl_Position = vec4(map * 2.0 - 1.0, 1.0 - 2.0 * (world.y - Lowest) / Range, 1.0);
}
