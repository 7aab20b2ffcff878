// A gift for a short time: what is in it, what that is worth, and how long it is on offer.
export default (
    <com w={660} bg="dialog" pages={{ 类型: ['旧', '新'], 按钮: ['领取', '充值'], 多个: ['否', '是'] }}>
        <box h={330} self="stretch">
            <loader name="bg" left={4} right={4} top={4} bottom={0} fit="cover" />
            <text size={44} color="gold" outline at={[28, 22]}>
                限时礼包
            </text>
            <text name="文本_倒计时" size={24} rich outline at={[30, 82]}>
                {'还剩{time}'}
            </text>
            <row bg="tag-gold" at={[0, 270]} h={44} pad={[0, 24, 0, 28]} align="center">
                <text name="文本_收益" size={28} rich outline>
                    {'价值{number}钻石'}
                </text>
            </row>
            <use of="ui://公用0组件/按钮_关闭" name="按钮_关闭" right={14} top={14} />
            <use of="ui://公用0组件/按钮_左" name="按钮_左" at={[12, 150]} when="多个=是" />
            <use of="ui://公用0组件/按钮_右" name="按钮_右" right={12} top={150} when="多个=是" />
        </box>
        <column pad={[22, 24, 30, 24]} gap={20} align="center">
            <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={24} w={552} h={160} />
            <column gap={10} align="center" when="类型=新">
                <text name="文本_充值" size={24} rich>
                    {'活动期间充值{value}/{max}钻石'}
                </text>
                <use of="ui://公用0组件/进度条_公用_黄" name="bar" w={480} />
            </column>
            <box w={360} h={96}>
                <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_支付" left={0} right={0} top={0} h={92} />
                <text
                    name="文本_价格"
                    size={36}
                    outline
                    align="center"
                    left={10}
                    right={10}
                    top={18}
                    touchable={false}
                    when="类型=旧"
                >
                    {'￥{number}'}
                </text>
                <text
                    size={32}
                    outline
                    align="center"
                    left={10}
                    right={10}
                    top={20}
                    touchable={false}
                    when="类型=新"
                    on={[['按钮=充值', { text: '去充值' }]]}
                >
                    领取
                </text>
            </box>
        </column>
    </com>
);
