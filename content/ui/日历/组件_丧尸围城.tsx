// Which cities the zombies besiege today.
export default (
    <com w={660} h={860} bg="dialog" align="center" pages={{ 状态: ['预告', '进行中'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="丧尸围城" self="stretch" />
        <column pad={[20, 30, 28, 30]} gap={14} grow={1} align="center">
            <text name="文本_时间" size={24} rich align="center" w={600} when="状态=预告">
                {'[color=#ffd76e]{time}[/color]后到达'}
            </text>
            <text name="文本_剩余" size={24} rich align="center" w={600} when="状态=进行中">
                {'正在围城，[color=#ffd76e]{time}[/color]后散去'}
            </text>
            <text size={24} color="dim" wrap align="center" w={600}>
                派英雄进城清剿丧尸，每清一座都有战功。本势力的城排在前面。
            </text>
            <list name="list" item="ui://日历/组件_丧尸围城_行" gap={8} grow={1} w={600} />
        </column>
    </com>
);
