const STEP = 700;

// At the bottom of the window, as long as a screen goes on below it.
export default (
    <com
        w={120}
        h={52}
        opaque={false}
        motions={{
            t0: [
                { of: 'arrow', at: 0, ms: STEP, y: [0, 8], ease: 'quadOut' },
                { of: 'arrow', at: STEP, ms: STEP, y: [8, 0] },
            ],
        }}
    >
        <image src="ui://公用皮肤/pill" at={[0, 4]} w={120} h={44} />
        <image
            name="arrow"
            src="ui://公用0组件/符号_右"
            at={[42, 4]}
            w={36}
            h={36}
            pivot={[0.5, 0.5]}
            rotation={90}
            tint="gold"
        />
    </com>
);
