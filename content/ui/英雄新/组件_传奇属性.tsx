// What a legend brings to all heroes of his player, now, with the next star, and at the highest one.
export default (
    <com w={702} bg="inset-lit" pages={{ 传奇属性: ['有', '无'] }}>
        <column pad={[14, 20, 16, 20]} gap={6} when="传奇属性=有">
            <row gap={12} align="center">
                <image src="icon:laurel-crown" w={32} h={32} tint="gold" />
                <text size={28} color="gold">
                    传奇属性
                </text>
            </row>
            <text name="文本_属性" size={24} color="white" wrap self="stretch">
                全体英雄攻击+30
            </text>
            <text name="文本_下级" size={22} rich color="dim" wrap self="stretch">
                {'下级：+{value} {desc}'}
            </text>
            <text name="文本_满级" size={22} color="dim" wrap self="stretch">
                {'满级：+{value}'}
            </text>
        </column>
    </com>
);
