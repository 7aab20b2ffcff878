const Quality = ({ i }: { i: number }) => (
    <column gap={6} align="center" self="stretch">
        <text name={`text_quality${i}`} size={24} rich self="stretch">
            {'{name} [color=#ffd76e]{num}/{total}[/color]'}
        </text>
        <box self="stretch" h={276} on={[['手机=横', { h: 136 }]]}>
            <list
                name={`list${i}`}
                item="ui://活动_末日宝藏/组件_选择_物品"
                dir="wrap"
                gap={4}
                columnGap={14}
                grow={1}
                self="stretch"
            />
        </box>
    </column>
);

// The player chooses the eight prizes of the wheel.
export default (
    <com w={716} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1386 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="选择奖励" self="stretch" />
        <column pad={[16, 30, 24, 30]} gap={8} align="center">
            <Quality i={3} />
            <Quality i={2} />
            <Quality i={1} />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="确定" />
        </column>
    </com>
);
