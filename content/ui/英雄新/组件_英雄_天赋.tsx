// What the hero was born with, what an awakening adds, and what a legend brings to everybody; below how he fights, and who he was.
export default (
    <com w={750} h={580} opaque={false}>
        <column pad={[14, 24, 12, 24]} gap={12} grow={1}>
            <use of="ui://英雄新/组件_传奇属性" name="组件_传奇属性" self="stretch" />
            <list name="list" item="ui://英雄新/组件_英雄_天赋_行" gap={10} grow={1} />
            <row bg="inset" h={196} pad={[0, 28, 0, 0]} gap={12} align="center">
                <use of="ui://英雄新/按钮_英雄_身姿" name="btn_figure" />
                <text name="text_desc" size={24} wrap lineGap={10} grow={1}>
                    桥头班长。命令说守到天亮，换班的人一直没来。他守了三年，桥那头的丧尸都认得他了。
                </text>
            </row>
        </column>
    </com>
);
