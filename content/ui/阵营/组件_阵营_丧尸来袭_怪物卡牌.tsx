// The leader of a level, and whether somebody gathers against him.
export default (
    <button
        w={150}
        h={176}
        pages={{ 选中: ['否', '是'], 状态: ['无', '集结中', '已加入'] }}
        align="center"
        pad={[8, 6, 8, 6]}
        gap={2}
    >
        <box bg="inset" left={0} right={0} top={0} bottom={0} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <loader name="icon" w={90} h={90} fit="inside" />
        <text name="text_lv" size={24} color="gold" outline align="center" self="stretch">
            LV.1
        </text>
        <text name="text_name" size={24} color="dim" align="center" self="stretch">
            1级活死人
        </text>
        <box bg="tag-gold" at={[4, 4]} w={84} h={28} when="状态=集结中|已加入">
            <text name="text_state" size={24} align="center" left={0} right={0} top={2}>
                集结中
            </text>
        </box>
    </button>
);
