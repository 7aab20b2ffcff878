// A city of the force: who governs it, what that brings a day, and whether he is there.
export default (
    <com
        w={702}
        h={108}
        bg="inset"
        dir="row"
        pages={{ 主政官: ['有', '无'], 状态: ['在线', '离线'] }}
        pad={[0, 16, 0, 20]}
        gap={14}
        align="center"
    >
        <column w={230} gap={6}>
            <text name="text_name" size={24} color="gold" self="stretch">
                青石镇
            </text>
            <row gap={8} align="center" self="stretch">
                <text name="text_type" size={24} color="dim" w={84}>
                    城镇
                </text>
                <image src="ui://公用0/图标_钻石" w={26} h={26} />
                <text name="text_build" size={24} w={80}>
                    5/天
                </text>
            </row>
        </column>
        <column grow={1} gap={6}>
            <text name="text_player" size={24} self="stretch" on={[['主政官=无', { color: 'dim' }]]}>
                市长
            </text>
            <text
                name="文本_状态"
                size={24}
                color="dim"
                self="stretch"
                when="主政官=有"
                on={[['状态=在线', { color: 'green' }]]}
            >
                在线
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_appoint" title="任命" />
    </com>
);
