// What each building of the city earns.
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="全城收益" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={14}>
            <row bg="title" h={64} pad={[0, 8, 0, 20]} gap={10} align="center">
                <image src="ui://公用0/图标_美元" w={44} h={44} />
                <text name="text_total" size={32} color="gold" grow={1}>
                    {'{income}/秒'}
                </text>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_rank" title="排行榜" />
            </row>
            <list name="list" item="ui://建筑系统/组件_建筑_行" gap={10} h={866} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="城里还没有能赚钱的建筑" />
            </box>
        </column>
    </com>
);
