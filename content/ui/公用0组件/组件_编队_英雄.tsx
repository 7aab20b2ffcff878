/** A hero who can join a team, in lists of them. */
export default (
    <com w={138} h={176} pages={{ 选中: ['否', '是'] }} opaque>
        <box bg="inset" at={[0, 0]} w={138} h={176} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_item_hero" at={[9, 8]} />
        <text name="text_name" size={20} outline align="center" at={[4, 129]} w={130}>
            石守桥
        </text>
        <text name="text_power" size={18} color="gold" align="center" at={[4, 151]} w={130}>
            12.8K
        </text>
        <image src="ui://公用皮肤/select" at={[-3, -3]} w={144} h={182} when="选中=是" />
    </com>
);
