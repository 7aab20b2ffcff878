// As somebody enters: there is still something to choose.
export default (
    <com w={620} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="自选豪礼" self="stretch" />
        <column pad={[26, 30, 32, 30]} gap={24} align="center">
            <loader src="ui://活动_自选豪礼/自选豪礼" w={560} h={200} fit="cover" focus={[0.9, 0.85]} />
            <text name="文本_数量" size={28} rich>
                {'还有[color=#ffd76e]{count}[/color]份豪礼等你挑选'}
            </text>
            <row gap={30}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_取消" title="稍后" w={200} />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_前往" title="前往" w={200} />
            </row>
        </column>
    </com>
);
