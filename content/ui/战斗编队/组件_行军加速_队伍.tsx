/** A team on its way; a tap chooses it. */
export default (
    <com w={612} h={116} pages={{ 选中: ['否', '是'] }} opaque>
        <box bg="inset" left={0} right={0} top={0} bottom={0} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <row at={[14, 12]} w={584} h={92} gap={16} align="center">
            <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" />
            <column grow={1} gap={6}>
                <text name="文本_名字" size={24} self="stretch">
                    石守桥
                </text>
                <text name="文本_目标" size={24} color="dim" self="stretch">
                    前往 青禾城
                </text>
            </column>
            <text name="文本_倒计时" size={24} color="amber" w={130} align="right">
                00:01:23
            </text>
            <image src="icon:check-mark" w={40} h={40} tint="green" when="选中=是" keep />
        </row>
    </com>
);
