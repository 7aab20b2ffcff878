// The heads of the player's heroes. The last row is cut in half: there are more.
export default (
    <com w={660} h={846} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="更换头像" self="stretch" />
        <column pad={[24, 28, 30, 28]} gap={24} grow={1}>
            <box bg="inset" pad={[16, 14, 16, 14]} grow={1}>
                <list
                    name="list_head"
                    item="ui://角色信息/组件_角色信息_头像"
                    dir="wrap"
                    columns={4}
                    gap={16}
                    columnGap={38}
                    grow={1}
                />
            </box>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_sure" title="更换" w={260} h={88} self="center" />
        </column>
    </com>
);
