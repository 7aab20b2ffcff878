/** A hero who can lead a march team. */
export default (
    <com w={138} h={176} pages={{ 选中: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={138} h={176} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[9, 8]} />
        <text name="文本_名字" size={20} outline align="center" at={[4, 129]} w={130}>
            石守桥
        </text>
        <text name="文本_战力" size={18} color="gold" align="center" at={[4, 151]} w={130}>
            12.8K
        </text>
    </com>
);
