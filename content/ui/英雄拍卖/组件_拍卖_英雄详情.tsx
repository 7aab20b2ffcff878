// What the awakening brings to the hero who is up for auction.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="觉醒英雄" self="stretch" />
        <row pad={[26, 32, 30, 32]} gap={24} align="start">
            <use of="ui://公用0组件/组件_英雄卡牌" name="hero" />
            <column gap={14} w={400}>
                <text size={24} color="amber">
                    觉醒后获得
                </text>
                <text name="text_talents" size={24} wrap w={400} lineGap={8}>
                    伤害+5%
                </text>
                <use of="ui://公用0组件/按钮_公用_蓝" name="btn_info" title="查看英雄" w={200} />
            </column>
        </row>
    </com>
);
