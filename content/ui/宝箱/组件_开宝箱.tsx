import type { Step } from '#platform/ui/packed';

const OPENS = 1860;
const MIDDLE = [375, 330] as const;
const SPARKS = 14;

/** A box shakes, bursts open, and lets out light. */
export default (
    <com
        w={750}
        h={620}
        opaque={false}
        motions={{
            t0: [
                { of: '组件_宝箱', at: 0, ms: 0, play: 1 },
                { of: '光', at: 200, ms: OPENS - 200, alpha: [0, 0.5], scale: [0.3, 0.7] },
                { of: '光', at: OPENS, ms: 260, alpha: [0.5, 1], scale: [0.7, 1.5], ease: 'quintOut' },
                { of: '光', at: OPENS, ms: 1640, rotation: [0, 50] },
                { of: '光', at: 3000, ms: 500, alpha: [1, 0] },
                ...Array.from({ length: SPARKS }, (_, i): Step[] => {
                    const angle = (-0.08 - (i / (SPARKS - 1)) * 0.84) * Math.PI;
                    const far = 240 + (i % 4) * 60;
                    const at = OPENS + 30 + (i % 5) * 40;
                    return [
                        { of: `星${i}`, at, ms: 60, alpha: [0, 1] },
                        {
                            of: `星${i}`,
                            at,
                            ms: 1100,
                            x: [0, Math.cos(angle) * far],
                            y: [0, Math.sin(angle) * far],
                            rotation: [0, 200],
                            ease: 'cubicOut',
                        },
                        { of: `星${i}`, at: at + 700, ms: 400, alpha: [1, 0] },
                    ];
                }).flat(),
            ],
            t1: [
                { of: '组件_宝箱', at: 0, ms: 0, play: 1, motion: 't1' },
                { of: '光', at: 0, ms: 0, alpha: [0, 0] },
                ...Array.from({ length: SPARKS }, (_, i): Step => ({ of: `星${i}`, at: 0, ms: 0, alpha: [0, 0] })),
            ],
        }}
    >
        <image src="ui://公用皮肤/glow" at={[75, 30]} w={600} h={590} tint="amber" alpha={0.5} />
        <image src="ui://宝箱/台" at={[55, 396]} />
        <image name="光" src="ui://宝箱/光" at={[MIDDLE[0] - 320, MIDDLE[1] - 320]} pivot={[0.5, 0.5]} alpha={0} />
        <use of="ui://宝箱/组件_宝箱" name="组件_宝箱" at={[205, 250]} pivot={[0.5, 1]} />
        {Array.from({ length: SPARKS }, (_, i) => (
            <image
                name={`星${i}`}
                src="icon:star-formation"
                w={34}
                h={34}
                tint={i % 2 ? 'gold' : 'white'}
                at={[MIDDLE[0] - 17, MIDDLE[1] - 17]}
                pivot={[0.5, 0.5]}
                alpha={0}
            />
        ))}
    </com>
);
