/** Some of those who guard a city: the armies that live there, the guard of the capital, or a player's heroes. */
export default (
    <com w={652} h={104} bg="inset" pages={{ 驻军: ['player', 'npc', '护国军'] }}>
        <box at={[0, 0]} w={0} h={0} when="驻军=player">
            <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" at={[12, 14]} />
            <text name="text_player_name" size={24} at={[98, 18]} w={160}>
                夜里的人
            </text>
            <row at={[98, 56]} w={160} gap={8} align="center">
                <image src="icon:rank-3" w={24} h={24} tint="amber" />
                <text name="text_att" size={24} color="amber" grow={1}>
                    1200
                </text>
            </row>
            <list
                name="list"
                item="ui://公用0组件/组件_公用_英雄头像框_小"
                dir="row"
                gap={4}
                at={[262, 6]}
                w={384}
                h={92}
            />
        </box>
        <row at={[16, 20]} w={620} h={64} gap={18} align="center" when="驻军=npc">
            <image src="icon:guards" w={60} h={60} tint="text" />
            <text size={24} grow={1}>
                本城守军
            </text>
            <text name="text_npc" size={24} color="amber">
                {'{number}队'}
            </text>
        </row>
        <row at={[16, 20]} w={620} h={64} gap={18} align="center" when="驻军=护国军">
            <image src="icon:crowned-heart" w={60} h={60} tint="gold" />
            <text name="文本_名字" size={24} grow={1}>
                护国军
            </text>
        </row>
    </com>
);
