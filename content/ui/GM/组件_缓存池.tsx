// For developers.
export default (
    <com w={700} h={1100} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="缓存池" self="stretch" />
        <column pad={[16, 20, 20, 20]} gap={14} grow={1}>
            <list name="list" item="ui://GM/组件_GM_行" gap={6} grow={1} />
            <use of="ui://公用0组件/按钮_公用_红" name="btn_clear" title="清空" self="center" />
        </column>
    </com>
);
