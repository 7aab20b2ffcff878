// The hero's skills: one kind at a time, a row for each slot.
export default (
    <com w={750} h={580} opaque={false}>
        <column pad={[14, 24, 12, 24]} gap={12} grow={1}>
            <list name="list_tab" item="ui://公用0组件/按钮_分页" dir="row" gap={5} w={702} h={56} />
            <list name="list" item="ui://英雄新/组件_英雄_技能_栏位" dir="wrap" columns={2} gap={10} w={702} grow={1} />
        </column>
    </com>
);
