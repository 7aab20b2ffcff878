// Gold that waits in the buildings.
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="城建收益" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={16}>
            <row justify="center" align="center" gap={12}>
                <image src="ui://公用0/图标_美元" w={64} h={64} />
                <text name="text_total" size={44} color="gold" outline>
                    128.5K
                </text>
            </row>
            <list name="list" item="ui://建筑系统/组件_建筑_行" gap={10} h={720} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="城里还没有能赚钱的建筑" />
            </box>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_ok" title="全部收取" self="center" />
        </column>
    </com>
);
