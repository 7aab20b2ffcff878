// Somebody who has fought in a stage: his place, and how many soldiers he has beaten there.
export default (
    <com
        w={702}
        h={100}
        bg="inset"
        pages={{ 名次: ['其他', '1', '2', '3'], 战报: ['有', '无'] }}
        on={[
            ['名次=1', { bg: 'rank-1' }],
            ['名次=2', { bg: 'rank-2' }],
            ['名次=3', { bg: 'rank-3' }],
        ]}
        dir="row"
        pad={[0, 14, 0, 14]}
        gap={14}
        align="center"
    >
        <text name="文本_排名" size={32} outline align="center" w={64}>
            1
        </text>
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player" />
        <column grow={1} gap={6}>
            <text name="文本_名称" size={24} self="stretch">
                幸存者
            </text>
            <text name="文本_击败" size={20} color="dim" self="stretch">
                {'击败兵力 {num}'}
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_watch" title="观战" w={140} h={88} when="战报=有" />
    </com>
);
