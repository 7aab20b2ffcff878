/** All cities over which the force has written something. */
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="城池标记" self="stretch" />
        <column pad={[18, 24, 24, 24]}>
            <list name="list" item="ui://世界弹窗/组件_标记列表_行" gap={8} h={776} push when="列表=有" />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有标记任何城池" />
            </box>
        </column>
    </com>
);
