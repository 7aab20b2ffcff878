/** One of another player's heroes, by his place among them. */
export default (
    <com w={652} h={104} bg="inset" dir="row" pad={[0, 20, 0, 16]} gap={16} align="center">
        <text name="com_hero_num" size={28} color="dim" w={44} align="center">
            1
        </text>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" />
        <text name="text_hero_name" size={24} grow={1}>
            石守桥
        </text>
        <image src="icon:punch-blast" w={28} h={28} tint="amber" />
        <text name="text_hero_att" size={24} color="amber" w={150}>
            12345
        </text>
    </com>
);
