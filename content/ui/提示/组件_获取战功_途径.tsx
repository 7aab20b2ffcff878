/** One way to combat merit. */
export default (
    <com w={592} h={134} bg="inset" dir="row" pad={[0, 16, 0, 20]} gap={16} align="center">
        <column grow={1} gap={8}>
            <text name="文本_名字" size={28} color="gold" self="stretch">
                攻打城池
            </text>
            <text name="文本_说明" size={24} color="dim" wrap self="stretch">
                按击败的兵力获得战功，20点到22点翻倍
            </text>
        </column>
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_goto" title="前往" />
    </com>
);
