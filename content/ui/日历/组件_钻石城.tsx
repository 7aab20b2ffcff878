// A city that yields diamonds, and whether the force holds it.
export default (
    <com w={180} h={112} pages={{ 占领: ['否', '是'] }}>
        <image src="ui://公用皮肤/glow" at={[20, -20]} w={140} h={140} when="占领=是" />
        <image src="ui://公用0/图标_钻石" at={[56, 8]} w={68} h={68} on={[['占领=否', { alpha: 0.4 }]]} />
        <text size={24} align="center" left={0} right={0} bottom={4} color="dim" when="占领=否">
            未占领
        </text>
        <text size={24} align="center" left={0} right={0} bottom={4} color="green" when="占领=是">
            本阵营占领
        </text>
    </com>
);
