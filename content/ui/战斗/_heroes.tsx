import type { Step } from '#platform/ui/packed';

/** Where a hero stands on the picture of a result: the middle of his lower edge, and how wide he is. */
export type Standing = [x: number, foot: number, width: number];

/** Large portraits are so much higher than wide. */
const RATIO = 720 / 600;
const APART = 150;
const CARD = 138;

interface Heroes {
    /** By how many there are: the first in the middle and before all others. */
    places: readonly (readonly Standing[])[];
    /** Where their names begin. */
    names: number;
    tint?: number;
}

/** The player's heroes who have fought, and what they have left. */
export function Heroes({ places, names, tint }: Heroes) {
    const most = places.length;
    const all = Array.from({ length: most }, (_, i) => i);
    const rectOf = ([x, foot, w]: Standing) => ({
        at: [x - w / 2, foot - w * RATIO] as [number, number],
        w,
        h: w * RATIO,
    });
    /** Five stand so close that their names need more room. */
    const cardOf = (row: readonly Standing[], i: number): { at: [number, number] } => {
        const rank = row.filter(([x]) => x < row[i]![0]).length;
        const middle = row.length < most ? row[i]![0] : 375 + (rank - (most - 1) / 2) * APART;
        return { at: [middle - CARD / 2, names] };
    };
    const rows = (i: number) => places.map((row, n) => [n + 1, row] as const).filter(([, row]) => row.length > i);
    const shown = (i: number): `人数=${string}` =>
        `人数=${rows(i)
            .map(([n]) => n)
            .join('|')}`;
    return (
        <com
            w={750}
            h={names + 60}
            pages={{ 人数: ['0', ...all.map((i) => String(i + 1))] }}
            motions={{
                t0: all.flatMap((i): Step[] =>
                    [`hero_${i + 1}`, `card_${i + 1}`].map((of) => ({ of, at: 420 + 90 * i, ms: 380, alpha: [0, 1] })),
                ),
            }}
        >
            {all.toReversed().map((i) => (
                <loader
                    name={`hero_${i + 1}`}
                    fit="stretch"
                    tint={tint}
                    {...rectOf(places[most - 1]![i]!)}
                    when={shown(i)}
                    on={rows(i).map(([n, row]) => [`人数=${n}`, rectOf(row[i]!)])}
                />
            ))}
            {all.map((i) => (
                <use
                    of="ui://战斗/组件_战果_名字"
                    name={`card_${i + 1}`}
                    {...cardOf(places[most - 1]!, i)}
                    when={shown(i)}
                    on={rows(i).map(([n, row]) => [`人数=${n}`, cardOf(row, i)])}
                />
            ))}
        </com>
    );
}
