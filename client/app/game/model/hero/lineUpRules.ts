import type { CmdHero } from '#protobuf/messages';

/** Heroes to choose from: first those of the line-up in their order, then the strongest. */
export function inLineUpOrder(heroes: readonly CmdHero[], lineUp: readonly number[]): CmdHero[] {
    const place = ({ resId }: CmdHero): number => (lineUp.includes(resId) ? lineUp.indexOf(resId) : lineUp.length);
    return heroes.toSorted(
        (a, b) => place(a) - place(b) || Number(BigInt(b.infactPower) - BigInt(a.infactPower)) || a.resId - b.resId,
    );
}

/** The line-up with a hero on a place. If he stood on another one, he has changed places. */
export function withHeroOn(lineUp: readonly number[], place: number, heroId: number): number[] {
    const list = [...lineUp];
    const before = list.indexOf(heroId);
    if (before >= 0) list[before] = list[place] ?? 0;
    list[place] = heroId;
    return list;
}
