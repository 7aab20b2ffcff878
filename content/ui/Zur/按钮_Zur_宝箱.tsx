// A box that points open.
export default (
    <button w={104} h={140} pages={{ 状态: ['未达成', '可领取', '已领取'] }}>
        <image src="ui://公用皮肤/glow" left={-8} right={-8} top={-8} h={112} when="状态=可领取" />
        <loader
            name="icon"
            src="ui://Zur/宝箱_1"
            at={[10, 4]}
            w={84}
            h={84}
            on={[['状态=已领取', { grayed: true, alpha: 0.5 }]]}
        />
        <text name="title" size={24} color="gold" align="center" outline left={0} right={0} top={112}>
            50
        </text>
        <use of="ui://公用0组件/组件_红点" name="组件_红点" right={2} top={0} touchable={false} when="状态=可领取" />
    </button>
);
