// A bet on one of the last eight.
export default (
    <com w={620} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="押注冠军" self="stretch" />
        <column pad={[26, 30, 32, 30]} gap={24}>
            <row gap={22} align="center">
                <use of="ui://公用0组件/组件_玩家头像" name="com_item_player" />
                <column gap={10} grow={1}>
                    <text name="文本_名字" size={28} outline>
                        守塔的老周
                    </text>
                    <text size={24} color="dim" wrap self="stretch">
                        夺冠返还双倍钻石；每届只能押注一次
                    </text>
                </column>
            </row>
            <use of="ui://公用0组件/组件_数量" name="slider" self="stretch" />
            <use of="ui://公用0组件/按钮_公用_价格" name="btn_buy" title="押注" w={260} self="center" />
        </column>
    </com>
);
