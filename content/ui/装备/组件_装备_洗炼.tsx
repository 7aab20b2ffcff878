// Gives a piece other values, which wait beside the old ones until the player has chosen.
export default (
    <com w={702} h={880} pages={{ 手机: ['竖', '横'], 状态: ['可洗炼', '待保存', '不可'] }}>
        <column bg="panel" pad={[22, 22, 24, 22]} gap={16} grow={1}>
            <text name="text_name" size={28} rich outline align="center" self="stretch">
                陨铁重锤
            </text>
            {/* It is to be seen among the others as well, where they stand beside this. */}
            <column gap={8} align="center" when="手机=竖">
                <use of="ui://公用0组件/组件_公用_装备" name="com_equip1" />
                <use of="ui://英雄新/组件_装备_星级" name="com_star1" />
            </column>
            <row pad={[0, 18, 0, 18]} justify="between" when="状态=可洗炼|待保存">
                <text size={24} color="dim">
                    现在的属性
                </text>
                <text size={24} color="dim">
                    洗炼之后
                </text>
            </row>
            <list name="list" item="ui://装备/组件_装备_洗炼_行" gap={10} grow={1} when="状态=可洗炼|待保存" />
            <box grow={1} justify="center" align="center" when="状态=不可">
                <use of="ui://公用0组件/组件_空状态" title="橙色和红色装备可以洗炼" />
            </box>
            <text size={24} color="dim" self="center" when="手机=竖 & 状态=可洗炼|待保存">
                锁定的属性不会改变；新属性由你决定是否保留
            </text>
            <use of="ui://公用0组件/组件_公用_物品" name="com_cost" self="center" when="状态=可洗炼|待保存" />
            <row gap={24} justify="center" when="状态=可洗炼|待保存">
                <use of="ui://公用0组件/按钮_公用_灰_大" name="btn_giveUp" title="放弃" w={200} when="状态=待保存" />
                <use of="ui://公用0组件/按钮_公用_蓝_大" name="btn_refine" title="洗炼" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_save" title="保存" w={200} when="状态=待保存" />
            </row>
        </column>
        <box h={20} />
    </com>
);
