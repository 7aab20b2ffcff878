// A player in the table of his group.
export default (
    <com
        w={702}
        h={76}
        bg="inset"
        dir="row"
        pad={[0, 18, 0, 14]}
        gap={14}
        align="center"
        pages={{ 自己: ['否', '是'], 晋级: ['否', '是'] }}
        on={[['自己=是', { bg: 'inset-lit' }]]}
    >
        <text name="文本_名次" size={32} color="gold" outline align="center" w={44}>
            1
        </text>
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />
        <column grow={1} gap={4}>
            <text name="文本_名字" size={24} self="stretch">
                守塔的老周
            </text>
            <row gap={6} align="center" self="stretch">
                <image src="icon:swords-emblem" w={22} h={22} tint="amber" />
                <text name="文本_战力" size={24} color="amber" grow={1}>
                    281.4K
                </text>
            </row>
        </column>
        <box bg="tag-gold" w={72} h={32} when="晋级=是">
            <text size={24} align="center" left={0} right={0} top={3}>
                晋级
            </text>
        </box>
        <text name="文本_胜场" size={28} align="right" w={90}>
            3胜
        </text>
    </com>
);
