// The headline over a result: it falls into place, and the light behind it opens.
export default (
    <com
        w={600}
        h={120}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: 420, scale: [0.3, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: 'icon', at: 0, ms: 260, scale: [1.7, 1], alpha: [0, 1], ease: 'cubicOut' },
            ],
        }}
    >
        <image name="light" src="ui://公用皮肤/banner-win" at={[0, 12]} w={600} h={96} pivot={[0.5, 0.5]} />
        <loader name="icon" at={[60, 16]} w={480} h={88} pivot={[0.5, 0.5]} />
    </com>
);
