// The building on a lot, and those that could stand there instead.
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="更换建筑" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={12}>
            <text size={24} color="dim">
                当前建筑
            </text>
            <use of="ui://建筑系统/组件_建筑_行" name="com_current" />
            <text size={24} color="dim">
                可以换成
            </text>
            <list name="list" item="ui://建筑系统/组件_建筑_行" gap={10} h={720} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="没有别的同类建筑" />
            </box>
        </column>
    </com>
);
