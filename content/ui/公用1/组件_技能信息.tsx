// What a skill or a fragment of one is, who can learn it, and where to get more of it.
export default (
    <com w={620} bg="dialog" pages={{ 数量: ['有', '无'], 英雄: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="技能信息" self="stretch" />
        <column pad={[24, 28, 32, 28]} gap={16}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_物品" name="com_item_skill" />
                <column gap={8} grow={1}>
                    <text name="文本_名字" size={32} outline>
                        强攻碎片
                    </text>
                    <text name="文本_数量" size={24} rich color="dim" when="数量=有">
                        {'数量：{num}'}
                    </text>
                    <text name="文本_职业" size={24} rich>
                        {'学习要求：{name}'}
                    </text>
                    <text name="文本_四维" size={24} color="amber">
                        武力≥70
                    </text>
                </column>
            </row>
            <text name="文本_描述" size={24} wrap lineGap={6} self="stretch">
                每2回合对敌方前军造成伤害
            </text>
            <column gap={10} self="stretch" when="英雄=有">
                <use of="ui://公用0组件/组件_小标题" title="自带此技能的英雄" self="stretch" />
                <list
                    name="list_hero"
                    item="ui://公用0组件/组件_公用_英雄头像框_小"
                    dir="row"
                    gap={10}
                    h={92}
                    self="stretch"
                />
            </column>
            <column gap={10} self="stretch">
                <use of="ui://公用0组件/组件_小标题" title="获取途径" self="stretch" />
                <list name="list_getway" item="ui://公用1/组件_物品信息_途径" gap={8} h={232} />
            </column>
        </column>
    </com>
);
