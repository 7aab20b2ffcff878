// Awakens the hero; it glows when that can be done.
export default (
    <button
        w={84}
        h={104}
        pages={{ 特效: ['无', '有'] }}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 700, alpha: [0.3, 1] },
                { of: 'light', at: 700, ms: 700, alpha: [1, 0.3] },
            ],
        }}
    >
        <image name="light" src="ui://公用皮肤/glow" at={[-18, -22]} w={120} h={120} when="特效=有" />
        <image src="ui://公用皮肤/btn-round" at={[4, 0]} w={76} h={76} />
        <image src="icon:sunrise" at={[20, 15]} w={44} h={44} tint="gold" />
        <text size={24} align="center" outline at={[-8, 74]} w={100}>
            觉醒
        </text>
    </button>
);
