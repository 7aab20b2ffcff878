// Rare goods for the points of draws.
export default (
    <com w={680} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1306 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="珍奇商店" self="stretch" />
        <column pad={[16, 30, 28, 30]} gap={12} align="center">
            <text name="文本_积分" size={24} rich>
                {'积分 [color=#ffd76e]{num}[/color]，用不完也不作废'}
            </text>
            <list
                name="list"
                item="ui://活动_末世珍宝/组件_珍奇商店_商品"
                dir="wrap"
                gap={10}
                columnGap={10}
                self="stretch"
                h={744}
                on={[['手机=横', { h: 368 }]]}
            />
        </column>
    </com>
);
