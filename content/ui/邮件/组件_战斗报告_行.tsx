const Figure = ({ name, title, color }: { name: string; title: string; color?: 'green' | 'red' | 'gold' }) => (
    <column w={92} gap={2} align="center">
        <text size={24} color="dim" align="center" self="stretch">
            {title}
        </text>
        <text name={name} size={24} color={color ?? 'text'} rich align="center" self="stretch">
            {'{num}'}
        </text>
    </column>
);

// A battle; opened, with all its figures and each hero's.
export default (
    <com
        w={702}
        bg="panel"
        pages={{ 状态: ['进攻', '防守'], 战况: ['胜利', '失败'], 展开: ['否', '是'] }}
        pad={[14, 16, 14, 18]}
        gap={12}
    >
        <row h={56} gap={14} align="center" self="stretch">
            <box w={68} h={56} bg="inset-lit" on={[['战况=失败', { bg: 'inset-dim' }]]} justify="center">
                <text size={28} align="center" self="stretch" color="gold" when="战况=胜利">
                    胜
                </text>
                <text size={28} align="center" self="stretch" color="dim" when="战况=失败">
                    败
                </text>
            </box>
            <column grow={1} gap={4}>
                <text name="lb_city" size={24} rich self="stretch">
                    雨巷之战
                </text>
                <text name="lb_time" size={24} color="dim" self="stretch">
                    2026-01-05 12:30
                </text>
            </column>
            <use of="ui://公用0组件/组件_阵营标志_小" name="组件_阵营图标1" />
            <box w={48}>
                <text size={24} color="amber" align="center" self="stretch" when="状态=进攻">
                    进攻
                </text>
                <text size={24} color="blue" align="center" self="stretch" when="状态=防守">
                    防守
                </text>
            </box>
            <use of="ui://公用0组件/组件_阵营标志_小" name="组件_阵营图标2" />
        </row>
        <row h={56} gap={12} align="center" self="stretch">
            <text size={24} color="dim">
                战功
            </text>
            <text name="lb_6" size={24} color="gold" grow={1}>
                0
            </text>
            <use of="ui://公用0组件/按钮_公用_灰_小" name="按钮_展开" title="详情" />
            <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_前往" title="前往" />
        </row>
        <column bg="inset" pad={[12, 14, 12, 14]} gap={12} self="stretch" when="展开=是">
            <row gap={8} self="stretch" align="end">
                <text size={24} color="dim" grow={1}>
                    全部英雄
                </text>
                <Figure name="lb_1" title="出战兵力" />
                <Figure name="lb_2" title="歼敌" color="green" />
                <Figure name="lb_3" title="阵亡" color="red" />
                <Figure name="lb_4" title="战功" color="gold" />
            </row>
            <list name="list_hero" item="ui://邮件/组件_战斗报告_英雄" gap={6} h={88} push />
        </column>
    </com>
);
