export const USES = ['每一级多领一份奖励', '荒野探险：第二名英雄免钻石'];

/** What the paid track gives at once, and what it will. `low`: sideways only it is higher than that needs. */
export const Gains = ({ low }: { low?: boolean }) => (
    <column self="stretch" gap={14} {...(low ? { h: 596, on: [['手机=横', { h: undefined, grow: 1 }]] } : { grow: 1 })}>
        <column bg="panel" self="stretch" align="center" gap={14} pad={[0, 0, 10, 0]}>
            <use of="ui://公用0组件/组件_小标题" title="激活后立刻到手" self="stretch" />
            <list name="list_now" item="ui://公用0组件/组件_公用_物品_名称_小" dir="row" gap={16} w={636} h={130} />
        </column>
        <column bg="panel" self="stretch" grow={1} align="center" gap={12} pad={[0, 0, 4, 0]}>
            <use of="ui://公用0组件/组件_小标题" title="升级后还能领取" self="stretch" />
            <list
                name="list_later"
                item="ui://公用0组件/组件_公用_物品_名称"
                dir="wrap"
                columns={5}
                gap={8}
                columnGap={9}
                w={636}
                grow={1}
            />
        </column>
    </column>
);

/** Its name, for how long it is valid, and what else it is good for. */
export const PassTitle = () => (
    <column at={[26, 10]} w={620} gap={6}>
        <row gap={20} align="end">
            <text size={44} color="gold" outline>
                高级战令
            </text>
            <text name="text_season" size={24} color="text" outline w={200}>
                赛季1内有效
            </text>
        </row>
        {USES.map((use) => (
            <text size={24} outline self="stretch">
                {use}
            </text>
        ))}
    </column>
);
