// The two kinds of soldiers that the hero leads, and what makes them better.
export default (
    <com w={750} h={580} opaque={false}>
        <row pad={[14, 24, 14, 24]} gap={14}>
            <use of="ui://英雄新/组件_英雄_兵阶_兵种" name="item1" />
            <use of="ui://英雄新/组件_英雄_兵阶_兵种" name="item2" />
        </row>
    </com>
);
