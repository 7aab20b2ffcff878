// The texts that players have a right to read: agreements, the privacy policy, the advice on age. One row for each paragraph.
export default (
    <com w={690} h={1060} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="用户协议" self="stretch" />
        <column pad={[20, 24, 24, 24]} gap={18} grow={1}>
            <box bg="inset" pad={[14, 18, 14, 18]} grow={1}>
                <list name="list" item="ui://登录/组件_协议_行" gap={10} grow={1} />
            </box>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="知道了" w={240} self="center" />
        </column>
    </com>
);
