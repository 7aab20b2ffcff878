/** The player's heroes, to be sent to a rally. */
export default (
    <com w={660} bg="dialog" align="center" pages={{ 宝箱: ['有空位', '已满'], 列表: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="加入集结" />
        <column pad={[18, 28, 28, 28]} gap={14} align="center">
            <text name="text_hint" size={24} rich align="center" self="stretch">
                {'最多派出{max}名战力高于[color=#ffd76e]{power}[/color]的英雄'}
            </text>
            <list name="list_player" item="ui://阵营/组件_阵营_加入集结_行" gap={6} w={604} h={680} when="列表=有" />
            <box h={280} justify="center" when="列表=无">
                <use of="ui://公用0组件/组件_空状态" title="还没有英雄，先去休眠仓唤醒一位" />
            </box>
            <text size={24} color="amber" align="center" self="stretch" when="宝箱=已满">
                宝箱已满，这次获胜不会得到新的宝箱
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_sure" title="出发" w={260} when="列表=有" />
        </column>
    </com>
);
