// Stands over whatever is in danger.
export default (
    <com
        w={160}
        h={160}
        opaque={false}
        motions={{
            t0: [
                { of: 'sign', at: 0, ms: 500, scale: [0.9, 1.1], ease: 'quadOut' },
                { of: 'sign', at: 500, ms: 500, scale: [1.1, 0.9], ease: 'linear' },
            ],
        }}
    >
        <image src="ui://公用皮肤/glow" at={[0, 0]} w={160} h={160} alpha={0.7} />
        <image name="sign" src="icon:hazard-sign" at={[30, 30]} w={100} h={100} tint="red" pivot={[0.5, 0.5]} />
    </com>
);
