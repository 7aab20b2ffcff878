const STATES = ['不可领取', '可领取', '已领取'];

// A milestone with its reward, and the one for those who have paid.
export default (
    <com
        w={702}
        h={116}
        bg="panel"
        dir="row"
        pad={[0, 14, 0, 16]}
        gap={14}
        align="center"
        pages={{ 状态_初级: STATES, 状态_高级: STATES }}
        on={[['状态_初级=可领取', { bg: 'inset-lit' }]]}
    >
        <column w={180} gap={4}>
            <text size={24} color="dim">
                战功
            </text>
            <text name="文本_战功" size={28} color="gold" outline self="stretch">
                1500
            </text>
            <text name="文本_循环次数" size={24} color="green" self="stretch">
                {'可领{num}次'}
            </text>
        </column>
        <Reward name="com_item1" state="状态_初级" item="ui://公用0组件/组件_公用_物品_小" />
        <Reward name="com_item2" state="状态_高级" item="ui://Zur/组件_Zur_高级物品" />
        <box grow={1} />
        <box w={132} h={88}>
            <use of="ui://Zur/按钮_Zur_领取" name="按钮_领取" title="领取" at={[0, 0]} />
            <use of="ui://Zur/按钮_Zur_领取" name="按钮_可领取" title="领取" at={[0, 0]} />
        </box>
    </com>
);

function Reward({ name, state, item }: { name: string; state: string; item: `ui://${string}/${string}` }) {
    return (
        <box w={110} h={92}>
            <use of={item} name={name} at={[0, 0]} on={[[`${state}=已领取` as never, { alpha: 0.4 }]]} />
            <image
                src="icon:check-mark"
                w={56}
                h={56}
                at={[18, 18]}
                tint="green"
                touchable={false}
                when={`${state}=已领取` as never}
            />
        </box>
    );
}
