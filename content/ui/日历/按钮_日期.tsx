// Leads to the page of a day.
export default (
    <button w={88} h={88} mode="radio" pages={{ 季节: ['春', '夏', '秋', '冬'], 选中: ['否', '是'] }} selectedBy="选中">
        <box bg="inset" left={2} right={2} top={0} bottom={0} />
        <image src="ui://公用皮肤/glow" at={[-6, -6]} w={100} h={100} when="选中=是" />
        <column left={0} right={0} top={6} bottom={6} align="center" justify="center" gap={2}>
            <text name="title" size={24} align="center" self="stretch" on={[['选中=是', { color: 'gold' }]]}>
                今天
            </text>
            <text size={28} color={0xffb4c8} when="季节=春">
                春
            </text>
            <text size={28} color="green" when="季节=夏">
                夏
            </text>
            <text size={28} color="amber" when="季节=秋">
                秋
            </text>
            <text size={28} color="blue" when="季节=冬">
                冬
            </text>
        </column>
    </button>
);
