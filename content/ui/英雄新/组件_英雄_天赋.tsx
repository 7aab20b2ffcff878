// What the hero was born with, what an awakening adds, and what a legend brings to everybody.
export default (
    <com w={750} h={580} opaque={false}>
        <column pad={[14, 24, 12, 24]} gap={12} grow={1}>
            <use of="ui://英雄新/组件_传奇属性" name="组件_传奇属性" self="stretch" />
            <list name="list" item="ui://英雄新/组件_英雄_天赋_行" gap={10} grow={1} />
        </column>
    </com>
);
