// One fight: against whom, how it ended, and what it did to the player's place.
export default (
    <com w={684} h={142} bg="inset" pages={{ 结果: ['胜', '败'], 变化: ['无', '升', '降'] }}>
        <text size={32} outline color="gold" at={[18, 14]} w={44} on={[['结果=败', { text: '败', color: 'red' }]]}>
            胜
        </text>
        <text name="文本_名字" size={24} at={[70, 20]} w={220}>
            中立势力
        </text>
        <text name="文本_比分" size={28} outline align="center" at={[300, 16]} w={76}>
            3:2
        </text>
        <text
            name="文本_变化"
            size={24}
            align="right"
            color="dim"
            at={[376, 20]}
            w={120}
            on={[
                ['变化=升', { color: 'green' }],
                ['变化=降', { color: 'red' }],
            ]}
        >
            排名不变
        </text>
        <text name="文本_时间" size={24} color="dim" align="right" at={[500, 22]} w={170}>
            1月5日 12:30
        </text>
        <list
            name="list_left"
            item="ui://竞技场/组件_竞技场_记录_英雄"
            dir="row"
            gap={2}
            at={[14, 66]}
            w={320}
            h={62}
        />
        <list
            name="list_right"
            item="ui://竞技场/组件_竞技场_记录_英雄"
            dir="row"
            gap={2}
            at={[350, 66]}
            w={320}
            h={62}
        />
    </com>
);
