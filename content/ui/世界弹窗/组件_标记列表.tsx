/** All cities over which the force has written something. */
export default (
    <com w={660} h={820} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="城池标记" self="stretch" />
        <column grow={1} pad={[18, 24, 24, 24]}>
            <list name="list" item="ui://世界弹窗/组件_标记列表_行" gap={8} grow={1} />
        </column>
        <use of="ui://公用0组件/组件_空状态" title="还没有标记任何城池" at={[130, 330]} when="列表=无" />
    </com>
);
