export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="奖励预览" self="stretch" />
        <column pad={[24, 28, 28, 28]}>
            <box bg="inset" pad={[16, 14, 16, 14]}>
                <list
                    name="list"
                    item="ui://公用0组件/组件_公用_物品_名称_小"
                    dir="wrap"
                    columns={5}
                    gap={16}
                    columnGap={27}
                    h={288}
                />
            </box>
        </column>
    </com>
);
