// All servers by their seasons, and those where the player has been.
export default (
    <com w={690} h={480} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="选择服务器" self="stretch" />
        <row pad={[20, 20, 24, 20]} gap={16} grow={1}>
            <list name="list_tab" item="ui://登录/按钮_服务器_分页" gap={8} w={170} />
            <box bg="inset" pad={14} grow={1}>
                <list name="list" item="ui://登录/组件_服务器_行" gap={10} grow={1} />
            </box>
        </row>
    </com>
);
