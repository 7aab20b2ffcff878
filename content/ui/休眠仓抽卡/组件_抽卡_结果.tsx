// What a pod has brought, to read once more.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="仓内物品" self="stretch" />
        <column pad={[30, 44, 36, 44]} align="center">
            <list name="list" item="ui://公用0组件/组件_公用_物品_名称" dir="row" gap={26} w={510} h={160} />
        </column>
    </com>
);
