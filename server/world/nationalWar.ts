import { nationalWarIn, type NationalWar } from '#app/game/model/world/nationalWarRules';
import { enumAttribute } from '#app/generated/refGen/RefEnum';
import { hourAt } from '#app/utils/eventRules';
import type { Bonus } from '../battle/Fighter';
import type { Turn } from '../Turn';

type Moment = Pick<Turn, 'now' | 'seasonDay' | 'state' | 'ref'>;

/** How far the war between the forces is. */
export const nationalWar = ({ now, seasonDay, state, ref }: Moment): NationalWar =>
    nationalWarIn(seasonDay, hourAt(now, state.timeZone), ref);

/** What the war's best hour brings to everybody: on the march, and in battles for cities. */
export function warBonuses(turn: Moment): { marchSpeed: number; inBattle: Bonus[] } {
    if (!nationalWar(turn).hasBonuses) return { marchSpeed: 0, inBattle: [] };
    const valueOf = (key: 'marchAddRate' | 'harmAddRate' | 'harmReduceRate'): number =>
        turn.ref.RefMgrplayingConfig.getRef('key', key).value;
    return {
        marchSpeed: valueOf('marchAddRate'),
        inBattle: [
            { attribute: enumAttribute.harm, value: valueOf('harmAddRate') },
            { attribute: enumAttribute.resistance, value: valueOf('harmReduceRate') },
        ],
    };
}
