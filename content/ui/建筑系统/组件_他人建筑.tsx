// The buildings in another player's city.
export default (
    <com w={660} bg="dialog" pages={{ 列表: ['有', '无'], 城主: ['别人', '自己'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[20, 28, 28, 28]} gap={12}>
            <text size={24} color="dim" self="center" when="城主=别人 & 列表=有">
                不含城主的科技和阵营加成
            </text>
            <list name="list" item="ui://建筑系统/组件_建筑_行" gap={10} h={866} when="列表=有" push />
            <box h={280} justify="center" align="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="这座城里还没有能赚钱的建筑" />
            </box>
        </column>
    </com>
);
