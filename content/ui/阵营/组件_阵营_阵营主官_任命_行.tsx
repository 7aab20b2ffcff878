// A member who can govern a city, with the one that he has already.
export default (
    <com
        w={604}
        h={108}
        bg="inset"
        dir="row"
        pages={{ 主政城市: ['有', '无'], 在线: ['否', '是'], 操作: ['任命', '卸任'] }}
        pad={[0, 16, 0, 12]}
        gap={14}
        align="center"
    >
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />
        <column grow={1} gap={6}>
            <row gap={12} align="center" self="stretch">
                <text name="text_name" size={24} w={190}>
                    市长
                </text>
                <text name="text_offline" size={24} color="dim" on={[['在线=是', { color: 'green' }]]}>
                    在线
                </text>
            </row>
            <row gap={8} align="center" self="stretch">
                <image src="icon:swords-emblem" w={22} h={22} tint="amber" />
                <text name="text_fight_power" size={24} w={90}>
                    128000
                </text>
                <text name="text_city" size={24} color="amber" when="主政城市=有">
                    青石镇执政官
                </text>
            </row>
        </column>
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_appoint" title="任命" when="操作=任命" />
        <use of="ui://公用0组件/按钮_公用_红_小" name="btn_remove" title="卸任" when="操作=卸任" />
    </com>
);
