export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="规则说明" self="stretch" />
        <column pad={[24, 28, 28, 28]}>
            <box bg="inset" pad={[12, 20, 12, 20]}>
                <list name="list" item="ui://提示/组件_规则说明_行" gap={8} h={568} />
            </box>
        </column>
    </com>
);
