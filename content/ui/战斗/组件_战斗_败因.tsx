/** Something that was missing in a lost battle; a tap leads there. */
export default (
    <com w={640} h={96} bg="inset" pages={{ 类型: ['空位', '军衔', '兵种', '兵力', '疲劳', '战力', '惜败'] }} opaque>
        <image
            src="icon:person"
            w={52}
            h={52}
            at={[20, 22]}
            tint="amber"
            on={[
                ['类型=兵种', { src: 'icon:round-shield' }],
                ['类型=兵力', { src: 'icon:backup' }],
                ['类型=疲劳', { src: 'icon:tired-eye' }],
                ['类型=战力|惜败', { src: 'icon:swords-emblem' }],
            ]}
        />
        <column at={[90, 14]} w={440} gap={6}>
            <text
                size={24}
                color="gold"
                outline
                on={[
                    ['类型=兵种', { text: '兵种不齐' }],
                    ['类型=兵力', { text: '兵力不足' }],
                    ['类型=疲劳', { text: '英雄疲劳' }],
                    ['类型=战力', { text: '战力不足' }],
                    ['类型=军衔', { text: '军衔不够' }],
                    ['类型=惜败', { text: '只差一点' }],
                ]}
            >
                人手不足
            </text>
            <text name="文本_说明" size={24} self="stretch">
                有2个位置没人上阵，那几场直接算输
            </text>
        </column>
        <text
            size={24}
            color="amber"
            outline
            align="right"
            right={18}
            top={36}
            on={[['类型=军衔|战力|惜败', { text: '去提升' }]]}
        >
            去补上
        </text>
    </com>
);
