/*
 * Checks how merit is earned, ranked and settled, on a simulated world whose clock the test moves
 * itself. The first test goes through the whole cycle by requests and timers, so its steps depend
 * on each other's order. The second calls the payment directly with a hand-made battle and
 * compares ranks with one another.
 */
import { expect, test } from 'vitest';
import { enumCondition, roleProperty } from '#app/generated/refGen/RefEnum';
import { hourOfServerDay } from '#app/utils/eventRules';
import type { Fight } from '../battle/fight';
import type { Fighter } from '../battle/Fighter';
import { settle } from '../people/population';
import { countOf } from '../player/counts';
import { grant, spend } from '../player/goods';
import { startRole } from '../profiles';
import { TestWorld } from '../testing/TestWorld';
import { payMerit } from './merit';

const page = { page: 1, size: 50 };
const CITY = 1;

test('merit counts whatever is spent of it, is paid by place on a winter evening, and begins at 0 again', async () => {
    const world = new TestWorld();
    const { startDate, timeZone } = world.game.state;
    world.game.change(settle);
    const player = await world.enter('city', (turn) => {
        grant(turn, [{ resId: roleProperty.achievement, number: 1_000_000 }]);
        // Spending lowers the goods but not the merit: the ranking below still shows 1,005,000,
        // not 105,000.
        spend(turn, [{ resId: roleProperty.achievement, number: 900_000 }]);
    });
    const absent = world.game.change((turn) => startRole(turn, 'late', '没来过', 1).roleId);
    const { id } = player.records.CmdRole;
    const ranking = () => player.ask('AchievementRank', page);
    const { myIndex, tlCmdAchievementRank } = await ranking();
    expect([myIndex, tlCmdAchievementRank[0]]).toMatchObject([1, { roleId: id, achievement: 1_005_000 }]);

    // The clock moves by a span, so the present moment is subtracted from the hour wanted.
    await world.pass(hourOfServerDay(4, 22, startDate, timeZone) - world.game.now);
    expect(await ranking()).toMatchObject({ myIndex: 0, tlCmdAchievementRank: [] });
    const role = world.game.state.roles[id]!;
    // The settlement clears the merit of the role, while the running count for conditions keeps
    // its 1,005,000.
    expect([role.merit, countOf(role, enumCondition.merit)]).toEqual([0, 1_005_000]);
    const { tlCmdMailView } = await player.ask('MailList');
    expect(tlCmdMailView.at(-1)).toMatchObject({ title: '战功结算', content: expect.stringContaining('第1名') });
    // Who has never been there isn't ranked, but begins anew, too, and has what his merit was worth on the way.
    const other = world.game.state.roles[absent]!;
    // The list is compared whole, so it also proves that no 战功结算 mail came.
    expect([other.merit, other.mails.map(({ title }) => title)]).toEqual([0, ['欢迎来到长夜之城', '战功']]);

    await world.pass(24 * 3_600_000);
    expect((await ranking()).tlCmdAchievementRank).toHaveLength(50);
    world.check();
});

test('privileges of ranks multiply the merit for beaten soldiers', async () => {
    const world = new TestWorld();
    const player = await world.enter('city');
    const { id: roleId } = player.records.CmdRole;
    // A negative roleId marks the loser as nobody's, so the batch is paid by npcRatio.
    const [winner, loser] = [{ roleId }, { roleId: -1 }] as Fighter[];
    // The winner loses nothing; the loser falls from 10,000 to 0, which makes 10,000 beaten
    // soldiers.
    const lives = (left: number) =>
        new Map<Fighter, [number, number]>([
            [winner!, [0, 0]],
            [loser!, [left, 0]],
        ]);
    const batch = { heroes: [[winner], [loser]], before: lives(10_000), after: lives(0) };
    const fight = { batches: [batch], sides: [{ force: 1 }, { force: 4 }] } as unknown as Fight;
    const earn = (rank: number): number =>
        world.game.change((turn) => {
            const { role, ref, state } = turn;
            role.CmdRole.militaryRank = rank;
            // Every privilege is held in each run, so only the rank differs.
            role.privileges = ref.RefMgrmilitaryPrivilege.getRefAll().map(({ id }) => id);
            // The payment notes its reward in the live battle, which must exist by then.
            state.world.liveBattles[CITY] = { rewards: {} } as never;
            const before = role.merit;
            payMerit(turn, CITY, fight);
            delete state.world.liveBattles[CITY];
            return role.merit - before;
        }, roleId);
    const plain = earn(6);
    expect(plain).toBeGreaterThan(0);
    // Factors common to all runs cancel out in the quotient.
    expect([7, 9, 11].map((rank) => earn(rank) / plain)).toEqual([1.5, 2, 3]);
});
