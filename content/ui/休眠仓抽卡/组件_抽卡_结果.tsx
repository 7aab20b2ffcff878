// What a pod has brought, to read once more.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="仓内物品" self="stretch" />
        <column pad={[30, 34, 36, 34]}>
            <list
                name="list"
                item="ui://公用0组件/组件_公用_物品_名称"
                dir="wrap"
                columns={4}
                gap={18}
                columnGap={36}
                h={874}
                push
            />
        </column>
    </com>
);
