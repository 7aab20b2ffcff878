// Something rare, for points.
export default (
    <com
        w={304}
        h={178}
        bg="inset"
        dir="row"
        pad={[0, 12, 0, 14]}
        gap={12}
        align="center"
        pages={{ 次数: ['有', '无'] }}
    >
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item" />
        <column grow={1} gap={4} align="center">
            <text name="name" size={24} color="gold" align="center" self="stretch">
                王者宝箱
            </text>
            <text name="lb_Times" size={24} color="dim">
                {'{num}/{total}'}
            </text>
            <text name="price" size={24} color="amber">
                {'{num}积分'}
            </text>
            <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_buy" title="兑换" when="次数=有" />
            <text size={24} color="dim" when="次数=无">
                已兑完
            </text>
        </column>
    </com>
);
