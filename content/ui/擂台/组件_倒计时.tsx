// What the owner of a ring gets every minute, and how long until then.
export default (
    <com
        w={88}
        h={104}
        opaque
        motions={{
            t0: [
                { of: 'chest', at: 0, ms: 140, scale: [1, 1.3], ease: 'quadOut' },
                { of: 'chest', at: 140, ms: 260, scale: [1.3, 1], ease: 'cubicOut' },
                { of: 'gain', at: 0, ms: 900, y: [0, -44], ease: 'cubicOut' },
                { of: 'gain', at: 0, ms: 300, alpha: [0, 1] },
                { of: 'gain', at: 600, ms: 300, alpha: [1, 0] },
            ],
        }}
    >
        <image name="chest" src="icon:locked-chest" at={[14, 8]} w={60} h={60} tint="gold" pivot={[0.5, 0.5]} />
        <image name="gain" src="icon:laurels-trophy" at={[26, 14]} w={36} h={36} tint="紫" alpha={0} />
        <text name="title" size={24} outline align="center" left={-6} right={-6} top={72}>
            00:42
        </text>
    </com>
);
