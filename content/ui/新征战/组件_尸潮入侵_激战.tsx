// A run is going on.
export default (
    <com
        w={160}
        h={160}
        opaque={false}
        motions={{
            t0: [
                { of: 'ring', at: 0, ms: 900, scale: [0.5, 1.25], alpha: [0.9, 0], ease: 'quadOut' },
                { of: 'swords', at: 0, ms: 150, scale: [1, 1.16] },
                { of: 'swords', at: 150, ms: 450, scale: [1.16, 1], ease: 'quadOut' },
            ],
        }}
    >
        <image name="ring" src="ui://公用皮肤/glow" at={[0, 0]} w={160} h={160} pivot={[0.5, 0.5]} />
        <image name="swords" src="icon:crossed-swords" at={[40, 40]} w={80} h={80} tint="amber" pivot={[0.5, 0.5]} />
    </com>
);
