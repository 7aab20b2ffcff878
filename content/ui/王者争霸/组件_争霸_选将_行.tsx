// A hero to choose, with his soldiers and his tactic.
export default (
    <com w={664} h={136} pages={{ 选中: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={664} h={136} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[12, 8]} touchable={false} />
        <column at={[150, 16]} w={384} gap={8}>
            <row gap={12} align="center" self="stretch">
                <text name="文本_英雄名字" size={28} outline>
                    石守桥
                </text>
                <text name="text_index" size={24} color="green" grow={1}>
                    第1阵
                </text>
            </row>
            <row gap={6} align="center" self="stretch">
                <image src="icon:swords-emblem" w={24} h={24} tint="amber" />
                <text name="text_att" size={24} color="amber" grow={1}>
                    {'{att}'}
                </text>
            </row>
            <use of="ui://王者争霸/进度条_争霸_兵力" name="prg" />
        </column>
        <use of="ui://公用0组件/组件_战术_小" name="通用_战术" right={36} top={38} />
    </com>
);
