// A step has just been taken.
export default (
    <com
        w={132}
        h={132}
        opaque={false}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 120, alpha: [0, 1], scale: [0.4, 1.1] },
                { of: 'light', at: 120, ms: 380, alpha: [1, 0], scale: [1.1, 1.5], ease: 'cubicOut' },
            ],
        }}
    >
        <image name="light" src="ui://公用皮肤/glow" at={[0, 0]} w={132} h={132} alpha={0} pivot={[0.5, 0.5]} />
    </com>
);
