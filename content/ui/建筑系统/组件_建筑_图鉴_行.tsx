// One star of a building: what it earns by itself, and what its neighbours gain.
export default (
    <com
        w={604}
        h={87}
        bg="inset"
        pages={{ 状态: ['未达到', '当前'] }}
        on={[['状态=当前', { bg: 'inset-lit' }]]}
        dir="row"
        pad={[0, 18, 0, 14]}
        gap={14}
        align="center"
    >
        <use of="ui://公用0组件/组件_星级_建筑" name="com_star" />
        <column grow={1} gap={4}>
            <text name="text_produce" size={24}>
                {'基础收益 {num}/秒'}
            </text>
            <text name="text_desc" size={24} color="green" w={408}>
                小木屋收入+50%
            </text>
        </column>
    </com>
);
