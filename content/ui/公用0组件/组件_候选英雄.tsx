// A hero to choose, with the place that he has already.
export default (
    <com w={138} h={184} pages={{ 选中: ['否', '是'], 上阵: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={138} h={184} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[9, 8]} touchable={false} />
        <use of="ui://公用0组件/组件_战术_小" name="通用_战术" at={[86, 80]} scale={0.75} touchable={false} />
        <image src="ui://公用皮肤/select" at={[3, 2]} w={132} h={132} when="选中=是" />
        <box bg="tag-gold" at={[9, 98]} w={76} h={28} when="上阵=是">
            <text name="文本_阵位" size={24} align="center" left={0} right={0} top={1}>
                1号位
            </text>
        </box>
        <text name="文本_英雄名字" size={24} outline align="center" at={[4, 127]} w={130}>
            石守桥
        </text>
        <text name="text_att" size={24} color="gold" outline align="center" at={[4, 153]} w={130}>
            {'{att}'}
        </text>
    </com>
);
