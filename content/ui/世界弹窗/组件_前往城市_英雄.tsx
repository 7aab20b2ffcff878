/** A march team that can be sent, or the reason why not. */
export default (
    <com
        w={612}
        h={124}
        pages={{ 选中: ['否', '是'], 可选: ['是', '否'], 对比: ['无', '占优', '相当', '不足'] }}
        opaque
    >
        <box bg="inset" left={0} right={0} top={0} bottom={0} on={[['选中=是', { bg: 'inset-lit' }]]} />
        <row at={[14, 14]} w={584} h={96} gap={16} align="center">
            <use
                of="ui://公用0组件/组件_公用_英雄头像框_小"
                name="com_item_hero"
                on={[['可选=否', { grayed: true }]]}
            />
            <column grow={1} gap={6}>
                <row gap={12} align="center" self="stretch">
                    <text name="文本_名字" size={24}>
                        石守桥
                    </text>
                    <text name="文本_状态" size={24} color="red" grow={1}>
                        兵力不足
                    </text>
                </row>
                <row gap={8} align="center" self="stretch">
                    <image src="icon:swords-emblem" w={24} h={24} tint="amber" />
                    <text name="文本_战力" size={24} color="gold" w={120}>
                        12.8K
                    </text>
                    <text
                        name="text_chance"
                        size={24}
                        color="green"
                        w={100}
                        when="对比=占优|相当|不足"
                        on={[
                            ['对比=相当', { color: 'amber' }],
                            ['对比=不足', { color: 'red' }],
                        ]}
                    >
                        强于守军
                    </text>
                    <text name="文本_时间" size={24} color="dim" grow={1}>
                        00:01:23
                    </text>
                </row>
                <use of="ui://公用0组件/进度条_公用_绿" name="进度条_兵力" self="stretch" h={24} />
            </column>
            <image src="icon:check-mark" w={40} h={40} tint="green" when="选中=是" keep />
        </row>
    </com>
);
