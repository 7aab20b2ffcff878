import type { RefBase } from '#app/generated/refGen/RefBase';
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
    const row = ref.RefMgrcity.getRef('id', id)!;
    return isFirst ? row.armyList_season_1 : row.armyList_season_2;
}

/** How many they are, and the fighting power of as many heroes who would beat every other one of them. */
export const strengthOf = (guards: ReturnType<typeof guardsOf>, ref: RefBase): { number: number; power: number } => ({
    number: guards.reduce((sum, { number }) => sum + number, 0),
    power: guards.reduce((sum, { id, number }) => sum + number * ref.RefMgrarmy.getRef('id', id)!.power, 0),
});

/** From this share of the enemy's power on somebody is a match for him, and from the other on he is stronger. */
const [MATCH, STRONGER] = [0.9, 1.2];

export type Chance = '占优' | '相当' | '不足';

/** What the power of one's own says against that of an enemy. */
export const chanceOf = (own: number, enemy: number): Chance =>
    own >= STRONGER * enemy ? '占优' : own >= MATCH * enemy ? '相当' : '不足';
