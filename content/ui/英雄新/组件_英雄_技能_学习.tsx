// The skills that fit into an empty slot, and the price of the selected one.
export default (
    <com w={702} bg="dialog" pages={{ 列表: ['有', '无'], 可学习: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="学习技能" self="stretch" />
        <column pad={[18, 21, 28, 21]} gap={16}>
            <list
                name="list"
                item="ui://英雄新/组件_英雄_技能_学习_行"
                gap={10}
                h={640}
                self="stretch"
                when="列表=有"
            />
            <box h={420} self="stretch" justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="没有可学习的技能" />
            </box>
            <row gap={20} align="center" justify="between" h={126} when="列表=有">
                <list name="list_consume" item="ui://英雄新/组件_英雄_消耗" dir="row" gap={10} w={300} h={126} />
                <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_学习" title="学习" />
            </row>
        </column>
    </com>
);
