// What a second general does in battle.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="副将主动技能" self="stretch" />
        <column pad={[24, 28, 34, 28]} gap={16}>
            <row gap={18} align="center">
                <use of="ui://公用0组件/组件_公用_技能框" name="com_item_skill" touchable={false} />
                <column gap={10} grow={1}>
                    <text name="文本_主动技能" size={28} color="gold">
                        斩首 3
                    </text>
                    <text name="文本_等级" size={22}>
                        等级: 3/10
                    </text>
                </column>
            </row>
            <text name="文本_发动" size={22} rich color="dim" self="stretch">
                {'发动时机：{type}'}
            </text>
            <text name="文本_技能说明" size={24} wrap lineGap={8} self="stretch">
                出手时，35%几率对目标造成45%伤害。
            </text>
        </column>
    </com>
);
