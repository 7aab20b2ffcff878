/*
 * Checks how `addPrivileges` folds the table's privileges into one record: numbers add up, the
 * soldier grade is replaced, and rights are switched on.
 */
import { expect, test } from 'vitest';
import { openTables } from '#server/tables';
import { addPrivileges } from './rankRules';

const ref = openTables();
/** The privileges of a rank that have some effect. */
const idsOf = (type: number): number[] =>
    ref.RefMgrmilitaryPrivilege.getRefAll().flatMap(({ id, effect }) => (effect[0]!.type === type ? id : []));
/**
 * Effect types count the fields of `NO_PRIVILEGES` from 1, so moving a field there breaks these
 * two.
 */
const BUILDING_LEVEL = 1;
const SOLDIER_GRADE = 17;

test('limits add up over the ranks that the player has reached, the last cap on soldier grades holds', () => {
    const levels = idsOf(BUILDING_LEVEL);
    // Every id is unlocked at every rank, so only the rank holds privileges back.
    const infosAt = (rank: number) => addPrivileges(rank, [...levels, ...idsOf(SOLDIER_GRADE)], ref);
    const limits = [1, 2, 3, 5].map((rank) => {
        const { maxBuildingLevel, military_rank_level_limit: grade } = infosAt(rank);
        return [maxBuildingLevel, grade];
    });
    expect(limits).toEqual([
        [50, 10],
        [100, 10],
        [300, 20],
        [460, 30],
    ]);
});

test('everyone has the first privilege, and rights are granted by any one', () => {
    expect(addPrivileges(1, [], ref)).toMatchObject({ maxBuildingLevel: 50, strategy: 0, canRetreat: false });
    const all = ref.RefMgrmilitaryPrivilege.getRefAll().map(({ id }) => id);
    // `strategy` is set to 1, not summed, however many privileges grant it.
    expect(addPrivileges(11, all, ref)).toMatchObject({ strategy: 1, canRetreat: true, soldierTech: true });
});
