// The player's home on the small map.
export default (
    <com
        w={0}
        h={0}
        opaque={false}
        motions={{ t0: [{ of: 'ring', at: 0, ms: 900, scale: [0.4, 1.6], alpha: [1, 0], ease: 'quadOut' }] }}
    >
        <image name="ring" src="ui://公用皮肤/glow" at={[-40, -40]} w={80} h={80} pivot={[0.5, 0.5]} />
        <image src="icon:castle" at={[-16, -16]} w={32} h={32} tint="gold" />
    </com>
);
