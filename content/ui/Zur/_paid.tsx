import type { Condition } from '#tools/ui/markup';

/** What the paid track gives at once, and what it will. */
export const Gains = () => (
    <column self="stretch" grow={1} gap={14}>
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

/** What else it is good for. */
export const Benefits = ({ short }: { short?: Condition }) => (
    <column at={[26, 12]} w={430} gap={6} on={short && [[short, { at: [26, 4], gap: 4 }]]}>
        <text size={44} color="gold" outline>
            高级战令
        </text>
        <text size={24} outline self="stretch">
            每一级多领一份奖励
        </text>
        <text size={24} outline self="stretch">
            荒野探险：第二名英雄免钻石
        </text>
        <text name="text_season" size={24} color="text" outline self="stretch" on={short && [[short, { alpha: 0 }]]}>
            赛季1内有效
        </text>
    </column>
);
