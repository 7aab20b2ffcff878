// Before a skill is forgotten: what comes back, and how it is paid for.
export default (
    <com w={702} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="遗忘技能" self="stretch" />
        <column pad={[22, 28, 30, 28]} gap={18} align="center">
            <row gap={18} align="center" self="stretch">
                <use of="ui://公用0组件/组件_公用_技能框" name="com_item" touchable={false} />
                <column gap={8} grow={1}>
                    <text name="name" size={32} color="gold" outline>
                        强攻
                    </text>
                    <text size={24} wrap self="stretch">
                        遗忘后栏位空出，学习和升级的消耗全部返还。
                    </text>
                </column>
            </row>
            <use of="ui://公用0组件/组件_小标题" title="返还" self="stretch" />
            <list name="list" item="ui://公用0组件/组件_公用_物品" dir="row" gap={14} h={120} self="stretch" />
            <use of="ui://公用0组件/组件_小标题" title="支付方式" self="stretch" />
            <row gap={20}>
                <use of="ui://英雄新/组件_英雄_付款" name="item1" />
                <use of="ui://英雄新/组件_英雄_付款" name="item2" />
            </row>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_遗忘" title="遗忘" />
        </column>
    </com>
);
