// Two swords that meet as long as there is fighting.
export default (
    <com
        w={64}
        h={64}
        opaque={false}
        motions={{
            t0: [
                { of: 'swords', at: 0, ms: 260, scale: [1, 1.25], ease: 'quadOut' },
                { of: 'swords', at: 260, ms: 260, scale: [1.25, 1], ease: 'quadOut' },
                { of: 'spark', at: 180, ms: 420, alpha: [0.9, 0], scale: [0.5, 1.4], ease: 'cubicOut' },
                { of: 'spark', at: 600, ms: 500, alpha: [0, 0] },
            ],
        }}
    >
        <image name="spark" src="ui://公用皮肤/glow" at={[-8, -8]} w={80} h={80} alpha={0} pivot={[0.5, 0.5]} />
        <image name="swords" src="icon:crossed-swords" at={[6, 6]} w={52} h={52} tint="amber" pivot={[0.5, 0.5]} />
    </com>
);
