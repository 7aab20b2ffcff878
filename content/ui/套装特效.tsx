import { ring } from '#content/art/battle/ground';
import { column } from '#content/art/battle/light';
import type { Step } from '#platform/ui/packed';
import type { Color } from '#tools/ui/markup';
import type { Sources } from '#tools/ui/readSources';

/** By suit, from the first on. */
const SUITS: Color[] = ['gold', 'cyan', 'red'];
const [BEAT, WAVE] = [1100, 1600];
const WAVES: Step[] = [
    { of: 'wave', at: 0, ms: WAVE, scale: [0.8, 1.6], ease: 'quadOut' },
    { of: 'wave', at: 0, ms: WAVE, alpha: [0.9, 0] },
];

/** Under whoever wears three pieces: his ring shines brighter and breathes. With all five, waves run out of it. */
const Ground = ({ tint, isWhole }: { tint: Color; isWhole: boolean }) => (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'ring', at: 0, ms: BEAT, alpha: [0.7, 1], ease: 'linear' },
                { of: 'ring', at: BEAT, ms: BEAT, alpha: [1, 0.7], ease: 'linear' },
                ...(isWhole ? WAVES : []),
            ],
        }}
    >
        <image
            name="glow"
            src="ui://套装特效/光圈"
            tint={tint}
            at={[-70, -36]}
            scale={1.3}
            pivot={[0.5, 0.5]}
            alpha={0.5}
        />
        <image name="ring" src="ui://套装特效/光圈" tint={tint} at={[-70, -36]} pivot={[0.5, 0.5]} />
        {isWhole && (
            <image name="wave" src="ui://套装特效/光圈" tint={tint} at={[-70, -36]} pivot={[0.5, 0.5]} alpha={0} />
        )}
    </com>
);

/** Light that rises around whoever wears a whole suit. */
const Air = ({ tint }: { tint: Color }) => (
    <com
        w={0}
        h={0}
        motions={{
            t0: [
                { of: 'light', at: 0, ms: BEAT, alpha: [0.2, 0.5], ease: 'linear' },
                { of: 'light', at: BEAT, ms: BEAT, alpha: [0.5, 0.2], ease: 'linear' },
            ],
        }}
    >
        <image name="light" src="ui://套装特效/光柱" tint={tint} at={[-60, -214]} alpha={0.2} />
    </com>
);

const layouts = new Map(
    SUITS.flatMap((tint, i) => [
        [`组件_套装${i + 1}_3件`, <Ground tint={tint} isWhole={false} />] as const,
        [`组件_套装${i + 1}_5件`, <Ground tint={tint} isWhole />] as const,
        [`组件_套装${i + 1}_5件_上`, <Air tint={tint} />] as const,
    ]),
);

/** How suits glow around the heroes who wear them. Components stand around the point where the feet are. */
export default [['套装特效', { pictures: { 光圈: ring, 光柱: column('#ffffff') }, layouts }]] satisfies [
    string,
    Sources,
][];
