// What a legend brings to all heroes of his player, now, with the next star, and at the highest one.
export default (
    <com w={702} bg="inset-lit" pages={{ 传奇属性: ['有', '无'] }}>
        <column pad={[12, 20, 12, 20]} gap={6} when="传奇属性=有">
            <row gap={12} align="center">
                <image src="icon:laurel-crown" w={32} h={32} tint="gold" />
                <text size={24} color="gold">
                    传奇属性
                </text>
                <text name="文本_属性" size={24} color="white">
                    全体英雄攻击+30
                </text>
            </row>
            <row justify="between">
                <text name="文本_下级" size={24} rich color="dim">
                    {'下级：+{value} {desc}'}
                </text>
                <text name="文本_满级" size={24} color="dim">
                    {'满级：+{value}'}
                </text>
            </row>
        </column>
    </com>
);
