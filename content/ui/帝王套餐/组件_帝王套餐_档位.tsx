// What so many yuan bring. A tap on the one that waits takes it.
export default (
    <com
        w={165}
        h={256}
        bg="inset"
        pages={{ 进度: ['未达成', '达成'], 状态: ['不可领取', '可领取', '已领取'], 类型: ['套装', '材料'] }}
        on={[['状态=可领取', { bg: 'inset-lit' }]]}
        align="center"
        justify="center"
        gap={6}
    >
        <row gap={2} align="center" h={30}>
            <text name="price" size={24} color="dim" on={[['进度=达成', { color: 'gold' }]]}>
                50
            </text>
            <text size={24} color="dim" on={[['进度=达成', { color: 'gold' }]]}>
                元
            </text>
        </row>
        <use
            of="ui://公用0组件/组件_公用_物品_名称"
            name="com_item"
            when="类型=套装"
            on={[['状态=已领取', { alpha: 0.45 }]]}
        />
        {/* What the suit is made better with is told by its number. */}
        <column h={154} gap={4} align="center" justify="center" self="stretch" when="类型=材料">
            <text name="text_number" size={44} color="gold" outline align="center" self="stretch">
                ×160
            </text>
            <use of="ui://公用0组件/组件_公用_物品_小" name="com_material" on={[['状态=已领取', { alpha: 0.45 }]]} />
        </column>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn" title="查看" when="状态=不可领取" />
        <text size={24} color="gold" align="center" h={44} when="状态=可领取">
            点击领取
        </text>
        <text size={24} color="green" align="center" h={44} when="状态=已领取">
            已领取
        </text>
    </com>
);
