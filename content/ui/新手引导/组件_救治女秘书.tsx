// The secretary behind the glass of the research institute, and the next dose for her.
export default (
    <com
        w={660}
        h={940}
        bg="dialog"
        pages={{ 手机: ['竖', '横'], 状态: ['治疗中', '痊愈'] }}
        on={[['手机=横', { w: 1100, h: 620 }]]}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="救治秘书" self="stretch" />
        <column grow={1} self="stretch">
            <box h={500} bg="inset-dim" self="stretch" on={[['手机=横', { left: 4, top: 0, w: 500, h: 540 }]]}>
                <image
                    src="ui://公用皮肤/glow"
                    at={[100, 60]}
                    w={460}
                    h={420}
                    alpha={0.5}
                    on={[['手机=横', { at: [20, 60] }]]}
                />
                <loader
                    name="icon_hero"
                    at={[122, 4]}
                    w={416}
                    h={496}
                    fit="inside"
                    on={[['手机=横', { at: [42, 44] }]]}
                />
                <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={0} h={150} />
                <text name="text_words" size={24} outline align="center" left={30} right={30} bottom={20}>
                    “今天第一项，是打针。”
                </text>
            </box>
            <column
                pad={[22, 40, 30, 40]}
                gap={18}
                grow={1}
                self="stretch"
                on={[['手机=横', { pad: [110, 40, 30, 544] }]]}
            >
                <row align="center" gap={16}>
                    <text size={24} grow={1}>
                        恢复进度
                    </text>
                    <text name="text_pro" size={24} color="gold">
                        {'{cur}/{max}'}
                    </text>
                </row>
                <use of="ui://公用0组件/进度条_公用_绿" name="组件_进度条" title="" self="stretch" />
                <row gap={16} align="center" justify="center" h={100}>
                    <use of="ui://公用0组件/组件_公用_道具_小" name="com_item" when="状态=治疗中" />
                    <text name="text_cost" size={28} rich when="状态=治疗中">
                        1/1
                    </text>
                    <text size={28} color="green" when="状态=痊愈">
                        她已经回来上班了
                    </text>
                </row>
                <row gap={28} justify="center">
                    <use of="ui://公用0组件/按钮_公用_灰" name="按钮_关闭" title="关闭" w={220} />
                    <use of="ui://公用0组件/按钮_公用_绿" name="按钮_治疗" title="治疗" w={220} when="状态=治疗中" />
                </row>
            </column>
        </column>
    </com>
);
