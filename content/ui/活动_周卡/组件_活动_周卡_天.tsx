// What one day of the week brings.
export default (
    <com
        w={165}
        h={230}
        bg="inset"
        pages={{ 状态: ['未到', '已送达'] }}
        on={[['状态=已送达', { bg: 'inset-lit' }]]}
        align="center"
        gap={12}
        pad={[14, 0, 0, 0]}
    >
        <text name="文本_天数" size={24} color="gold" align="center" self="stretch">
            {'第{day}天'}
        </text>
        <use of="ui://公用0组件/组件_公用_物品" name="com_item" on={[['状态=已送达', { alpha: 0.6 }]]} />
        <text size={24} color="green" align="center" self="stretch" when="状态=已送达">
            已送达
        </text>
    </com>
);
