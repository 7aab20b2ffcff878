/** A post: what it allows, who holds it, and, for those who give posts, to whom else it could go. */
export default (
    <com w={660} bg="dialog" align="center" pages={{ 权限: ['无', '有'], 空缺: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="参谋长" />
        <column pad={[24, 28, 32, 28]} gap={20} align="center">
            <use of="ui://阵营/组件_阵营_官职_描述" name="组件_描述" />
            <row gap={20} align="center" h={112} when="空缺=否">
                <use of="ui://公用0组件/组件_玩家头像" name="com_item_player" />
                <column gap={10} w={360}>
                    <text name="text_name" size={28} self="stretch">
                        市长
                    </text>
                    <row gap={8} align="center">
                        <image src="icon:swords-emblem" w={30} h={30} tint="amber" />
                        <text name="text_fight_power" size={24} color="gold" w={300}>
                            128000
                        </text>
                    </row>
                </column>
            </row>
            <text size={24} color="dim" align="center" h={112} self="stretch" when="空缺=是">
                该官职目前空缺
            </text>
            <row gap={20} justify="center" when="权限=有">
                <use of="ui://公用0组件/按钮_公用_红" name="btn_remove" title="卸任" w={220} when="空缺=否" />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_appoint" title="任命" w={220} when="空缺=是" />
            </row>
        </column>
    </com>
);
