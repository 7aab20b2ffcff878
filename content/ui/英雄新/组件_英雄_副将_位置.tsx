import { Badge } from '../公用0组件/_button';

// The front or the rear of a hero's army: its soldiers, the second general who leads them, and what he can do.
export default (
    <com w={344} h={552} bg="panel" pages={{ 副将: ['无', '有'], 红点: ['无', '有'] }}>
        <column pad={[12, 14, 14, 14]} gap={12} grow={1} align="center">
            <text name="title" size={28} color="gold" self="stretch">
                前军副将
            </text>
            <box h={196} self="stretch" bg="inset">
                <image src="ui://公用皮肤/glow" at={[20, 24]} w={150} h={150} alpha={0.3} />
                <use of="ui://公用节点/节点" name="com_solider_icon" at={[94, 138]} />
                <use of="ui://公用0组件/组件_公用_英雄头像框" name="com_hero" at={[184, 38]} when="副将=有" />
                <image src="ui://公用皮肤/q-empty" at={[184, 38]} w={120} h={120} when="副将=无" />
                <image src="ui://公用0组件/符号_加" at={[216, 70]} w={56} h={56} tint="gold" when="副将=无" />
                <use of="ui://公用1/公用_按钮_空" name="按钮_空" at={[176, 30]} w={136} h={136} />
            </box>
            <text name="text_name" size={24} align="center" self="stretch">
                未任命副将
            </text>
            <text size={24} color="dim" wrap align="center" lineGap={8} h={130} self="stretch" when="副将=无">
                派一名英雄来带兵，他的技能会在战斗里发动。
            </text>
            <row gap={28} h={130} justify="center" when="副将=有">
                {(['active', 'passive'] as const).map((kind) => (
                    <column gap={6} align="center">
                        <use of="ui://公用0组件/组件_公用_技能框_小" name={`skill_${kind}`} />
                        <text name={`text_${kind}`} size={24} align="center" w={130}>
                            LV.1
                        </text>
                    </column>
                ))}
            </row>
            <row gap={10}>
                <use of="ui://公用0组件/按钮_公用_灰" name="按钮_卸任" title="卸任" w={140} when="副将=有" />
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_更换" title="更换" w={140} when="副将=有" />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_任命" title="任命" w={260} when="副将=无" />
            </row>
        </column>
        <Badge right={-4} top={-6} />
    </com>
);
