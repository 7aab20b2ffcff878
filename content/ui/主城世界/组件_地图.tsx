/** Takes the touches for the map that is built in it. */
export default <com w={750} h={1334} opaque />;
