// For developers.
export default (
    <com w={700} h={1100} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="GM" self="stretch" />
        <column pad={[16, 20, 20, 20]} gap={14} grow={1}>
            <row gap={12} align="center">
                <box bg="field" pad={[0, 14, 0, 14]} h={64} grow={1} justify="center">
                    <input name="文本_GM" size={24} h={44} self="stretch" prompt="add 7 10000" />
                </box>
                <use of="ui://公用0组件/按钮_公用_黄_小" name="按钮_确定" title="发送" h={64} />
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_缓存池" title="缓存池" h={64} />
            </row>
            <list name="list" item="ui://GM/组件_GM_行" gap={6} grow={1} />
        </column>
    </com>
);
