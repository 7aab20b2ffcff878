// Its tip touches the point at which it stands.
export default (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'ring', at: 0, ms: 800, scale: [0.4, 1.3], alpha: [0.9, 0], ease: 'quadOut' },
                { of: 'hand', at: 0, ms: 400, x: [14, 0], y: [16, 0], ease: 'quadOut' },
                { of: 'hand', at: 400, ms: 400, x: [0, 14], y: [0, 16], ease: 'quadOut' },
            ],
        }}
    >
        <image name="ring" src="ui://公用皮肤/glow" at={[-60, -60]} w={120} h={120} pivot={[0.5, 0.5]} />
        <image name="hand" src="icon:pointing" at={[-8, -4]} w={96} h={96} rotation={40} pivot={[0, 0]} />
    </com>
);
