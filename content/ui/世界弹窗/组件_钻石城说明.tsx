/** What it brings to take a city that yields diamonds. */
export default (
    <com w={600} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="钻石城" self="stretch" />
        <column pad={[28, 32, 32, 32]} gap={18} align="center">
            <row gap={16} align="center" self="stretch">
                <image src="ui://公用0/图标_钻石" w={72} h={72} />
                <text name="text_hour" size={24} rich wrap grow={1}>
                    {'占领后，全阵营每人每小时可领取[color=#ffd76e]{hour}[/color]钻石，最多累积{max}小时。'}
                </text>
            </row>
            <text name="text_first" size={24} rich wrap self="stretch">
                {'首次占领再为阵营金库带来[color=#ffd76e]{first}[/color]钻石。'}
            </text>
            <box bg="inset" self="stretch" h={64} justify="center" align="center">
                <text name="text_time" size={24} color="amber">
                    {'每天 {time} 开放争夺'}
                </text>
            </box>
            <use of="ui://公用0组件/按钮_公用_黄" name="btn_ok" title="知道了" w={200} />
        </column>
    </com>
);
