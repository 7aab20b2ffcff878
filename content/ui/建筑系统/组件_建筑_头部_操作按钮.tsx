const ICONS = {
    研究所: 'icon:microscope',
    商店: 'icon:shopping-cart',
    锻造所: 'icon:anvil-impact',
    建筑中心: 'icon:hammer-nails',
    市政厅: 'icon:team-idea',
    兵种科技: 'icon:bolter-gun',
} as const;
const [first, ...others] = Object.entries(ICONS);

/** The button above a building, for its main use. */
export default (
    <button w={88} h={88} pages={{ 类型: Object.keys(ICONS), 特效: ['无', '有'], 红点: ['无', '有'] }}>
        <image src="ui://公用皮肤/glow" tint="amber" at={[-22, -22]} w={132} h={132} when="特效=有" keep />
        <box at={[0, 0]} w={88} h={88} bg="btn-round" align="center" justify="center">
            <image
                src={first![1]}
                w={54}
                h={54}
                tint="gold"
                on={others.map(([type, src]) => [`类型=${type}`, { src }])}
            />
        </box>
        <use of="ui://公用0组件/组件_红点" name="组件_红点" at={[62, -2]} when="红点=有" keep />
    </button>
);
