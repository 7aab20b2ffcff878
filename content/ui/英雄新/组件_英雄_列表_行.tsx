// Four heroes of the list.
export default (
    <com w={750} h={284} opaque={false}>
        <row pad={[0, 24, 0, 24]} gap={10}>
            {[1, 2, 3, 4].map((place) => (
                <use of="ui://英雄新/组件_英雄_列表_英雄" name={`hero${place}`} />
            ))}
        </row>
    </com>
);
