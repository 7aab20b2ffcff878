// News of a city: a tap leads there.
export default (
    <com
        w={702}
        h={112}
        bg="panel"
        pages={{ 状态: ['普通', '警报'] }}
        dir="row"
        pad={[0, 16, 0, 18]}
        gap={16}
        align="center"
    >
        <use of="ui://公用0组件/组件_阵营标志" name="组件_阵营图标" />
        <column grow={1} gap={6}>
            <text name="text_title" size={24} self="stretch" on={[['状态=警报', { color: 'red' }]]}>
                雨巷遇袭
            </text>
            <text name="text_content" size={24} color="dim" self="stretch">
                赤炉军团正在城下集结，需要支援。
            </text>
        </column>
        <column gap={6} align="end" w={150}>
            <text name="text_time" size={24} color="dim" align="right" self="stretch">
                2026-01-05 12:30
            </text>
            <text size={24} color="cyan" align="right" self="stretch">
                前往 ›
            </text>
        </column>
    </com>
);
