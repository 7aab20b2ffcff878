/** Items that bring marching teams to their cities sooner. */
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="行军加速" self="stretch" />
        <column pad={[16, 24, 24, 24]} gap={14}>
            <text size={24} color="dim" when="列表=有">
                点选要加速的队列
            </text>
            <list name="list" item="ui://战斗编队/组件_行军加速_队伍" gap={8} h={488} push when="列表=有" />
            <box h={230} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="没有队伍在路上" />
            </box>
            <list name="list_item" item="ui://战斗编队/组件_行军加速_道具" gap={10} h={266} self="stretch" />
        </column>
    </com>
);
