// More purchases for today.
export default (
    <com w={620} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="增加购买次数" self="stretch" />
        <column pad={[36, 30, 32, 30]} gap={22} align="center">
            <text name="文本_增加次数" size={28} rich>
                {'今天再买[color=#ffd76e]{time}[/color]次'}
            </text>
            <row gap={10} align="center">
                <loader name="icon" src="ui://公用0/图标_钻石" w={44} h={44} />
                <text name="文本_消耗数量" size={36} color="gold" outline>
                    50
                </text>
            </row>
            <text name="文本_剩余次数" size={24} color="dim">
                {'今天还能增加{time}回'}
            </text>
            <row gap={30}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_取消" title="取消" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_确定" title="确定" w={200} />
            </row>
        </column>
    </com>
);
