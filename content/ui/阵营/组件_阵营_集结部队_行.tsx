// A hero in a rally, with his owner.
export default (
    <com
        w={604}
        h={100}
        bg="inset"
        dir="row"
        pages={{ 撤回: ['可', '不可'], 选中: ['否', '是'] }}
        pad={[0, 16, 0, 8]}
        gap={14}
        align="center"
    >
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" scale={0.9} />
        <column grow={1} gap={4}>
            <text name="text_hero_name" size={24} self="stretch">
                石守桥
            </text>
            <text name="text_name" size={24} color="dim" self="stretch">
                市长
            </text>
        </column>
        <text name="text_fight_power" size={24} color="gold" align="right" w={150}>
            {'战力 {value}'}
        </text>
        <use of="ui://公用0组件/按钮_公用_红_小" name="btn_reback" title="撤回" when="撤回=可" />
    </com>
);
