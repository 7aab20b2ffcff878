// A day of the track. A tap on the one that waits takes it.
export default (
    <com
        w={132}
        h={178}
        bg="inset"
        pages={{ 状态: ['未签', '已签'], 领取特效: ['无', '有'] }}
        on={[['领取特效=有', { bg: 'inset-lit' }]]}
    >
        <text name="文本_天数" size={24} color="gold" align="center" left={4} right={4} top={8}>
            {'第{day}天'}
        </text>
        <use of="ui://公用0组件/组件_公用_物品" name="com_item" at={[6, 36]} on={[['状态=已签', { alpha: 0.4 }]]} />
        <text size={24} color="green" align="center" left={4} right={4} bottom={4} when="状态=已签">
            已领取
        </text>
        <text size={24} align="center" left={4} right={4} bottom={4} when="领取特效=有">
            点击领取
        </text>
    </com>
);
