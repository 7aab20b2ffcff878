// What lies in a kind of box, and how often.
export default (
    <com w={660} h={960} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" self="stretch" />
        <column pad={[16, 22, 26, 22]} gap={12} grow={1}>
            <text size={24} color="dim" self="center">
                每个宝箱开出以下一种
            </text>
            <list name="list" item="ui://战斗PVE/组件_PVE_宝箱_详情_行" gap={8} grow={1} />
        </column>
    </com>
);
