const RIGHT = '侧=右';
const [W, PORTRAIT] = [348, 150];

/**
 * A place of a line-up: a hero who fights there, or why nobody does. Whoever stands on the right side of a duel looks to
 * the left.
 */
export default (
    <com
        w={W}
        h={168}
        bg="inset"
        pages={{ 侧: ['左', '右'], 英雄: ['有', '无'], 对手: ['无', '更强', '更弱'], 战果: ['无', '胜', '败'] }}
        opaque
    >
        {/* Where the screen is tall, so is he. */}
        <box
            right={4}
            w={PORTRAIT}
            top={4}
            bottom={4}
            when="英雄=有"
            on={[
                [RIGHT, { left: 4, right: undefined }],
                ['战果=败', { grayed: true }],
            ]}
        >
            <loader name="icon_quality" fit="stretch" left={0} right={0} top={0} bottom={0} />
            <loader name="icon" fit="cover" left={4} right={4} top={5} bottom={5} pivot={[0.5, 0.5]} />
            <image src="ui://公用皮肤/fade-bottom" left={4} right={4} bottom={5} h={50} />
            <use of="ui://公用0组件/组件_星级_小" name="star" left={30} bottom={10} />
        </box>
        <column
            left={14}
            right={PORTRAIT + 10}
            top={0}
            bottom={0}
            gap={6}
            justify="center"
            when="英雄=有"
            on={[[RIGHT, { left: PORTRAIT + 16, right: 4 }]]}
        >
            <text name="文本_名字" size={28} rich outline self="stretch">
                石守桥
            </text>
            <row gap={6} align="center" self="stretch">
                <image src="icon:swords-emblem" w={28} h={28} tint="amber" />
                <text
                    name="文本_战力"
                    size={28}
                    color="amber"
                    outline
                    grow={1}
                    on={[
                        ['对手=更强', { color: 'red' }],
                        ['对手=更弱', { color: 'green' }],
                    ]}
                >
                    12.3K
                </text>
            </row>
            <row gap={4} align="center" self="stretch">
                <loader name="icon_front" w={36} h={36} fit="inside" />
                <loader name="icon_rear" w={36} h={36} fit="inside" />
                <text name="文本_等级" size={24} color="dim" grow={1}>
                    LV.42
                </text>
            </row>
        </column>
        <text name="文本_提示" size={24} color="dim" wrap align="center" left={24} right={24} top={66} when="英雄=无">
            上阵英雄不足
        </text>
        <text
            size={36}
            outline
            align="center"
            right={4}
            w={60}
            top={10}
            when="战果=胜|败"
            on={[
                [RIGHT, { left: 4, right: undefined }],
                ['战果=败', { text: '败', color: 'red' }],
            ]}
            color="green"
        >
            胜
        </text>
        <text
            name="文本_胜因"
            size={24}
            color="gold"
            outline
            align="center"
            right={4}
            w={PORTRAIT}
            bottom={34}
            when="战果=胜"
            on={[[RIGHT, { left: 4, right: undefined }]]}
        >
            多闪避3次
        </text>
    </com>
);
