// A value before and after.
export default (
    <com
        w={658}
        h={48}
        bg="inset"
        dir="row"
        pad={[0, 18, 0, 18]}
        gap={12}
        align="center"
        pages={{ 变化: ['有', '无'] }}
    >
        <text name="title" size={24} color="dim" grow={1}>
            强化等级
        </text>
        <text name="text_now" size={24} align="right">
            3
        </text>
        <image src="ui://公用0组件/符号_右" w={24} h={24} tint="dim" when="变化=有" />
        <text name="text_next" size={24} color="green" when="变化=有">
            4
        </text>
    </com>
);
