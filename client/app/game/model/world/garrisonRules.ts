import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { CAPITAL, NOBODY } from './cityRules';

/** The armies that guard a city for whoever holds it: so many of each. The capital has others until somebody has taken it. */
export function guardsOf(
    { id, force }: { id: number; force: number },
    season: number,
    ref: RefBase,
): readonly { id: number; number: number }[] {
    const isFirst = season === 1;
    if (id === CAPITAL && force === NOBODY) {
        const key = isFirst ? 'npcBattle_season_1' : 'npcBattle_season_2';
        return ref.RefMgrcenterConfig.getRef('key', key).value.map((army) => ({ id: army, number: 1 }));
    }
    return keepersOf(ref.RefMgrcity.getRef('id', id)!, season);
}

/** The armies that a city has in a season for whoever has taken it. */
export const keepersOf = (
    { armyList_season_1, armyList_season_2 }: RefRows['city'],
    season: number,
): readonly { id: number; number: number }[] => (season === 1 ? armyList_season_1 : armyList_season_2);

/**
 * What several are worth together, as the power of one. They fight one after the other, so that it is the cubes of their
 * powers that add up: two with three quarters of an enemy's power are a match for him.
 */
export const together = (powers: readonly number[]): number =>
    Math.round(Math.cbrt(powers.reduce((sum, power) => sum + power ** 3, 0)));

/** What a hero is worth with only a share of the soldiers that he can lead: they strike less, and fall sooner. */
export const powerWith = (share: number, power: number): number => power * Math.min(share, 1) ** (2 / 3);

/** How many they are, what they are worth together, and what one of them is. */
export function strengthOf(
    guards: ReturnType<typeof guardsOf>,
    ref: RefBase,
): Record<'number' | 'power' | 'each', number> {
    const powers = guards.flatMap(({ id, number }) =>
        Array<number>(number).fill(ref.RefMgrarmy.getRef('id', id)!.power),
    );
    const power = together(powers);
    return { number: powers.length, power, each: power / Math.cbrt(powers.length || 1) };
}

/** What is left of them when only so many are. */
export const reducedTo = (number: number, { each }: ReturnType<typeof strengthOf>): ReturnType<typeof strengthOf> => ({
    number,
    power: Math.round(each * Math.cbrt(number)),
    each,
});

/** From this share of the enemy's power on somebody is a match for him, and from the other on he nearly always wins. */
const [MATCH, STRONGER] = [0.95, 1.15];

export type Chance = '占优' | '相当' | '不足';

/** What the power of one's own says against that of an enemy. */
export const chanceOf = (own: number, enemy: number): Chance =>
    own >= STRONGER * enemy ? '占优' : own >= MATCH * enemy ? '相当' : '不足';
