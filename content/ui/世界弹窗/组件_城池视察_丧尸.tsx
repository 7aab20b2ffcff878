/** An army of zombies. */
export default (
    <com w={556} h={96} bg="inset" dir="row" align="center" pad={[4, 16, 4, 12]} gap={16}>
        <use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" />
        <text name="text_name" size={24} grow={1}>
            活死人
        </text>
        <image src="icon:rank-3" w={24} h={24} tint="amber" />
        <text name="text_number" size={24} color="amber" w={90}>
            1200
        </text>
    </com>
);
