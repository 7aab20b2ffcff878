// A day of the auction: its hero, and his fragments that are sold until the next noon.
export default (
    <com
        w={666}
        h={150}
        bg="inset"
        dir="row"
        pad={[0, 16, 0, 14]}
        gap={12}
        align="center"
        pages={{ 状态: ['倒计时', '可购买', '已购买'], 开启状态: ['未开启', '开启', '已结束'], 唯一: ['否', '是'] }}
    >
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item1" />
        <column gap={6} grow={1}>
            <text name="name" size={28} rich>
                雪莉
            </text>
            <text name="time" size={24} color="dim">
                2027-01-02
            </text>
            <text name="countdown_time" size={24} color="amber" when="开启状态=开启 & 状态=倒计时">
                {'拍卖中 {time}'}
            </text>
            <text name="countdown_time_2" size={24} color="green" when="开启状态=开启 & 状态=可购买">
                {'可购买 {time}'}
            </text>
        </column>
        <use of="ui://公用0组件/组件_公用_物品_小" name="com_item2" when="唯一=否" />
        <column w={170} align="center" gap={4}>
            <row gap={6} align="center" when="唯一=否 & 状态=倒计时|可购买">
                <image src="ui://公用0/图标_钻石" w={28} h={28} />
                <text name="price" size={24}>
                    30000
                </text>
            </row>
            <use
                of="ui://公用0组件/按钮_公用_黄_小"
                name="btn_buy"
                title="购买"
                w={150}
                when="开启状态=未开启|开启 & 状态=倒计时|可购买"
            />
            <text size={24} color="green" when="状态=已购买">
                已购买
            </text>
            <text size={24} color="dim" when="开启状态=已结束 & 状态=倒计时|可购买">
                已结束
            </text>
        </column>
    </com>
);
