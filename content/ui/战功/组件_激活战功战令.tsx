/** How far the player is from the second row of rewards, and what it brings. */
export default (
    <com w={660} bg="dialog">
        <row w={660} h={72} bg="dialog-head" pad={[0, 12, 4, 28]} gap={12} align="center">
            <text size={32} grow={1} outline>
                战功双份奖励
            </text>
            <use of="ui://公用0组件/按钮_关闭" name="按钮_关闭" />
        </row>
        <column pad={[16, 28, 28, 28]} gap={18} align="center">
            <box w={604} h={190}>
                <loader src="ui://战功/激活" left={0} right={0} top={0} bottom={0} fit="cover" />
                <column at={[24, 28]} w={370} gap={12}>
                    <text size={28} color="gold" outline self="stretch" wrap>
                        激活立得980钻石
                    </text>
                    <text size={24} outline self="stretch" wrap>
                        三十个刻度，每个再加100钻石
                    </text>
                </column>
            </box>
            <list name="list" item="ui://公用0组件/组件_公用_物品_名称_小" dir="row" gap={24} w={220} h={130} />
            <column gap={8} align="center" w={604}>
                <text size={24} color="dim" align="center" self="stretch">
                    累计充值
                </text>
                <use of="ui://Zur/进度条_Zur" name="组件_进度条" w={480} />
                <text name="文本_进度" size={24} color="gold" align="center" self="stretch">
                    0/98
                </text>
            </column>
            <use of="ui://战功/按钮_战功_充值" name="按钮_充值" />
        </column>
    </com>
);
