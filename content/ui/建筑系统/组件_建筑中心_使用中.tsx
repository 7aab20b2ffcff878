// The buildings on their lots, and what all of them earn.
export default (
    <com w={702} h={1060} pages={{ 列表: ['有', '无'] }}>
        <column grow={1} pad={[14, 0, 14, 0]}>
            <list name="list" item="ui://建筑系统/组件_建筑中心_使用中_行" gap={10} grow={1} when="列表=有" />
            <box grow={1} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="城里还没有能赚钱的建筑" />
            </box>
        </column>
        <row bg="panel" h={104} pad={[0, 20, 0, 24]} gap={10} align="center">
            <image src="ui://公用0/图标_美元" w={48} h={48} />
            <text name="text_total" size={28} color="gold" grow={1}>
                {'总收益 {income}/秒'}
            </text>
            <use of="ui://公用0组件/按钮_公用_蓝" name="btn_profit" title="收益明细" w={200} />
        </row>
        <box h={16} />
    </com>
);
