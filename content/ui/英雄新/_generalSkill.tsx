import type { Element } from '#tools/ui/markup';

/** What a second general, or his soldiers, can do; `children` stand in front of the description. */
export const GeneralSkill = ({ title, children }: { title: string; children?: Element }) => (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title={title} self="stretch" />
        <column pad={[24, 28, 34, 28]} gap={16}>
            <row gap={18} align="center">
                <use of="ui://公用0组件/组件_公用_技能框" name="com_item_skill" touchable={false} />
                <column gap={10} grow={1}>
                    <text name="文本_主动技能" size={28} color="gold">
                        斩首 3
                    </text>
                    <text name="文本_等级" size={24}>
                        等级: 3/10
                    </text>
                </column>
            </row>
            {children}
            <text name="文本_技能说明" size={24} wrap lineGap={8} self="stretch">
                出手时，35%几率对目标造成45%伤害。
            </text>
        </column>
    </com>
);
