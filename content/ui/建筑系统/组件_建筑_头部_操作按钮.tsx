const ICONS = {
    研究所: 'icon:microscope',
    商店: 'icon:shopping-cart',
    锻造所: 'icon:anvil-impact',
    建筑中心: 'icon:hammer-nails',
    市政厅: 'icon:team-idea',
    兵种科技: 'icon:bolter-gun',
} as const;
const [first, ...others] = Object.entries(ICONS);

/** The button beside a building's name, for its main use. */
export default (
    <button w={88} h={88} pages={{ 类型: Object.keys(ICONS), 特效: ['无', '有'], 红点: ['无', '有'] }}>
        <image src="ui://公用皮肤/glow" tint="amber" at={[4, 4]} w={80} h={80} alpha={0.6} when="特效=有" keep />
        <box at={[19, 19]} w={50} h={50} bg="glass" align="center" justify="center">
            <image
                src={first![1]}
                w={32}
                h={32}
                tint="gold"
                on={others.map(([type, src]) => [`类型=${type}`, { src }])}
            />
        </box>
        <image src="ui://公用皮肤/dot" at={[54, 14]} w={22} h={22} when="红点=有" keep />
    </button>
);
