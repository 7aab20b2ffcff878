export default <com w={750} h={0} bg="bar" />;
