/** What a battlefield is built on. */
export default <com w={750} h={1334} opaque />;
