// Buys items for the defence line.
export default (
    <com w={620} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="购买道具" self="stretch" />
        <column pad={[26, 30, 32, 30]} gap={24}>
            <row gap={20} align="center">
                <use of="ui://公用0组件/组件_公用_物品" name="com_item" />
                <column gap={8} grow={1}>
                    <text name="text_name" size={28} outline>
                        自动扳机
                    </text>
                    <text name="text_desc" size={24} color="dim" wrap self="stretch">
                        让机枪自己开火一段时间。
                    </text>
                </column>
            </row>
            <use of="ui://公用0组件/组件_数量" name="slider" self="stretch" />
            <use of="ui://公用0组件/按钮_公用_价格" name="btn_buy" title="购买" w={260} self="center" />
        </column>
    </com>
);
