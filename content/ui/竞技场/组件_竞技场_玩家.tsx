// Who stands on a place of a ranking, and how strong he is.
export default (
    <com
        w={702}
        h={172}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 12]}
        gap={14}
        align="center"
        pages={{ 阵营: ['1', '2', '3', '4'], 自己: ['否', '是'] }}
        on={[['自己=是', { bg: 'inset-lit' }]]}
    >
        <text name="文本_排名" size={32} color="gold" outline align="center" w={92}>
            1000
        </text>
        <use of="ui://公用0组件/组件_玩家头像" name="com_item_player" />
        <column grow={1} gap={10}>
            <row gap={8} align="center" self="stretch">
                <use of="ui://公用0组件/组件_阵营标志_微" name="组件_阵营" />
                <text name="文本_名称" size={28} grow={1}>
                    修灯泡的小武
                </text>
            </row>
            <list name="list_hero" item="ui://竞技场/组件_竞技场_玩家_英雄" dir="row" gap={4} w={286} h={54} />
        </column>
        <column w={150} gap={8} align="center">
            <row gap={8} align="center">
                <image src="icon:swords-emblem" w={26} h={26} tint="amber" />
                <text name="文本_战力" size={24} color="amber">
                    27048
                </text>
            </row>
            <use of="ui://公用0组件/按钮_公用_黄_小" name="按钮_挑战" title="挑战" w={150} />
        </column>
    </com>
);
