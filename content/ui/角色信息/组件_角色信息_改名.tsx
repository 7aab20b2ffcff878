// A new name, and what it costs.
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="修改名字" self="stretch" />
        <column pad={[34, 44, 34, 44]} gap={24} align="center">
            <box bg="field" pad={[0, 18, 0, 18]} h={72} justify="center" self="stretch">
                <input name="input" size={28} h={56} prompt="请输入新的名字" self="stretch" />
            </box>
            <row gap={8} align="center">
                <text size={24} color="dim">
                    花费
                </text>
                <image src="ui://公用0/图标_钻石" w={34} h={34} />
                <text name="text_diamond" size={24}>
                    200
                </text>
            </row>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_sure" title="修改" w={260} h={88} />
        </column>
    </com>
);
