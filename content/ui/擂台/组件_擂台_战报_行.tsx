// One fight: who went for the ring, and who stood there. The result stands beside the one whose it is.
export default (
    <com
        w={684}
        h={132}
        bg="inset"
        pages={{ 结果: ['胜', '败'], 谁的: ['左', '右'], 自己: ['否', '是'] }}
        on={[['自己=是', { bg: 'inset-lit' }]]}
    >
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player1" at={[14, 14]} />
        <text name="文本_名字左" size={24} at={[14, 98]} w={190}>
            不吃香菜的掌柜
        </text>
        <text
            size={28}
            color="green"
            outline
            align="center"
            at={[100, 34]}
            w={60}
            on={[
                ['结果=败', { text: '败', color: 'red' }],
                ['谁的=右', { at: [338, 34] }],
            ]}
        >
            胜
        </text>
        <text
            name="文本_擂台名字"
            size={24}
            color="gold"
            align="center"
            at={[164, 22]}
            w={220}
            on={[['谁的=右', { at: [114, 22] }]]}
        >
            二十四小时健身房
        </text>
        <text
            name="文本_时间"
            size={24}
            color="dim"
            align="center"
            at={[164, 56]}
            w={220}
            on={[['谁的=右', { at: [114, 56] }]]}
        >
            20:42:17
        </text>
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_item_player2" at={[396, 14]} />
        <text name="文本_名字右" size={24} align="right" at={[282, 98]} w={190}>
            还欠着钱的护士
        </text>
        <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_回放" title="回放" at={[520, 28]} w={146} />
    </com>
);
