/** A section is won: the next ones are on their way already, so it is said in passing. */
export default (
    <com
        w={750}
        h={300}
        opaque={false}
        motions={{
            t0: [
                { of: '光芒', at: 60, ms: 460, scale: [0.3, 1], alpha: [0, 1], ease: 'quintOut' },
                { of: '光芒', at: 0, ms: 1200, rotation: [0, 24] },
                { of: '标题', at: 0, ms: 220, scale: [2.6, 1], alpha: [0, 1], ease: 'cubicOut' },
                { of: '标题', at: 940, ms: 240, alpha: [1, 0], y: [0, -30] },
                { of: '光芒', at: 900, ms: 240, alpha: [1, 0] },
            ],
        }}
    >
        <image name="光芒" src="ui://战斗/光芒" at={[175, -50]} w={400} h={400} pivot={[0.5, 0.5]} alpha={0} />
        <image name="标题" src="ui://战斗PVE/守住了" at={[210, 90]} pivot={[0.5, 0.5]} alpha={0} />
    </com>
);
