// Who shall fight on one place of the tournament's line-up.
export default (
    <com w={700} h={1080} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="选择英雄" self="stretch" />
        <column grow={1} pad={[16, 18, 10, 18]} self="stretch">
            <list name="list" item="ui://王者争霸/组件_争霸_选将_行" gap={10} grow={1} self="stretch" />
        </column>
        <row pad={[8, 26, 26, 26]} justify="center">
            <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="上阵" w={260} />
        </row>
    </com>
);
