import type { CmdHero } from '#protobuf/messages';
import type { RefBase } from '#app/generated/refGen/RefBase';

/** Who could lead the front and the rear of a hero's soldiers; each place is followed by its number, or by -1 without anybody. */
export type Generals = [front: CmdHero | null, 1 | -1, rear: CmdHero | null, 2 | -1];

export const NO_GENERALS: Generals = [null, -1, null, -1];

/**
 * Second generals lead soldiers that they know themselves, serve one hero, and have none of their own. Of several the
 * last one stands for all.
 */
export function generalsFor(
    hero: CmdHero,
    heroes: readonly CmdHero[],
    { RefMgrhero }: Pick<RefBase, 'RefMgrhero'>,
): Generals {
    if (hero.mainHeroId || !hero.cmdHeroSoldierInfo.length) return NO_GENERALS;
    const [isFrontFree, isRearFree] = hero.cmdHeroSoldierInfo.map(({ heroId }) => !heroId);
    const own = RefMgrhero.getRef('resId', hero.resId)!;
    const free = heroes.filter(
        (one) =>
            one.resId !== hero.resId &&
            !one.mainHeroId &&
            one.cmdHeroSoldierInfo.length > 0 &&
            one.cmdHeroSoldierInfo.every(({ heroId }) => !heroId),
    );
    const last = (column: 'firstSoldierType' | 'secondSoldierType'): CmdHero | undefined =>
        free.findLast(({ resId }) => RefMgrhero.getRef('resId', resId)?.[column] === own[column]);
    const front = isFrontFree && last('firstSoldierType');
    const rear = isRearFree && last('secondSoldierType');
    return [front || null, front ? 1 : -1, rear || null, rear ? 2 : -1];
}
