import { WaitingHeroes } from '../建筑系统/_parts';

/** On a phone held sideways. */
const RIGHT: [['手机=横', object]] = [['手机=横', { right: 28, top: 20, bottom: 32, w: 604 }]];

// Heroes take a seat in the van, are out for a while, and come home with a story.
export default (
    <com
        w={660}
        h={980}
        bg="dialog"
        pages={{ 手机: ['竖', '横'], 状态: ['待命', '探险中', '归来'], 英雄: ['有', '无'] }}
        on={[['手机=横', { w: 1300, h: 660 }]]}
    >
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="荒野探险" self="stretch" />
        <column pad={[20, 28, 32, 28]} gap={16} grow={1} on={[['手机=横', { pad: [20, 668, 32, 28] }]]}>
            <row bg="title" h={52} pad={[0, 8, 0, 20]} align="center">
                <text name="text_times" size={24} color="gold" grow={1}>
                    {'今日还可探险 {left} 次'}
                </text>
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" />
            </row>
            <row bg="inset" h={250} gap={28} justify="center" align="center">
                <loader name="画面" fit="cover" left={3} right={3} top={3} bottom={3} />
                <use of="ui://荒野探险/组件_荒野探险_座位" name="item1" />
                <image src="icon:jeep" w={110} h={110} tint={0x15100d} />
                <use of="ui://荒野探险/组件_荒野探险_座位" name="item2" />
            </row>
            <text name="text_event" size={24} color="text" rich wrap self="stretch" h={62}>
                城外的路还通着。车在门口，油是满的。
            </text>
            <column on={RIGHT} grow={1} gap={14} when="状态=待命">
                <WaitingHeroes />
                <use of="ui://公用0组件/按钮_公用_黄" name="btn_go" title="出发" w={260} self="center" />
            </column>
            <column on={RIGHT} grow={1} justify="center" align="center" when="状态=探险中">
                <text name="text_time" size={28} color="gold">
                    {'{time} 后回城'}
                </text>
            </column>
            <column on={RIGHT} grow={1} justify="center" align="center" gap={28} when="状态=归来">
                <text size={28} color="gold">
                    英雄回来了
                </text>
                <use of="ui://公用0组件/按钮_公用_黄_大" name="btn_receive" title="清点收获" />
            </column>
        </column>
    </com>
);
