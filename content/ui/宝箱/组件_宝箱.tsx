import { CHEST, CHESTS } from '#content/art/battle/chest';

const KINDS = Object.keys(CHESTS).map((_, i) => String(i + 1));
/** The lid lies over the upper edge of the box. */
const TOP = CHEST.lid - 14;

/** One of the five boxes, from the plainest to the best. */
export default (
    <com
        w={CHEST.width}
        h={TOP + CHEST.body}
        pages={{ 类型: KINDS }}
        motions={{
            t0: [
                ...Array.from({ length: 14 }, (_, i) => ({
                    at: i * 130,
                    ms: 65,
                    rotation: [i % 2 ? 1 + i * 0.3 : -1 - i * 0.3, i % 2 ? -1 - i * 0.3 : 1 + i * 0.3] as [
                        number,
                        number,
                    ],
                })),
                { at: 1820, ms: 60, rotation: [4, 0] },
                { of: 'lid', at: 1860, ms: 260, y: [0, -104], rotation: [0, -9], ease: 'quintOut' },
                { of: 'inside', at: 1860, ms: 90, alpha: [0, 1] },
                { at: 1860, ms: 120, scale: [1, 1.1], ease: 'quadOut' },
                { at: 1980, ms: 200, scale: [1.1, 1], ease: 'quadOut' },
            ],
            // Closed again.
            t1: [
                { of: 'lid', at: 0, ms: 0, y: [0, 0], rotation: [0, 0] },
                { of: 'inside', at: 0, ms: 0, alpha: [0, 0] },
                { at: 0, ms: 0, rotation: [0, 0], scale: [1, 1] },
            ],
        }}
    >
        <image name="inside" src="ui://宝箱/里" at={[0, TOP - 66]} alpha={0} />
        <loader
            name="icon"
            src="ui://宝箱/1"
            at={[0, TOP]}
            w={CHEST.width}
            h={CHEST.body}
            on={KINDS.slice(1).map((kind) => [`类型=${kind}`, { src: `ui://宝箱/${kind}` as const }])}
        />
        <box name="lid" at={[0, 0]} w={CHEST.width} h={CHEST.lid}>
            <loader
                name="icon1"
                src="ui://宝箱/盖_1"
                at={[0, 0]}
                w={CHEST.width}
                h={CHEST.lid}
                on={KINDS.slice(1).map((kind) => [`类型=${kind}`, { src: `ui://宝箱/盖_${kind}` as const }])}
            />
        </box>
    </com>
);
