// Items that give gold, when there is too little of it.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="钞票不足" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={16}>
            <row justify="center" align="center" gap={8}>
                <text size={28}>还差</text>
                <image src="ui://公用0/图标_美元" w={40} h={40} />
                <text name="text_missing" size={36} color="red" outline>
                    115.7K
                </text>
            </row>
            <use of="ui://公用0组件/进度条_公用_黄" name="bar" title="12.8K/128.5K" self="stretch" />
            <text name="text_income" size={24} color="dim" self="center">
                全城每秒进账640，12分钟后就够了
            </text>
            <list name="list" item="ui://建筑系统/组件_钞票不足_行" gap={10} h={356} />
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_use" title="批量使用" w={260} self="center" />
        </column>
    </com>
);
