import { Halves, Side } from './_operation';

// Gives a piece other values, which wait beside the old ones until the player has chosen.
export default (
    <Halves
        pages={{ 状态: ['可洗炼', '待保存', '不可'] }}
        piece={[
            <text name="text_name" size={28} rich outline align="center" self="stretch">
                陨铁重锤
            </text>,
            <row justify="center" align="center" grow={1} self="stretch">
                <Side at={1} />
            </row>,
            <text size={24} color="dim" self="center" when="状态=可洗炼|待保存">
                锁定的属性不会改变；新属性由你决定是否保留
            </text>,
        ]}
    >
        <row pad={[0, 18, 0, 18]} justify="between" self="stretch" when="状态=可洗炼|待保存">
            <text size={24} color="dim">
                现在的属性
            </text>
            <text size={24} color="dim">
                洗炼之后
            </text>
        </row>
        <list name="list" item="ui://装备/组件_装备_洗炼_行" gap={8} h={328} self="stretch" when="状态=可洗炼|待保存" />
        <box h={400} self="stretch" justify="center" align="center" when="状态=不可">
            <use of="ui://公用0组件/组件_空状态" title="橙色和红色装备可以洗炼" />
        </box>
        <row gap={24} justify="center" align="center" self="stretch" when="状态=可洗炼|待保存">
            <use of="ui://公用0组件/组件_公用_物品" name="com_cost" />
            <use of="ui://公用0组件/按钮_公用_灰_大" name="btn_giveUp" title="放弃" w={150} when="状态=待保存" />
            <use of="ui://公用0组件/按钮_公用_蓝_大" name="btn_refine" title="洗炼" w={150} />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_save" title="保存" w={150} when="状态=待保存" />
        </row>
    </Halves>
);
