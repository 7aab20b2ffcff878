/** The capital between its wars: whose it is, and what that brings. */
export default (
    <com w={660} h={690} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="首府" self="stretch" />
        <column pad={[16, 28, 24, 28]} gap={14} grow={1}>
            <use of="ui://公用0组件/组件_分页列表" name="com_tabs" w={604} />
            <box name="节点_分页" grow={1} self="stretch" />
        </column>
    </com>
);
