// Its tip touches the place at which it stands.
export default (
    <com
        w={0}
        h={0}
        opaque={false}
        motions={{
            t0: [
                { of: 'arrow', at: 0, ms: 400, y: [0, -24], ease: 'quadOut' },
                { of: 'arrow', at: 400, ms: 400, y: [-24, 0], ease: 'linear' },
            ],
        }}
    >
        <image name="arrow" src="icon:plain-arrow" at={[-50, -100]} w={100} h={100} tint="gold" />
    </com>
);
