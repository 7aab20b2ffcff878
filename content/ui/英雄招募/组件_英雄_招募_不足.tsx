// Tickets are short: the price may be paid instead.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="招募令不足" self="stretch" />
        <column pad={[36, 44, 32, 44]} gap={22} align="center">
            <text name="text_tip" size={24} rich wrap w={500} align="center">
                {'{zhaomutype}不足（{text_has}/{text_need}）'}
            </text>
            <row gap={10} align="center">
                <text size={28}>花费</text>
                <loader name="icon" src="ui://公用0/图标_钻石" w={36} h={36} />
                <text name="text_need" size={28} color="gold">
                    400
                </text>
                <text size={28}>招募一次？</text>
            </row>
            <row gap={10} align="center">
                <use of="ui://公用0组件/按钮_勾选" name="按钮_勾选" />
                <text size={24} color="text">
                    本次登录不再提示
                </text>
            </row>
            <row gap={44}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_cancel" title="取消" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="确定" w={200} />
            </row>
        </column>
    </com>
);
