// Six tiers for the first yuan: goods at once, and the diamonds of the highest one at midnight.
export default (
    <com
        w={690}
        bg="dialog"
        pages={{
            手机: ['竖', '横'],
            时间: ['没到', '到了', '已领取'],
            按钮: ['充值', '领取', '已达上限'],
        }}
        on={[['手机=横', { w: 1330 }]]}
        motions={{
            t0: [
                { of: 'glow', at: 0, ms: 700, alpha: [0.3, 1], ease: 'linear' },
                { of: 'glow', at: 700, ms: 700, alpha: [1, 0.3], ease: 'linear' },
            ],
        }}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="首充豪礼" self="stretch" />
        <box self="stretch" h={420} on={[['手机=横', { left: 0, top: 72, bottom: 8, w: 646, h: undefined }]]}>
            <loader
                src="ui://首充/首充"
                left={6}
                right={6}
                top={0}
                bottom={0}
                fit="cover"
                on={[['手机=横', { src: 'ui://首充/首充_横' }]]}
            />
            <use of="ui://首充/组件_文字标题" name="组件_文字标题" at={[34, 28]} />
            <text name="文本_累计充值" size={24} rich outline at={[36, 200]}>
                {'累计充值[color=#ffd76e]{pay}[/color]/{total}元'}
            </text>
        </box>
        <column pad={[18, 26, 28, 26]} gap={16} align="center" on={[['手机=横', { self: 'end', w: 690 }]]}>
            <row self="stretch" bg="panel" pad={[10, 20, 10, 16]} gap={18} align="center" h={166}>
                <box w={124} h={124}>
                    <image
                        name="glow"
                        src="ui://公用皮肤/glow"
                        at={[-24, -24]}
                        w={172}
                        h={172}
                        alpha={0.3}
                        when="时间=到了"
                    />
                    <use of="ui://公用0组件/组件_公用_物品" name="com_item" at={[2, 2]} />
                </box>
                <column grow={1} gap={8}>
                    <text size={28} color="gold">
                        钻石大奖
                    </text>
                    <text name="文本_倒计时" size={24} rich when="时间=没到">
                        {'[color=#ffd76e]{time}[/color]后领取'}
                    </text>
                    <text size={24} when="时间=到了">
                        现在就可以领取
                    </text>
                    <text size={24} color="green" when="时间=已领取">
                        已领取，升档补差额
                    </text>
                </column>
                <use
                    of="ui://公用0组件/按钮_公用_黄"
                    name="按钮_大奖"
                    title="领取"
                    on={[['时间=没到|已领取', { grayed: true }]]}
                />
            </row>
            <list
                name="list"
                item="ui://公用0组件/组件_公用_物品_名称"
                dir="row"
                gap={16}
                self="center"
                w={544}
                h={154}
            />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_确认充值" on={[['按钮=已达上限', { grayed: true }]]} />
        </column>
    </com>
);
