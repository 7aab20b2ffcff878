// A milestone on the path.
export default (
    <button w={220} h={150} pages={{ 状态: ['未达成', '可领取', '已领取'] }} gap={4} align="center" justify="center">
        <image src="ui://公用皮肤/glow" at={[40, -6]} w={140} h={130} when="状态=可领取" />
        <use
            of="ui://公用0组件/组件_公用_物品_小"
            name="com_item"
            touchable={false}
            on={[['状态=已领取', { alpha: 0.4 }]]}
        />
        <row bg="pill" pad={[0, 14, 0, 14]}>
            <text name="title" size={24} color="gold" align="center" outline>
                1500
            </text>
        </row>
    </button>
);
