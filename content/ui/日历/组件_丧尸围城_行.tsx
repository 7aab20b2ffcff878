// A city that zombies besiege, or will.
export default (
    <com w={600} h={92} bg="inset" dir="row" pad={[0, 16, 0, 20]} gap={14} align="center">
        <use of="ui://公用0组件/组件_阵营标志_微" name="com_force" />
        <column grow={1} gap={4}>
            <text name="文本_城池" size={28} color="gold" self="stretch">
                白石镇
            </text>
            <text name="文本_状态" size={24} color="dim" self="stretch">
                城外还剩3队丧尸
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_goto" title="前往" />
    </com>
);
