// The fights of the evening, page by page.
export default (
    <com w={720} bg="dialog" pages={{ 列表: ['有', '无'], 多页: ['否', '是'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="擂台战报" self="stretch" />
        <column pad={[16, 18, 18, 18]}>
            <list name="list" item="ui://擂台/组件_擂台_战报_行" gap={10} h={842} push when="列表=有" />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="今晚还没有人打过" />
            </box>
        </column>
        <row justify="center" align="center" gap={30} pad={[0, 18, 18, 18]} when="多页=是">
            <use of="ui://公用0组件/按钮_左" name="按钮_上一页" />
            <text name="文本_页数" size={28} align="center" w={120}>
                1/12
            </text>
            <use of="ui://公用0组件/按钮_右" name="按钮_下一页" />
        </row>
    </com>
);
