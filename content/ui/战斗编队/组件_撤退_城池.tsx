/** A city next to the battle, with whoever is in it. */
export default (
    <com w={632} h={132} pages={{ 可突袭: ['否', '是'], 选中: ['否', '是'] }} opaque>
        <box bg="inset" left={0} right={0} top={0} bottom={0} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <row at={[14, 14]} w={604} h={104} gap={16} align="center">
            <loader name="cityIcon" w={104} h={84} fit="inside" />
            <column grow={1} gap={6}>
                <row gap={10} align="center" self="stretch">
                    <text name="文本_城市名字" size={28}>
                        青禾城
                    </text>
                    <text name="文本_阵营类型" size={24} color="dim" grow={1}>
                        城镇
                    </text>
                </row>
                <row gap={8} align="center" self="stretch">
                    <loader name="icon" w={28} h={28} fit="inside" />
                    <text name="文本_阵营名字" size={24} grow={1}>
                        青禾同盟
                    </text>
                    <text name="文本_驻军等级" size={24} color="dim" rich w={110}>
                        {'等级 {lv}'}
                    </text>
                </row>
                <text name="文本_驻军数量" size={24} color="dim" rich self="stretch">
                    {'守军{number}队，玩家{add}队'}
                </text>
            </column>
            <text name="文本_状态" size={24} color="green" w={110} align="right">
                可以撤退
            </text>
        </row>
    </com>
);
