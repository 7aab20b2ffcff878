// A talent, in the dark while the hero still has to awaken for it.
export default (
    <com w={702} bg="inset" pad={[14, 20, 16, 20]} gap={6} pages={{ 状态: ['已激活', '觉醒', '赛季'] }}>
        <row gap={12} align="center">
            <image src="icon:brain" w={32} h={32} tint="gold" on={[['状态=觉醒|赛季', { tint: 'dim' }]]} />
            <text name="text_name" size={28} color="gold" on={[['状态=觉醒|赛季', { color: 'dim' }]]} grow={1}>
                没人换班
            </text>
            <text size={24} color="green" when="状态=已激活">
                已激活
            </text>
            <text size={24} color="amber" when="状态=觉醒">
                觉醒后激活
            </text>
            <text size={24} color="amber" when="状态=赛季">
                赛季二激活
            </text>
        </row>
        <text name="text_desc" size={24} wrap lineGap={6} self="stretch" on={[['状态=觉醒|赛季', { color: 'dim' }]]}>
            前军防御+6.5%，格挡+6.5%
        </text>
    </com>
);
