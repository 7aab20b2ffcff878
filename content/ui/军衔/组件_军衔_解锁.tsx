// A privilege: what it does, and the gold that unlocks it.
export default (
    <com w={600} bg="dialog" pages={{ 状态: ['未开放', '可解锁', '已解锁'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="军衔特权" self="stretch" />
        <column pad={[26, 30, 34, 30]} gap={20} align="center">
            <loader name="icon" w={112} h={112} />
            <list name="list" item="ui://军衔/组件_军衔_文字" gap={6} h={120} self="stretch" push />
            <row gap={10} align="center" h={44} when="状态=未开放|可解锁">
                <image src="ui://公用0/图标_美元" w={40} h={40} />
                <text name="text_cost" size={28} rich>
                    260K
                </text>
            </row>
            <use
                of="ui://公用0组件/按钮_公用_黄_大"
                name="btn_active"
                title="解锁"
                when="状态=未开放|可解锁"
                on={[['状态=未开放', { grayed: true }]]}
            />
            <text size={28} color="green" when="状态=已解锁">
                已解锁
            </text>
        </column>
    </com>
);
