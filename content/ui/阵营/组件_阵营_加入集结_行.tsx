// A hero of the player who can go to a rally, or why he can't.
export default (
    <button
        w={604}
        h={100}
        dir="row"
        pages={{ 集结: ['可', '不可'], 选中: ['否', '是'] }}
        pad={[0, 20, 0, 8]}
        gap={14}
        align="center"
    >
        <box bg="inset" left={0} right={0} top={0} bottom={0} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" scale={0.9} touchable={false} />
        <column grow={1} gap={4}>
            <row gap={12} align="center" self="stretch">
                <text name="text_name" size={24} w={190}>
                    石守桥
                </text>
                <text name="text_level" size={24} color="dim">
                    Lv.42
                </text>
            </row>
            <text name="text_fight_power" size={24} color="gold" self="stretch">
                {'战力 {value}'}
            </text>
        </column>
        <text name="文本_不可集结_原因" size={24} color="red" align="right" w={190} when="集结=不可">
            战力太低,无法集结!
        </text>
        <box w={52} h={52} bg="field" align="center" justify="center" when="集结=可">
            <image src="ui://公用0组件/符号_勾" w={44} h={44} tint="green" when="选中=是" />
        </box>
    </button>
);
