/** Another player: his name, power and force, and his heroes. */
export default (
    <com w={700} h={1040} bg="dialog" pages={{ 英雄: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="玩家信息" self="stretch" />
        <column grow={1} pad={[20, 24, 24, 24]} gap={14}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_玩家头像" name="com_playerhead" />
                <column grow={1} gap={8}>
                    <text name="text_player_name" size={32} self="stretch">
                        夜里的人
                    </text>
                    <row gap={8} align="center">
                        <image src="icon:swords-emblem" w={28} h={28} tint="amber" />
                        <text name="text_player_att" size={24} color="amber" grow={1}>
                            123456
                        </text>
                    </row>
                    <row gap={8} align="center">
                        <use of="ui://公用0组件/组件_阵营标志_微" name="com_force_tag" />
                        <text name="text_force" size={24} color="dim" grow={1}>
                            青禾同盟
                        </text>
                    </row>
                </column>
                <column gap={10}>
                    <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_copy" title="复制名字" />
                    <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_chat" title="私聊" />
                </column>
            </row>
            <use of="ui://公用0组件/组件_小标题" title="英雄" self="stretch" />
            <box grow={1} self="stretch">
                <list
                    name="list"
                    item="ui://世界弹窗/组件_玩家信息_英雄"
                    gap={8}
                    left={0}
                    right={0}
                    top={0}
                    bottom={0}
                />
                <text size={24} color="dim" at={[126, 200]} w={400} align="center" when="英雄=无">
                    他的英雄都在赶来的路上
                </text>
            </box>
        </column>
    </com>
);
