// What an awakening brings a hero.
export default (
    <com w={702} bg="dialog" pages={{ 道具: ['不足', '足够'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="英雄觉醒" self="stretch" />
        <column pad={[22, 28, 30, 28]} gap={18} align="center">
            <row gap={26} align="center">
                <use of="ui://公用0组件/组件_英雄卡牌" name="组件_卡牌1" touchable={false} />
                <image src="ui://公用0组件/符号_右" w={56} h={56} tint="gold" />
                <use of="ui://公用0组件/组件_英雄卡牌" name="组件_卡牌2" touchable={false} />
            </row>
            <row gap={10} align="center">
                <image src="icon:swords-emblem" w={30} h={30} tint="amber" />
                <text name="text_power" size={24}>
                    128500
                </text>
            </row>
            <use of="ui://公用0组件/组件_小标题" title="觉醒后获得" self="stretch" />
            <list name="list" item="ui://英雄新/组件_英雄_觉醒_行" gap={8} w={644} h={150} />
            <list name="list_consume" item="ui://英雄新/组件_英雄_消耗" dir="row" gap={10} w={136} h={126} />
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_觉醒" title="觉醒" when="道具=足够" />
            <use of="ui://公用0组件/按钮_公用_蓝_大" name="按钮_获取" title="获取途径" when="道具=不足" />
        </column>
    </com>
);
