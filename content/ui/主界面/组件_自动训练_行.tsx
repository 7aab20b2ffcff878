// One barracks: how many soldiers it holds, and how many of them it trains at once.
export default (
    <com
        w={604}
        h={102}
        bg="inset"
        pages={{ 状态: ['未解锁', '空闲', '训练中', '已满'] }}
        dir="row"
        pad={[0, 20, 0, 8]}
        gap={16}
        align="center"
    >
        <use of="ui://公用0组件/组件_公用_兵种头像框_小" name="com_soldier" on={[['状态=未解锁', { grayed: true }]]} />
        <column grow={1} gap={8}>
            <row gap={12} align="center">
                <text name="title" size={24} grow={1}>
                    步兵营
                </text>
                <text size={24} color="dim" when="状态=未解锁">
                    未解锁
                </text>
                <text size={24} color="dim" when="状态=空闲">
                    空闲
                </text>
                <text name="text_training" size={24} color="green" when="状态=训练中">
                    {'训练中 {number}名'}
                </text>
                <text size={24} color="amber" when="状态=已满">
                    已满
                </text>
            </row>
            <use of="ui://公用0组件/进度条_公用_绿" name="bar_soldiers" self="stretch" />
        </column>
        <use of="ui://公用0组件/按钮_勾选" name="btn_kind" />
    </com>
);
