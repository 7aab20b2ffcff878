interface EffectOptions {
    level: string;
    effect: string;
    isNext?: boolean;
}

const Effect = ({ level, effect, isNext }: EffectOptions) => (
    <row bg={isNext ? 'inset-lit' : 'inset'} h={56} pad={[0, 16, 0, 20]} gap={12} align="center">
        <text name={level} size={24} color="dim" w={64}>
            {'{level}级'}
        </text>
        <text name={effect} size={24} color={isNext ? 'green' : 'text'} grow={1}>
            步兵攻击+6%
        </text>
    </row>
);

const Cost = ({
    icon,
    name,
    children,
}: {
    icon: 'icon:sands-of-time' | 'ui://公用0/图标_美元';
    name: string;
    children: string;
}) => (
    <row gap={8} align="center">
        <image src={icon} w={32} h={32} />
        <text name={name} size={24} rich>
            {children}
        </text>
    </row>
);

// A technology: what its next level brings and takes, or how long its research still runs.
export default (
    <com
        w={660}
        bg="dialog"
        pages={{ 状态: ['可研究', '研究中', '未解锁', '满级'], 条件: ['无', '有'], 求助: ['无', '有'] }}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[24, 28, 32, 28]} gap={18}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_科技" name="item" />
                <column grow={1} gap={8}>
                    <Effect level="text_level" effect="text_effect" />
                    <column when="状态=可研究|研究中|未解锁">
                        <Effect level="text_nextlevel" effect="text_nexteffect" isNext />
                    </column>
                </column>
            </row>
            <row bg="inset" pad={[12, 20, 12, 20]} gap={20} when="条件=有">
                <text size={24} color="dim">
                    前置科技
                </text>
                <text name="text_need" size={24} rich wrap lineGap={6} grow={1}>
                    盾墙反击 3/10级
                </text>
            </row>
            <row h={40} justify="around" align="center" when="状态=可研究|未解锁">
                <Cost icon="icon:sands-of-time" name="text_time">
                    00:05:00
                </Cost>
                <Cost icon="ui://公用0/图标_美元" name="text_cost">
                    128K/50K
                </Cost>
            </row>
            <use of="ui://公用0组件/进度条_公用_蓝" name="bar_time" self="stretch" when="状态=研究中" />
            <row gap={16} justify="center" align="center" when="状态=可研究|研究中">
                <use
                    of="ui://公用0组件/按钮_公用_绿"
                    name="btn_help"
                    title="求助"
                    w={190}
                    h={84}
                    when="状态=研究中 & 求助=有"
                />
                <use of="ui://公用0组件/按钮_公用_价格" name="btn_finish" title="立即完成" w={190} />
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_speed" title="加速" w={190} h={84} when="状态=研究中" />
                <use of="ui://公用0组件/按钮_公用_绿" name="btn_level" title="研究" w={190} h={84} when="状态=可研究" />
            </row>
            <text size={24} color="dim" self="center" when="状态=未解锁">
                先完成前置科技
            </text>
            <text size={24} color="gold" self="center" when="状态=满级">
                已经研究到最高等级
            </text>
        </column>
    </com>
);
