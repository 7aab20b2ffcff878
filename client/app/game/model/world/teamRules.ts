/*
 * Adds what a rank grants to the configured default number of teams, and caps the sum.
 */
import type { RefBase } from '#app/generated/refGen/RefBase';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';

/** How many march teams a player's rank allows. */
export function teamsAllowed({ maxSoldierNumAdd }: Pick<MilitaryInfos, 'maxSoldierNumAdd'>, ref: RefBase): number {
    const valueOf = (key: 'defaultFormationNum' | 'limitFormationNumber'): number =>
        ref.RefMgrgameConfig.getRef('key', key).value;
    // With a default of 3, 2 more and a limit of 4, this gives 4.
    return Math.min(valueOf('defaultFormationNum') + maxSoldierNumAdd, valueOf('limitFormationNumber'));
}
