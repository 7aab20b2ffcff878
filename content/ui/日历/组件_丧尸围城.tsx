// Which cities the zombies besiege today.
export default (
    <com w={660} bg="dialog" align="center" pages={{ 状态: ['预告', '进行中'], 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="丧尸围城" self="stretch" />
        <column pad={[16, 24, 28, 24]} gap={16} align="center">
            <box w={612} h={270}>
                <loader src="file:阵营_丧尸" left={0} right={0} top={0} bottom={0} fit="cover" />
                <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={0} h={110} />
                <text
                    name="文本_时间"
                    size={28}
                    rich
                    outline
                    align="center"
                    left={0}
                    right={0}
                    bottom={14}
                    when="状态=预告"
                >
                    {'[color=#ffd76e]{time}[/color]后到达'}
                </text>
                <text
                    name="文本_剩余"
                    size={28}
                    rich
                    outline
                    align="center"
                    left={0}
                    right={0}
                    bottom={14}
                    when="状态=进行中"
                >
                    {'正在围城，[color=#ffd76e]{time}[/color]后散去'}
                </text>
            </box>
            <text size={24} wrap align="center" w={600}>
                派英雄进城清剿丧尸，每清一座都有战功。本阵营的城排在前面。
            </text>
            <list name="list" item="ui://日历/组件_丧尸围城_行" gap={8} h={592} w={600} when="列表=有" push />
            <text size={24} color="dim" wrap align="center" w={600} when="列表=无">
                斥候还没回来。开战当天，这里会报上是哪几座城。
            </text>
        </column>
    </com>
);
