// Keeps screens clear of a phone's notch: code gives it the height.
export default (
    <com w={750} h={0}>
        <shape fill="dark" left={0} right={0} top={0} bottom={0} h={0} />
    </com>
);
