import type { CmdHero } from '#protobuf/messages';

/** Heroes to choose from: first those of the line-up in their order, then the strongest. */
export function inLineUpOrder(heroes: readonly CmdHero[], lineUp: readonly number[]): CmdHero[] {
    const place = ({ resId }: CmdHero): number => (lineUp.includes(resId) ? lineUp.indexOf(resId) : lineUp.length);
    return heroes.toSorted(
        (a, b) => place(a) - place(b) || Number(BigInt(b.infactPower) - BigInt(a.infactPower)) || a.resId - b.resId,
    );
}
