// A red packet: who has left it, and what the player finds in it.
export default (
    <com w={702} h={88} bg="inset" dir="row" pad={[0, 24, 0, 12]} gap={16} align="center">
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" scale={0.9} />
        <column grow={1} gap={4}>
            <text name="text_name" size={24} self="stretch">
                市长
            </text>
            <text name="text_desc" size={24} color="dim" self="stretch">
                {'购买了{num}钻石，给大家留下红包'}
            </text>
        </column>
        <image src="ui://公用0/图标_钻石" w={36} h={36} />
        <text name="text_add" size={28} color="gold" w={90}>
            +12
        </text>
    </com>
);
