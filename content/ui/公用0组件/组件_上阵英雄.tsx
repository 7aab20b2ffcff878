/** A place of a line-up: a hero who fights there, or why nobody does. */
export default (
    <com w={348} h={156} bg="inset" pages={{ 英雄: ['有', '无'], 战果: ['无', '胜', '败'] }} opaque>
        {/* Where the screen is tall, so is he. */}
        <row left={10} right={10} top={0} bottom={0} gap={12} align="center" when="英雄=有">
            <use
                of="ui://公用0组件/组件_公用_英雄头像框"
                name="com_item_hero"
                touchable={false}
                on={[['战果=败', { grayed: true }]]}
            />
            <column grow={1} gap={10}>
                <text name="文本_名字" size={24} rich outline self="stretch">
                    石守桥
                </text>
                <text name="文本_等级" size={24} color="dim" self="stretch">
                    LV.42
                </text>
                <row gap={6} align="center" self="stretch">
                    <image src="icon:swords-emblem" w={24} h={24} tint="amber" />
                    <text name="文本_战力" size={24} color="amber" grow={1}>
                        12345
                    </text>
                </row>
            </column>
        </row>
        <text name="文本_提示" size={24} color="dim" wrap align="center" at={[24, 62]} w={300} when="英雄=无">
            上阵英雄不足
        </text>
        <text
            size={32}
            outline
            align="right"
            right={14}
            top={16}
            when="战果=胜|败"
            on={[['战果=败', { text: '败', color: 'red' }]]}
            color="green"
        >
            胜
        </text>
        <text name="文本_胜因" size={24} color="gold" align="right" right={8} top={66} w={120} when="战果=胜">
            多闪避3次
        </text>
    </com>
);
