// A technology in the tree.
export default (
    <com
        w={164}
        h={204}
        bg="inset-dim"
        on={[['倒计时=是', { bg: 'inset-lit' }]]}
        pages={{ 满级: ['否', '是'], 倒计时: ['否', '是'], 可研究: ['否', '是'] }}
        pad={[12, 6, 8, 6]}
        gap={4}
        align="center"
    >
        <use of="ui://公用0组件/组件_公用_科技" name="item" touchable={false} />
        <text name="text_name" size={24} align="center" self="stretch">
            盾墙反击
        </text>
        <text name="text_number" size={24} color="dim" on={[['满级=是', { color: 'gold' }]]}>
            3/40
        </text>
        <box bg="tag-dark" at={[22, 100]} w={120} h={32} when="倒计时=是">
            <text name="text_time" size={24} color="gold" align="center" at={[4, 3]} w={112} />
        </box>
        <image src="icon:upgrade" at={[116, 10]} w={32} h={32} tint="green" when="可研究=是" />
    </com>
);
