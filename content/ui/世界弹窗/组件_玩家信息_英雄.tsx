/** One of another player's heroes, by his place among them, with the suit that he wears. */
export default (
    <com w={652} h={104} bg="inset" pages={{ 套装品质: ['无', '1', '2', '3', '4', '5', '6'] }}>
        <text name="com_hero_num" size={28} color="dim" at={[16, 34]} w={44} align="center">
            1
        </text>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" at={[74, 6]} />
        <text name="text_hero_name" size={24} at={[184, 34]} w={240} on={[['套装品质=1|2|3|4|5|6', { at: [184, 18] }]]}>
            石守桥
        </text>
        <text
            name="text_suit_name"
            size={24}
            color="绿"
            at={[184, 54]}
            w={240}
            when="套装品质=1|2|3|4|5|6"
            on={[
                ['套装品质=2', { color: '蓝' }],
                ['套装品质=3', { color: '紫' }],
                ['套装品质=4', { color: '橙' }],
                ['套装品质=5|6', { color: '红' }],
            ]}
        >
            守夜套装
        </text>
        <image src="icon:swords-emblem" at={[440, 38]} w={28} h={28} tint="amber" />
        <text name="text_hero_att" size={24} color="amber" at={[482, 36]} w={150}>
            12345
        </text>
    </com>
);
